/*
 * Draws a division's parties against its clan skills as a table that can lie either way. The
 * division's entries are turned into two axes, `rows` for the skills and `parties` for the
 * columns, and `transposed` decides which of them the body loops over. The header and cell helpers
 * are shared by both layouts and read `transposed` for their scope and styling. A cell finds its
 * state by party id in the skill's row, and in edit mode it also gets the function that reports a
 * use or a reset.
 */
import type { ClanSkillType } from '@tarnwick/common'
import type { MouseEvent } from 'react'
import { useTranslation } from 'react-i18next'
import type { PartySummary } from '@/api/records/party'
import { Avatar } from '@/components/Avatar/Avatar'
import type { KmAvatarSize } from '@/store/overlaySettings'
import { getAssetUrl } from '@/utils/assets'
import { cx } from '@/utils/cx'
import { SkillPicture } from '../../cooldown/SkillPicture'
import { useClanSkillUsage } from '../../queries'
import { ClSkillCell } from './ClSkillCell'
import { CornerHeader } from './CornerHeader'
import { DischargeNumber, DischargeStripe } from './dischargeMarks'
import { NoRows } from './NoRows'
import { buildSkillRows, shownParties, skillName, type ClSkillRow } from './rows'
import { hintedShortcuts, type KmViewProps } from './viewProps'
import styles from './views.module.css'

interface CLViewProps extends KmViewProps {
  /** Parties as rows and skills as columns. The sizes and weights below apply to this layout only. */
  transposed?: boolean
  partyAvatarSize?: KmAvatarSize
  skillAvatarSize?: KmAvatarSize
  titleFontSize?: number
  titleBold?: boolean
  /**
   * Skills that have a line after them: below the row, or to the right of the column when
   * transposed. A type without a row here has no effect.
   */
  dividersAfter?: readonly ClanSkillType[]
  /** Given in edit mode only. */
  onToggleDivider?: (type: ClanSkillType) => void
  cornerIconUrl?: string
  editMode?: boolean
}

