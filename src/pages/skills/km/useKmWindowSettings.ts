/*
 * Keeps the KM window's settings and ties the general skills window to one of them. That window
 * opens when the switch is turned on, or once after loading if the stored setting asks for it.
 * Closing it from either side turns the setting off, which brings the section back into the KM
 * window.
 */
import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef } from 'react'
import { personalSkillsQuery } from '@/api/queries/skills'
import { useStorageEvent } from '@/hooks/useStorageEvent'
import { desktopBridge } from '@/store/desktopBridge'
import { getOverlayWindowBounds } from '@/store/overlayBounds'
import { getKmWindowSettings, saveKmWindowSettings, type KmWindowSettings } from '@/store/overlaySettings'
import { useStoredSettings } from '../overlay/useStoredSettings'
import { selectActive } from '../queries'

const DEFAULT_SETTINGS: KmWindowSettings = {
  bodyFontSize: '12',
  headerFontSize: '14',
  headerFontWeight: '600',
  opacity: 50,
  showAvatar: true,
  generalSkillsSeparateWindow: false,
  clViewTransposed: true,
  clPartyAvatarSize: 'xs',
  clTitleFontSize: 12,
  clTitleBold: false,
  clSkillAvatarSize: 'xs',
  showShortcutHint: true,
  showDischargeGroup: true,
}

/** Lets the main window finish shrinking first. */
const AUTO_OPEN_DELAY_MS = 150

/**
 * Stored values win; a field that was never saved takes its default.
 */
const readSettings = (): KmWindowSettings => ({ ...DEFAULT_SETTINGS, ...getKmWindowSettings() })

/**
 * The settings hold a percentage and the host gets a fraction: 50 becomes 0.5.
 */
function openGeneralSkillsWindow(): void {
  desktopBridge.openGeneralSkillsWindow({ opacity: readSettings().opacity / 100, ...getOverlayWindowBounds('general') })
}

/** The KM window's settings, and the general skills window that one of them opens and closes. */
export function useKmWindowSettings(isLeadership: boolean, isDesktop: boolean) {
  const [settings, updateSettings] = useStoredSettings(readSettings, saveKmWindowSettings)
  const { data: generalSkills } = useQuery({ ...personalSkillsQuery(), select: selectActive, enabled: isLeadership })
  // Checks the role again, because a disabled query can still return cached data.
  const hasActiveGeneralSkills = isLeadership && Boolean(generalSkills?.length)
  const hasAutoOpened = useRef(false)

  function takeGeneralSkillsBack() {
    if (settings.generalSkillsSeparateWindow) updateSettings({ generalSkillsSeparateWindow: false })
  }
  // Sees the latest settings although the effect below subscribes only once.
  const onWindowClosed = useEffectEvent(takeGeneralSkillsBack)

  useStorageEvent(() => {
    // Compares with `false`, so that missing settings do not count as switched off.
    if (getKmWindowSettings()?.generalSkillsSeparateWindow === false) takeGeneralSkillsBack()
  })

  // Stops listening before it closes the window. Otherwise the close could be taken for the user's
  // own and clear the setting, and the window would not open by itself next time.
  useEffect(() => {
    const stopWatching = desktopBridge.on('general-skills-window-closed', () => onWindowClosed())
    return () => {
      stopWatching()
      desktopBridge.closeGeneralSkillsWindow()
    }
  }, [])

  // The flag is set only when the timer fires, so a cancelled wait can start again. The setting is
  // read at that moment too, to respect a change made during the delay.
  useEffect(() => {
    if (!isDesktop || !hasActiveGeneralSkills || hasAutoOpened.current) return
    const timer = setTimeout(() => {
      hasAutoOpened.current = true
      if (readSettings().generalSkillsSeparateWindow) openGeneralSkillsWindow()
    }, AUTO_OPEN_DELAY_MS)
    return () => clearTimeout(timer)
  }, [isDesktop, hasActiveGeneralSkills])

  function handleOpacityChange(opacity: number) {
    updateSettings({ opacity })
    desktopBridge.setWindowOpacity(opacity)
  }

  // Saves first, so a close event that follows finds the setting already off and changes nothing.
  function handleGeneralSkillsSeparateWindowChange(generalSkillsSeparateWindow: boolean) {
    updateSettings({ generalSkillsSeparateWindow })
    if (generalSkillsSeparateWindow) openGeneralSkillsWindow()
    else desktopBridge.closeGeneralSkillsWindow()
  }

  return {
    settings,
    updateSettings,
    hasActiveGeneralSkills,
    handleOpacityChange,
    handleGeneralSkillsSeparateWindowChange,
  }
}
