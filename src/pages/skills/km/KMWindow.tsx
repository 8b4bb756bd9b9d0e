/*
 * Draws a division's clan skills as an overlay in the desktop app or as a plain page in the
 * browser. `viewType` picks the leadership's matrix or the party view, and one settings object
 * feeds the view, the settings popover and the general skills section. Changes go through
 * `updateSettings`, so a new value reaches all of them with the next render. The desktop app gets
 * a title bar with the opacity slider; the browser gets a floating settings button.
 */
import { isClanLeadershipRole, type ClanSkillType } from '@tarnwick/common'
import { useEffect, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { ClanEventDivision } from '@/api/records/event'
import type { ClanSkill } from '@/api/records/skill'
import { useScroll } from '@/hooks/useScroll'
import { isDesktopApp } from '@/store/desktopBridge'
import { getStoredUser } from '@/store/session'
import { cx } from '@/utils/cx'
import { fontStyle } from '../overlay/fontStyle'
import overlayStyles from '../overlay/overlay.module.css'
import { OverlayTitleBar } from '../overlay/OverlayTitleBar'
import { OpacitySlider } from '../overlay/settingFields'
import { useOverlayBoundsPersistence } from '../overlay/useOverlayBoundsPersistence'
import { useOverlayEditMode } from '../overlay/useOverlayEditMode'
import { GeneralSkillsSection } from '../sections/GeneralSkillsSection'
import styles from './km.module.css'
import { KMSettingsPopover } from './KMSettingsPopover'
import { KmViewKind } from './kmViews'
import { useKmWindowSettings } from './useKmWindowSettings'
import { CLView } from './views/CLView'
import { PLView } from './views/PLView'

interface KMWindowProps {
  viewType: KmViewKind
  division: ClanEventDivision
  /** The clan's skills that are active in events. */
  skills: readonly ClanSkill[]
  /** The back button's action. */
  onViewChange?: (view: KmViewKind) => void
  /** Further sections, below the window's own. */
  children?: ReactNode
}

/** A division's clan skills above the game. It fills the window; sizing that window is up to whoever opens it. */
export function KMWindow({ viewType, division, skills, onViewChange, children }: KMWindowProps) {
  const { t } = useTranslation()
  const isDesktop = isDesktopApp()
  const isLeadership = isClanLeadershipRole(getStoredUser()?.role)
  // The browser has no title bar to switch the mode with, so editing is always on there. The hook
  // stands first because `||` would otherwise skip it, and hooks must run on every render.
  const editMode = useOverlayEditMode('clan', true) || !isDesktop
  const km = useKmWindowSettings(isLeadership, isDesktop)
  const { settings, updateSettings } = km
  useOverlayBoundsPersistence('clan')

  const { setNoScroll } = useScroll()
  // Lets the page scroll again when the window unmounts; without the cleanup the lock would
  // outlive it.
  useEffect(() => {
    setNoScroll(true)
    return () => setNoScroll(false)
  }, [setNoScroll])

  // Adds a divider after a skill type, or removes the one that is there. New types go to the end,
  // so the list keeps the order of the clicks: with [A, B], toggling A gives [B] and toggling it
  // again gives [B, A].
  function toggleDivider(type: ClanSkillType) {
    const dividers = settings.clDividersAfter ?? []
    updateSettings({
      clDividersAfter: dividers.includes(type) ? dividers.filter((other) => other !== type) : [...dividers, type],
    })
  }

  const { showAvatar, showShortcutHint, showDischargeGroup } = settings
  const style = fontStyle(settings)
  // The props that both views share.
  const view = { division, skills, showAvatar, showShortcutHint, showDischargeGroup }
  // Built once and placed either in the title bar or in the floating corner, never in both.
  const settingsButton = (
    <KMSettingsPopover
      viewType={viewType}
      settings={settings}
      onChange={updateSettings}
      showWindowsSection={isLeadership && isDesktop}
      hasActiveGeneralSkills={km.hasActiveGeneralSkills}
      onGeneralSkillsSeparateWindowChange={km.handleGeneralSkillsSeparateWindowChange}
    />
  )

  // General skills are for the leadership, and appear here unless the desktop app shows them in
  // their own window. In the browser the section stays even if the stored setting asks for a
  // separate window. Empty strings for the divider colour and the corner icon become `undefined`,
  // so that the view sees them as not set. Dividers can be toggled only in edit mode.
  return (
    <div className={cx(overlayStyles.window, styles.window)}>
      {isDesktop && (
        <OverlayTitleBar
          kind="clan"
          title={t('skills.clan_skills.title')}
          editMode={editMode}
          onBack={onViewChange && (() => onViewChange(KmViewKind.FULL_SCREEN))}
        >
          <OpacitySlider compact value={settings.opacity} onChange={km.handleOpacityChange} />
          {settingsButton}
        </OverlayTitleBar>
      )}
      <div className={overlayStyles.body}>
        {viewType === KmViewKind.PL_WINDOW && <PLView {...view} style={style} editMode={editMode} />}
        {viewType === KmViewKind.CL_WINDOW && (
          <CLView
            {...view}
            style={{
              ...style,
              '--km-divider-width': `${settings.clDividerWidth ?? 1}px`,
              '--km-divider-color': settings.clDividerColor || undefined,
            }}
            transposed={settings.clViewTransposed}
            partyAvatarSize={settings.clPartyAvatarSize}
            skillAvatarSize={settings.clSkillAvatarSize}
            titleFontSize={settings.clTitleFontSize}
            titleBold={settings.clTitleBold}
            dividersAfter={settings.clDividersAfter}
            cornerIconUrl={settings.clCornerIconUrl || undefined}
            editMode={editMode}
            onToggleDivider={editMode ? toggleDivider : undefined}
          />
        )}
        {isLeadership && !(isDesktop && settings.generalSkillsSeparateWindow) && (
          <GeneralSkillsSection
            title={t('skills.general_skills.title')}
            style={style}
            showAvatar={showAvatar}
            editMode={editMode}
          />
        )}
        {children}
      </div>
      {!isDesktop && (
        <>
          <h1 className="visually-hidden">{t('skills.clan_skills.title')}</h1>
          <div className={styles.floatingSettings}>{settingsButton}</div>
        </>
      )}
    </div>
  )
}
