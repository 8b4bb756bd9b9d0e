/*
 * Draws the active party skills as a small overlay, with display settings in the title bar and use
 * or reset buttons in edit mode. Polled skills pass through selectActive and useSkillsAhead, are
 * narrowed to the user's own unless "show all" is on, and end up as rows. Settings, the "show all"
 * flag and shortcuts are all read per user id. While mounted, the component also holds the main
 * window in its overlay shape.
 */
import { useQuery } from '@tanstack/react-query'
import { isSkillVisibleTo } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { partySkillsQuery } from '@/api/queries/skills'
import type { PartySkill } from '@/api/records/skill'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconMinus } from '@/components/icons/IconMinus'
import { IconPlus } from '@/components/icons/IconPlus'
import type { CurrentUser } from '@/store/currentUser'
import {
  getPartySkillsWindowSettings,
  getShowAllPartySkills,
  savePartySkillsWindowSettings,
  setShowAllPartySkills,
} from '@/store/overlaySettings'
import { getPartySkillShortcuts } from '@/store/shortcuts'
import type { StyleWithVariables } from '@/utils/cssLength'
import { singleClick } from '@/utils/singleClick'
import styles from '../overlay/overlay.module.css'
import { OverlayTitleBar } from '../overlay/OverlayTitleBar'
import { NumberSetting, OpacitySlider, SettingList, SwitchSetting } from '../overlay/settingFields'
import { SettingsPopover } from '../overlay/SettingsPopover'
import { useOverlayBoundsPersistence } from '../overlay/useOverlayBoundsPersistence'
import { useOverlayEditMode } from '../overlay/useOverlayEditMode'
import { useStoredSettings } from '../overlay/useStoredSettings'
import { selectActive, usePartySkillUsage } from '../queries'
import sectionStyles from '../sections/sections.module.css'
import { SkillRow } from '../sections/SkillRow'
import { PARTY_SKILLS, useSkillsAhead } from '../timers'
import { isOwnSkill } from './assignment'
import { useMainWindowAsOverlay } from './launch'

/**
 * Milliseconds between refetches, so a change made elsewhere shows up here with the next poll.
 */
const POLL_MS = 2000

/** The party skills in the main window itself, shrunk and above the game. Desktop only. */
export function PartySkillsWindow({ user, onBack }: { user: CurrentUser; onBack: () => void }) {
  const { t } = useTranslation()
  const editMode = useOverlayEditMode('party', true)
  // The key is the one useMainWindowAsOverlay reads its stored size and position from. With
  // different keys, the place that is kept and the place that is restored would drift apart.
  useOverlayBoundsPersistence('partyInPlace')
  // The cleanup of this effect takes the window off the top and maximizes it again, so onBack has
  // nothing to do but unmount this component.
  useMainWindowAsOverlay()

  // Read once on mount: a shortcut changed while the overlay is open appears only after it is
  // opened again.
  const [shortcuts] = useState(() => getPartySkillShortcuts(user.id))
  const [showAll, setShowAll] = useState(() => getShowAllPartySkills(user.id))
  // Reader and writer close over the same user id, so two accounts on one machine keep separate
  // settings. The controls below hand over just the field they change.
  const [settings, updateSettings] = useStoredSettings(
    () => getPartySkillsWindowSettings(user.id),
    (changed) => savePartySkillsWindowSettings(user.id, changed),
  )
  // The game normally has the focus while this window is in use. React Query pauses interval
  // refetching in the background unless refetchIntervalInBackground is set, and the timers would
  // then miss what others do.
  const { data = [] } = useQuery({
    ...partySkillsQuery(),
    select: selectActive,
    refetchInterval: POLL_MS,
    refetchIntervalInBackground: true,
  })
  const active = useSkillsAhead(PARTY_SKILLS, data)
  // The filter comes after useSkillsAhead, so that hook gets the full active list whatever the
  // switch says. isOwnSkill tests visibility as a plain member, so a leader with "show all" off
  // does not get skills that only the role opens up.
  const skills = showAll ? active : active.filter((skill) => isOwnSkill(skill, user))
  const act = usePartySkillUsage()

  // Both steps are needed: the state redraws the list now, and the stored value is read only by
  // the initializer at the next mount.
  function changeShowAll(checked: boolean) {
    setShowAll(checked)
    setShowAllPartySkills(user.id, checked)
  }

  // Yields false outside edit mode or when the user may not use the skill. Unlike isOwnSkill, this
  // check keeps the user's real role. A ready skill gets a minus that sends 'use', a running one a
  // plus that sends 'reset'.
  const renderButton = (skill: PartySkill, isReady: boolean) =>
    editMode &&
    isSkillVisibleTo(skill, user) && (
      <IconButton
        icon={isReady ? <IconMinus /> : <IconPlus />}
        size="xs"
        variant="ghost"
        aria-label={t(isReady ? 'my_party.skills.use_short' : 'my_party.skills.reset')}
        onClick={singleClick(() => act(isReady ? 'use' : 'reset', skill.id))}
      />
    )

  // The font size is set as a CSS variable on the root, so the rows inherit it. Opacity is stored
  // in percent: 80 becomes 0.8.
  const style: StyleWithVariables = {
    '--table-body-font-size': `${settings.bodyFontSize}px`,
    opacity: settings.opacity / 100,
  }

  // A row gets undefined as its shortcut both when the switch is off and when nothing is stored
  // under the skill's id.
  return (
    <div className={styles.window} style={style}>
      <OverlayTitleBar kind="party" title={t('my_party.skills.title')} editMode={editMode} onBack={onBack}>
        <OpacitySlider compact value={settings.opacity} onChange={(opacity) => updateSettings({ opacity })} />
        <SettingsPopover label={t('my_party.skills.window.settings')}>
          <SettingList>
            <NumberSetting
              label="my_party.skills.window.font_size"
              value={settings.bodyFontSize}
              fallback={12}
              onChange={(size) => updateSettings({ bodyFontSize: String(size) })}
            />
            <SwitchSetting
              label="my_party.skills.window.show_icon"
              checked={settings.showAvatar}
              onChange={(showAvatar) => updateSettings({ showAvatar })}
            />
            <SwitchSetting
              label="my_party.skills.window.show_text"
              checked={settings.showText}
              onChange={(showText) => updateSettings({ showText })}
            />
            <SwitchSetting
              label="my_party.skills.window.show_shortcut"
              checked={settings.showShortcut}
              onChange={(showShortcut) => updateSettings({ showShortcut })}
            />
            <SwitchSetting label="my_party.skills.window.show_all" checked={showAll} onChange={changeShowAll} />
          </SettingList>
        </SettingsPopover>
      </OverlayTitleBar>
      <div className={styles.body}>
        {skills.length === 0 ? (
          <p className={styles.notice}>{t('my_party.skills.empty_title')}</p>
        ) : (
          <ul className={sectionStyles.list}>
            {skills.map((skill) => (
              <SkillRow
                key={skill.id}
                skill={skill}
                showAvatar={settings.showAvatar}
                showText={settings.showText}
                shortcut={settings.showShortcut ? shortcuts[skill.id] : undefined}
                renderButton={(isReady) => renderButton(skill, isReady)}
              />
            ))}
          </ul>
        )}
      </div>
    </div>
  )
}
