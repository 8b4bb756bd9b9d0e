/*
 * Lists the clan skills of the user's own party, with the number available and the cooldown of
 * each. The states come from the division entry that has the same party id, and each becomes a
 * `PlSkillRow`. Calls from the clan's command alter the view for a few seconds: a screenshot call
 * replaces the whole table, while a requested skill has its row marked.
 */
import { useTranslation } from 'react-i18next'
import { IconCamera } from '@/components/icons/IconCamera'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { useCurrentUser } from '@/hooks/useCurrentUser'
import { useClanSkillUsage } from '../../queries'
import { ClickHint } from './ClickHint'
import { DischargeNumber } from './dischargeMarks'
import { NoRows } from './NoRows'
import { PlSkillRow } from './PlSkillRow'
import { divisionSkill } from './rows'
import { useCommandCalls } from './useCommandCalls'
import { hintedShortcuts, type KmViewProps } from './viewProps'
import styles from './views.module.css'

/** The clan skills of the user's own party. */
export function PLView({
  division,
  skills,
  style,
  showAvatar = true,
  showShortcutHint = true,
  showDischargeGroup = true,
  editMode = false,
}: KmViewProps & { editMode?: boolean }) {
  const { t } = useTranslation()
  const ownParty = useCurrentUser().user?.party
  const act = useClanSkillUsage(division.id)
  const { requestedType, isScreenshotCalled } = useCommandCalls()

  // This return must stay below the hooks above. React needs the same hooks in the same order on
  // each render, and this condition changes while the component is mounted.
  if (isScreenshotCalled) {
    return (
      <div role="alert" className={styles.screenshotCall}>
        <IconCamera size={36} aria-hidden />
        {t('division.km_window.make_screenshot')}
      </div>
    )
  }

  // A user without a party gives an undefined id that matches no entry, and the table then shows
  // its no-data row.
  const entry = division.parties?.find(({ partyId }) => partyId === ownParty?.id)
  // Only an explicit null hides a skill. A `minCoolDown` of 0 or a missing one passes the strict
  // comparison and keeps its row.
  const states = entry?.availableSkills?.filter((state) => state.minCoolDown !== null) ?? []
  // The division's record of the party comes first, and the user's own record stands in when the
  // entry or its party is absent.
  const group = showDischargeGroup ? (entry?.party ?? ownParty)?.dischargeGroup : null
  const shortcuts = hintedShortcuts(showShortcutHint)

  // `NoRows` spans three columns to match the three headings, so the two have to change together.
  // Rows are keyed by skill type, which relies on a party having at most one state per type.
  return (
    <table aria-label={t('skills.clan_skills.title')} className={styles.table} style={style}>
      <thead>
        <tr>
          <th scope="col" style={{ width: showAvatar ? 85 : 60 }}>
            <div className={styles.label}>
              {!!group && (
                <Tooltip content={t('division.km_window.discharge_group', { number: group })} position="right">
                  <DischargeNumber group={group} />
                </Tooltip>
              )}
              {t('division.km_window.skill')}
              <ClickHint
                left={t('division.km_window.click_hint.pl.left')}
                right={t('division.km_window.click_hint.pl.right')}
              />
            </div>
          </th>
          <th scope="col" style={{ width: 60 }}>
            {t('division.km_window.available')}
          </th>
          <th scope="col" style={{ width: 50 }}>
            {t('division.km_window.cd')}
          </th>
        </tr>
      </thead>
      <tbody>
        {states.map((state) => (
          <PlSkillRow
            key={state.type}
            skill={divisionSkill(state.type, skills)}
            state={state}
            showAvatar={showAvatar}
            shortcut={shortcuts[state.type]}
            isRequested={state.type === requestedType}
            onAction={editMode && entry ? (action) => void act(action, entry.partyId, state.type) : undefined}
          />
        ))}
        {states.length === 0 && <NoRows columns={3} />}
      </tbody>
    </table>
  )
}