/** The clan leadership's matrix of parties and skills. */
export function CLView({
  division,
  skills,
  style,
  showAvatar = true,
  showShortcutHint = true,
  showDischargeGroup = true,
  transposed = false,
  partyAvatarSize = 'xs',
  skillAvatarSize = 'xs',
  titleFontSize = 12,
  titleBold = false,
  dividersAfter = [],
  onToggleDivider,
  cornerIconUrl,
  editMode = false,
}: CLViewProps) {
  const { t } = useTranslation()
  const act = useClanSkillUsage(division.id)
  const rows = buildSkillRows(division.parties ?? [], skills)
  // The order matters beyond display, because `partyHeader` compares neighbours in this array.
  // With discharge groups shown, parties of one group stand side by side and those without a group
  // come last.
  const parties = shownParties(division.parties ?? [], showDischargeGroup)
  const shortcuts = hintedShortcuts(showShortcutHint)
  // Fixed in pixels: 85 with pictures or 76 without, 26 more for the corner icon, and 12 more when
  // party names with their group numbers stand in this column. With all three the width is 85 + 26
  // + 12 = 123.
  const firstColumnWidth =
    (showAvatar ? 85 : 76) + (cornerIconUrl ? 26 : 0) + (transposed && showDischargeGroup ? 12 : 0)
  const [partyLabel, skillLabel] = [t('division.km_window.party'), t('division.km_window.skill')]

  // Gives `false` for a skill without a divider, which `cx` leaves out. The heading and each cell
  // of the skill take the same class, so the line runs through the whole table.
  const dividerClass = ({ type }: ClSkillRow) =>
    dividersAfter.includes(type) && (transposed ? styles.dividerRight : styles.dividerBelow)

  // `index` must be the party's place in `parties`, since the stripe joins those of the parties
  // before and after it. At either end the neighbour is undefined and nothing is joined.
  function partyHeader(party: PartySummary, index: number) {
    // Null, undefined and 0 all mean no group. The `!!group` tests below matter for 0, which React
    // would otherwise print as text.
    const group = showDischargeGroup ? party.dischargeGroup : null
    // An empty short name also falls back to the title, which `??` would not do.
    const name = party.shortName || party.title
    const portrait = party.partyType ? getAssetUrl('characterClass', party.partyType.icon) : undefined
    return (
      <th key={party.id} scope={transposed ? 'row' : 'col'}>
        {!!group && (
          <DischargeStripe
            group={group}
            edge={transposed ? 'start' : 'top'}
            joinsPrevious={parties[index - 1]?.dischargeGroup === group}
            joinsNext={parties[index + 1]?.dischargeGroup === group}
          />
        )}
        <div className={cx(styles.label, !transposed && styles.centred)}>
          {!!group && <DischargeNumber group={group} />}
          {transposed && showAvatar && (
            <Avatar src={portrait} text={name} size={partyAvatarSize} shape="square" aria-hidden />
          )}
          <span
            className={styles.name}
            style={transposed ? { fontSize: titleFontSize, fontWeight: titleBold ? 700 : 400 } : undefined}
          >
            {name}
          </span>
        </div>
      </th>
    )
  }

  function skillHeader(row: ClSkillRow) {
    const name = skillName(row, t)
    // Without `onToggleDivider` the event is left alone, so the browser's own context menu still
    // opens. With it the menu is suppressed and the right click toggles the line after this skill.
    function toggleDivider(event: MouseEvent) {
      if (!onToggleDivider) return
      event.preventDefault()
      onToggleDivider(row.type)
    }
    // When skills are columns and have pictures, the name is hidden from sight but stays in the
    // heading, so a screen reader can still announce the column. Without pictures the name itself
    // is shown.
    return (
      <th
        key={row.type}
        scope={transposed ? 'col' : 'row'}
        className={cx(dividerClass(row))}
        onContextMenu={toggleDivider}
      >
        <div className={cx(styles.label, transposed && styles.centred)}>
          {showAvatar && (
            <SkillPicture
              title={name}
              imageUrl={row.skillInfo?.imageUrl}
              size={transposed ? skillAvatarSize : 'xs'}
              shortcut={shortcuts[row.type]}
              shortcutSide={transposed ? 'bottom' : 'right'}
            />
          )}
          <span className={transposed && showAvatar ? 'visually-hidden' : styles.name}>{name}</span>
        </div>
      </th>
    )
  }

  // A party that has no entry for this skill gives an undefined state, which the cell shows as a
  // dash. The key joins both ids, so it is unique among siblings in either layout.
  const cell = (party: PartySummary, row: ClSkillRow) => (
    <td key={`${party.id}:${row.type}`} className={cx(dividerClass(row))}>
      <ClSkillCell
        party={party}
        skillName={skillName(row, t)}
        state={row.data[party.id]}
        onAction={editMode ? act : undefined}
      />
    </td>
  )

  // The third line appears when dividers can be toggled; otherwise `rightElsewhere` is undefined
  // and the hint omits it.
  const hint = {
    left: t('division.km_window.click_hint.cl.left'),
    right: t('division.km_window.click_hint.cl.right'),
    rightElsewhere: onToggleDivider && t('division.km_window.divider_hint'),
  }

  // `NoRows` spans a single column because no rows also means no parties: `shownParties` drops
  // parties without skills, so the corner heading is then the only column.
  return (
    <table aria-label={t('skills.clan_skills.title')} className={cx(styles.table, styles.matrix)} style={style}>
      <thead>
        <tr>
          <th scope="col" style={{ width: firstColumnWidth, minWidth: firstColumnWidth }}>
            <CornerHeader
              columnLabel={transposed ? skillLabel : partyLabel}
              rowLabel={transposed ? partyLabel : skillLabel}
              hint={hint}
              iconUrl={cornerIconUrl}
            />
          </th>
          {transposed ? rows.map(skillHeader) : parties.map(partyHeader)}
        </tr>
      </thead>
      <tbody>
        {transposed
          ? parties.map((party, index) => (
              <tr key={party.id}>
                {partyHeader(party, index)}
                {rows.map((row) => cell(party, row))}
              </tr>
            ))
          : rows.map((row) => (
              <tr key={row.type}>
                {skillHeader(row)}
                {parties.map((party) => cell(party, row))}
              </tr>
            ))}
        {rows.length === 0 && <NoRows columns={1} />}
      </tbody>
    </table>
  )
}
