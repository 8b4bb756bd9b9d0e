/*
 * Renders the review of one recognized screenshot: its picture next to the party, counts, member
 * rows and totals, with a duplicate warning on top. It holds no state; an edit goes up through
 * `onUpdate` as a partial item and shows once the caller passes the changed `result`. The props
 * are handed on whole to the alert and the member rows, which is why `ResultReviewProps` extends
 * the types of both. `MatchLine` and `TotalsLine` only display parts of the same item.
 */
import { ActivityReportStatus } from '@tarnwick/common'
import { Fragment } from 'react'
import { useTranslation } from 'react-i18next'
import { IconUsers } from '@/components/icons/IconUsers'
import { NumberField } from '@/components/NumberField/NumberField'
import { SelectField, type SelectOption } from '@/components/SelectField/SelectField'
import { Switch } from '@/components/Switch/Switch'
import { Typography } from '@/components/Typography/Typography'
import { formatCompact, sumStats } from '@/utils/numbers'
import { lowerCase } from '@/utils/text'
import { MAX_PEOPLE } from '../activity/figures'
import { ScreenshotViewer } from '../activity/ScreenshotViewer'
import { type DuplicateActions, DuplicateAlert } from './DuplicateAlert'
import styles from './review.module.css'
import { type ExtractReviewItem, toPercent } from './reviewItems'
import { type MemberRowEditing, ReviewMemberRows } from './ReviewMemberRows'

/**
 * Each name is a key of `ExtractReviewItem`, used to read the value as well as to build the
 * update, so a renamed field must change here too. Points alone have an upper bound.
 */
const COUNT_FIELDS = [
  { name: 'points', label: 'event_detail.extract_activity.col_points', max: MAX_PEOPLE },
  { name: 'bonus', label: 'activities.form.bonus', max: undefined },
  { name: 'penalty', label: 'activities.form.penalty', max: undefined },
] as const

interface ResultReviewProps extends DuplicateActions, MemberRowEditing {
  result: ExtractReviewItem
  screenshotUrl?: string
  /**
   * The values share their format with `assignedKey`, since the two are compared to find the
   * selected party.
   */
  partyAssignOptions: readonly SelectOption[]
  /**
   * At 0 the switch for counting people as borrowed is not shown.
   */
  borrowableCount: number
  soloGuestNames: readonly string[]
  /** Of the report that saving would overwrite. */
  savedStatus?: ActivityReportStatus
  /**
   * Receives just the changed fields, so the caller has to merge them into the item and keep the
   * rest.
   */
  onUpdate: (fields: Partial<ExtractReviewItem>) => void
}

export function ResultReview(props: ResultReviewProps) {
  const { result, screenshotUrl, partyAssignOptions, borrowableCount, soloGuestNames, savedStatus, onUpdate } = props
  const { t } = useTranslation()

  // The selected party is looked up among the options, so a key without an option shows as nothing
  // chosen. Assigning or clearing a party also resets `duplicateOfIndex`, because the recorded
  // duplicate concerned the former assignment. An emptied count is stored as 0. The overwrite
  // warning is limited to filled and approved reports; other statuses pass without a notice.
  return (
    <>
      <DuplicateAlert {...props} />
      <div className={styles.columns}>
        <div className={styles.picture}>
          <ScreenshotViewer screenshot={screenshotUrl} />
        </div>
        <div className={styles.data}>
          <div className={styles.header}>
            <SelectField
              size="s"
              clearable
              avatarShape="square"
              className={styles.party}
              placeholder={t('event_detail.extract_activity.assign_party')}
              options={partyAssignOptions}
              value={partyAssignOptions.find(({ value }) => value === result.assignedKey)?.value}
              onChange={(key) => onUpdate({ assignedKey: key ?? '', duplicateOfIndex: null })}
            />
            {COUNT_FIELDS.map(({ name, label, max }) => (
              <NumberField
                key={name}
                size="s"
                label={t(label)}
                min={0}
                max={max}
                value={result[name]}
                onChange={(value) => onUpdate({ [name]: value ?? 0 })}
              />
            ))}
          </div>
          <MatchLine result={result} />
          {(savedStatus === ActivityReportStatus.FILLED || savedStatus === ActivityReportStatus.APPROVED) && (
            <Typography type="s-body" color="warning">
              {t('event_detail.extract_activity.overwrite_warning', {
                status: t(`common.statuses.${lowerCase(savedStatus)}`),
              })}
            </Typography>
          )}
          <ReviewMemberRows {...props} rows={result.members} />
          {soloGuestNames.length > 0 && (
            <Typography type="s-body" color="accent" className={styles.guests}>
              <IconUsers size={16} aria-hidden />
              {t('event_detail.extract_activity.solo_guests', {
                count: soloGuestNames.length,
                names: soloGuestNames.join(', '),
              })}
            </Typography>
          )}
          <TotalsLine result={result} />
          <div className={styles.switches}>
            {borrowableCount > 0 && (
              <Switch
                size="s"
                label={t('event_detail.extract_activity.count_as_borrowed', { people: borrowableCount })}
                checked={result.countAsBorrowed}
                onChange={(countAsBorrowed) => onUpdate({ countAsBorrowed })}
              />
            )}
            <Switch
              size="s"
              label={t('activities.form.exclude_from_stats')}
              checked={result.excludeFromStats}
              onChange={(excludeFromStats) => onUpdate({ excludeFromStats })}
            />
          </div>
        </div>
      </div>
    </>
  )
}

/**
 * Describes what was recognized: the accuracy depends on `matchedPartyId` and not on
 * `assignedKey`, so a party assigned by hand to an unmatched screenshot adds no percentage.
 */
function MatchLine({ result: { leaderRawName, matchedPartyId, confidence } }: { result: ExtractReviewItem }) {
  const { t } = useTranslation()
  return (
    <Typography type="s-body" color="tertiary">
      {leaderRawName
        ? t('event_detail.extract_activity.leader_from_screenshot', { name: leaderRawName })
        : t('event_detail.extract_activity.leader_unknown')}
      {matchedPartyId !== null &&
        ` · ${t('event_detail.extract_activity.match_accuracy', { percent: toPercent(confidence) })}`}
    </Typography>
  )
}

/**
 * The sums are taken from the member rows on each render and not stored, so they follow edits to
 * the rows. Damage is shortened by `formatCompact`, while kills and deaths are shown in full.
 */
function TotalsLine({ result }: { result: ExtractReviewItem }) {
  const { t } = useTranslation()
  const { kills, deaths, pvpDamage, pveDamage } = sumStats(result.members)
  const totals = [
    [t('activities.form.kills'), kills],
    [t('activities.form.deaths'), deaths],
    ['PvP', formatCompact(pvpDamage)],
    ['PvE', formatCompact(pveDamage)],
  ]

  // The first entry gets the sum sign and the others a dot: 12 kills and 5 deaths begin the line
  // as 'Σ kills: 12 · deaths: 5', with translated labels.
  return (
    <Typography tag="p" type="s-body" color="secondary" className={styles.totals}>
      {totals.map(([label, sum], position) => (
        <Fragment key={label}>
          {position === 0 ? 'Σ ' : ' · '}
          {label}: <b>{sum}</b>
        </Fragment>
      ))}
    </Typography>
  )
}
