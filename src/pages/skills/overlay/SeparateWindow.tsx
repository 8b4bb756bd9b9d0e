/*
 * Frames a single overlay with a title bar, a settings popover and a body, and ties it to its
 * desktop window. The stored config feeds both the setting controls and the `children` function,
 * and changes made in the controls go back through `updateConfig`. Edit mode decides whether the
 * settings can be reached and is also passed on to the content.
 */
import { useEffect, type ReactNode } from 'react'
import { desktopBridge, isDesktopApp } from '@/store/desktopBridge'
import type { GeneralSkillsWindowConfig as WindowConfig } from '@/store/overlaySettings'
import type { SkillSectionProps } from '../sections/SkillRow'
import { fontStyle } from './fontStyle'
import styles from './overlay.module.css'
import { OverlayTitleBar } from './OverlayTitleBar'
import { FontSettings, OpacitySlider, SettingList, SwitchSetting } from './settingFields'
import { SettingsPopover } from './SettingsPopover'
import { useHiddenFrame } from './useHiddenFrame'
import { useOverlayBoundsPersistence } from './useOverlayBoundsPersistence'
import { useOverlayEditMode } from './useOverlayEditMode'
import { useStoredSettings } from './useStoredSettings'

interface SeparateWindowProps {
  kind: 'party' | 'general'
  title: string
  readConfig: () => WindowConfig
  saveConfig: (config: WindowConfig) => void
  /** A browser has no edit shortcut, so a window meant to be used there stays in edit mode. */
  editableInBrowser?: boolean
  /**
   * A function rather than ready elements, so the content is rendered anew with the current font
   * style, picture setting and edit mode.
   */
  children: (section: SkillSectionProps) => ReactNode
}

/** The frame of an overlay that has a window to itself. */
export function SeparateWindow({
  kind,
  title,
  readConfig,
  saveConfig,
  editableInBrowser = false,
  children,
}: SeparateWindowProps) {
  // `updateConfig` takes just the fields that change, so each control below sends its own and need
  // not know the rest.
  const [config, updateConfig] = useStoredSettings(readConfig, saveConfig)
  // The hook stands on the left of `||` so that it runs on each render. On the right it could be
  // skipped, which would break React's hook order.
  const editMode = useOverlayEditMode(kind) || (editableInBrowser && !isDesktopApp())
  useHiddenFrame()
  useOverlayBoundsPersistence(kind)

  // Runs after the first render as well, which applies the stored opacity when the window opens,
  // and afterwards whenever the value changes.
  useEffect(() => {
    desktopBridge.setWindowOpacity(config.opacity)
  }, [config.opacity])

  return (
    <div className={styles.window}>
      <OverlayTitleBar kind={kind} title={title} editMode={editMode}>
        <SettingsPopover>
          <SettingList>
            <FontSettings fonts={config} onChange={updateConfig} />
            <SwitchSetting
              label="division.km_window.show_avatar"
              checked={config.showAvatar}
              onChange={(showAvatar) => updateConfig({ showAvatar })}
            />
            {isDesktopApp() && (
              <OpacitySlider value={config.opacity} onChange={(opacity) => updateConfig({ opacity })} />
            )}
          </SettingList>
        </SettingsPopover>
      </OverlayTitleBar>
      <div className={styles.body}>
        {children({ style: fontStyle(config), showAvatar: config.showAvatar, editMode })}
      </div>
    </div>
  )
}
