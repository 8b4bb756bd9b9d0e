/*
 * Renders one editable row for each member read from a screenshot, with a select that ties the row
 * to a clan member. State stays with the caller: choices and figure changes go out through
 * onUpdateRow by row position, and the next render derives options, highlights and tooltips from
 * the new rows. A row is flagged when its match is weak, or when a name was read but nobody was
 * matched.
 */
import { useTranslation } from 'react-i18next'
import { SelectField, type SelectOption } from '@/components/SelectField/SelectField'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { cx } from '@/utils/cx'
import { FigureRow, FigureRows } from '../activity/FigureRows'
import styles from './review.module.css'
import { type ReviewMemberRow, toPercent } from './reviewItems'

const UNCERTAIN_MATCH_THRESHOLD = 0.9

/**
 * A row without a match is not uncertain here; doubtAbout gives it a message of its own.
 */
const isUncertain = (row: ReviewMemberRow) =>
  row.matchedUserId !== null && row.matchConfidence < UNCERTAIN_MATCH_THRESHOLD

export interface MemberRowEditing {
  memberOptions: readonly SelectOption[]
  nicknameOf: (userId: number) => string | undefined
  onUpdateRow: (position: number, fields: Partial<ReviewMemberRow>) => void
}

export function ReviewMemberRows({
  rows,
  memberOptions,
  nicknameOf,
  onUpdateRow,
}: MemberRowEditing & { rows: readonly ReviewMemberRow[] }) {
  const { t } = useTranslation()
  // Ids become strings because option values are strings. An unmatched row adds 'null', which no
  // numeric id equals.
  const matchedIds = new Set(rows.map((row) => String(row.matchedUserId)))

  function doubtAbout(row: ReviewMemberRow) {
    const { rawName: name, matchedUserId, matchConfidence } = row
    if (isUncertain(row))
      return t('event_detail.extract_activity.uncertain_match', { name, percent: toPercent(matchConfidence) })
    return matchedUserId === null && name
      ? `${t('event_detail.extract_activity.member_unmatched')}: ${name}`
      : undefined
  }

  function renderReviewMemberRow(row: ReviewMemberRow, position: number) {
    const ownValue = String(row.matchedUserId)
    // Members matched in other rows are left out, so nobody can be picked twice. The row's own
    // member must stay, or its select would have no option to show as chosen.
    const options = memberOptions.filter(({ value }) => value === ownValue || !matchedIds.has(value))
    const nickname = row.matchedUserId === null ? undefined : nicknameOf(row.matchedUserId)

    function choose(value: string | undefined) {
      // Clearing drops the match but keeps rawName, which then serves as the placeholder and in
      // the unmatched tooltip.
      if (!value) return onUpdateRow(position, { matchedUserId: null, matchConfidence: 0 })
      const matchedUserId = Number(value)
      // A choice by hand counts as certain, so confidence 1 takes the highlight away. The name
      // read from the screenshot is replaced by the nickname, or kept if there is none for that
      // id.
      onUpdateRow(position, { matchedUserId, matchConfidence: 1, rawName: nicknameOf(matchedUserId) ?? row.rawName })
    }

    return (
      <FigureRow
        key={position}
        name={nickname || row.rawName || String(position + 1)}
        className={cx(isUncertain(row) && styles.uncertain)}
        figures={row}
        onChange={(figures) => onUpdateRow(position, figures)}
        renderMember={(naming) => (
          <Tooltip content={doubtAbout(row)} holderClassName={styles.member}>
            <SelectField
              {...naming}
              size="s"
              searchable
              clearable
              avatarShape="square"
              options={options}
              value={options.find(({ value }) => value === ownValue)?.value}
              placeholder={row.rawName || t('activities.form.select_member')}
              onChange={choose}
            />
          </Tooltip>
        )}
      />
    )
  }

  return <FigureRows>{rows.map(renderReviewMemberRow)}</FigureRows>
}
