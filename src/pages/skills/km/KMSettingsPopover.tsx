/*
 * Builds the settings popover of the KM window as an accordion whose sections depend on the view
 * and on the user's rights. It holds no settings itself: each field sends a partial change to
 * `onChange`, and the new values come back through `settings`. The switch for the separate general
 * skills window has its own callback, because a window must open or close along with the saved
 * value.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Accordion } from '@/components/Accordion/Accordion'
import { SelectField } from '@/components/SelectField/SelectField'
import { TextField } from '@/components/TextField/TextField'
import type { MessageKey } from '@/locales/i18n'
import type { KmAvatarSize, KmWindowSettings } from '@/store/overlaySettings'
import { FontSettings, NumberSetting, SettingList, SwitchSetting } from '../overlay/settingFields'
import { SettingsPopover } from '../overlay/SettingsPopover'
import type { UpdateSettings } from '../overlay/useStoredSettings'
import { DividerField } from './DividerField'
import styles from './km.module.css'
import { KmViewKind } from './kmViews'

const AVATAR_SIZES: KmAvatarSize[] = ['xxs', 'xs', 's', 'sm']
const AVATAR_SIZE_OPTIONS = AVATAR_SIZES.map((value) => ({ value, label: value.toUpperCase() }))

/**
 * The on/off settings that `toggle` may write.
 */
type Flag = 'showAvatar' | 'showShortcutHint' | 'showDischargeGroup' | 'clViewTransposed' | 'clTitleBold'

interface KMSettingsPopoverProps {
  viewType: KmViewKind
  settings: KmWindowSettings
  onChange: UpdateSettings<KmWindowSettings>
  showWindowsSection: boolean
  hasActiveGeneralSkills: boolean
  onGeneralSkillsSeparateWindowChange: (separate: boolean) => void
}

export function KMSettingsPopover({
  viewType,
  settings,
  onChange,
  showWindowsSection,
  hasActiveGeneralSkills,
  onGeneralSkillsSeparateWindowChange,
}: KMSettingsPopoverProps) {
  const { t } = useTranslation()
  const isClView = viewType === KmViewKind.CL_WINDOW
  // The stored flag may be true while the party view is open, so it counts only together with the
  // leadership view.
  const isTransposed = isClView && settings.clViewTransposed
  // These fallbacks equal what the divider's reset sends, so settings without a divider show no
  // reset button.
  const { clDividerColor = '', clDividerWidth = 1 } = settings

  const toggle = (flag: Flag, label: MessageKey) => (
    <SwitchSetting label={label} checked={settings[flag]} onChange={(checked) => onChange({ [flag]: checked })} />
  )

  // The field may report no size; that is ignored, so the stored size stays.
  const avatarSize = (field: 'clPartyAvatarSize' | 'clSkillAvatarSize', label: MessageKey) => (
    <SelectField
      size="s"
      label={t(label)}
      options={AVATAR_SIZE_OPTIONS}
      value={settings[field]}
      onChange={(size) => size && onChange({ [field]: size })}
    />
  )

  // Gives a list of one or none, so that spreading it into the accordion leaves out a section
  // whose fields are `false`. The id also picks the title's translation.
  const section = (id: 'display' | 'table' | 'text' | 'windows', fields: ReactNode) =>
    fields ? [{ id, title: t(`division.km_window.sections.${id}`), content: <SettingList>{fields}</SettingList> }] : []

  const display = (
    <>
      {toggle('showAvatar', 'division.km_window.show_avatar')}
      {toggle('showShortcutHint', 'division.km_window.show_shortcut_hint')}
      {toggle('showDischargeGroup', 'division.km_window.show_discharge_group')}
      {isClView && toggle('clViewTransposed', 'division.km_window.cl_view_transposed')}
      {isTransposed && (
        <div className={styles.pair}>
          {avatarSize('clPartyAvatarSize', 'division.km_window.cl_party_avatar_size')}
          {avatarSize('clSkillAvatarSize', 'division.km_window.cl_skill_avatar_size')}
        </div>
      )}
    </>
  )

  // The divider reports only what changed, and the defaults in its handler fill in the other half
  // from the current settings. A reset's empty colour survives this, since defaults replace only
  // `undefined`.
  const table = isClView && (
    <>
      <TextField
        size="s"
        label={t('division.km_window.corner_icon_url')}
        placeholder="https://"
        value={settings.clCornerIconUrl ?? ''}
        onChange={(link) => onChange({ clCornerIconUrl: link.trim() })}
      />
      <DividerField
        color={clDividerColor}
        width={clDividerWidth}
        onChange={({ color = clDividerColor, width = clDividerWidth }) =>
          onChange({ clDividerColor: color, clDividerWidth: width })
        }
      />
    </>
  )

  // The transposed table takes its own title size and weight; the other layouts use the general
  // font settings.
  const text = isTransposed ? (
    <>
      <NumberSetting
        label="division.km_window.cl_title_font_size"
        value={settings.clTitleFontSize}
        fallback={12}
        onChange={(clTitleFontSize) => onChange({ clTitleFontSize })}
      />
      {toggle('clTitleBold', 'division.km_window.cl_title_bold')}
    </>
  ) : (
    <FontSettings fonts={settings} onChange={onChange} />
  )

  // Disabled while there are no active general skills, as the separate window would have nothing
  // to show.
  const windows = showWindowsSection && (
    <SwitchSetting
      label="division.km_window.general_skills_separate_window"
      checked={settings.generalSkillsSeparateWindow}
      disabled={!hasActiveGeneralSkills}
      onChange={onGeneralSkillsSeparateWindowChange}
    />
  )

  return (
    <SettingsPopover className={styles.popover}>
      <Accordion
        allowMultiple
        defaultExpanded={['display']}
        className={styles.sections}
        items={[
          ...section('display', display),
          ...section('table', table),
          ...section('text', text),
          ...section('windows', windows),
        ]}
      />
    </SettingsPopover>
  )
}
