/*
 * Cells of the preview table that set new figures beside present ones or explain a figure in a
 * tooltip. The two `render` functions are called directly with the table's translator, and the
 * texts for damage and event scores come from the describing helpers. Missing data gets a muted
 * dash or zero, so that it looks different from a real result.
 */
import type { TFunction } from 'i18next'
import { useTranslation } from 'react-i18next'
import type { ClanEventScore, DropSplitReportRow, SplitPreviewParty } from '@/api/records/dropSplit'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { Typography } from '@/components/Typography/Typography'
import { formatGroupedInteger } from '@/utils/numbers'
import type { SplitExplainer } from '../explanation/explainer'
import { formatTimes } from '../method'
import { eventPoints } from '../report/figures'
import { describeDamageMultiplier, describeEventScore } from './describe'
import styles from './SplitPreview.module.css'

export function renderDamageMultiplierCell(row: DropSplitReportRow, explainer: SplitExplainer, t: TFunction) {
  const party = explainer.partyOf(row.id)
  const now = party?.damageMultiplierNow ?? 1
  // The preview's party comes first, then the row's own multiplier, then 1, which changes nothing
  // in a product.
  const next = party?.damageMultiplierNew ?? row.damageMultiplier ?? 1
  const { lines, summary } = describeDamageMultiplier(row, explainer, t)

  // The colour compares the unrounded numbers, so 1.001 and 1.004 both read "×1.00" and the second
  // is still accented. The tooltip's lines are joined with line breaks, one statement on each.
  return (
    <Tooltip content={lines.join('\n')} holderClassName={styles.stack}>
      <span>
        <Typography type="xs-body" color="tertiary">
          {formatTimes(now)} →{' '}
        </Typography>
        <Typography type="s-strong" color={next === now ? 'primary' : 'accent'}>
          {formatTimes(next)}
        </Typography>
      </span>
      {summary && (
        <Typography type="xs-body" color="tertiary" className={styles.damage}>
          {summary}
        </Typography>
      )}
    </Tooltip>
  )
}

export function renderGoldChangeCell(party: SplitPreviewParty | undefined, t: TFunction) {
  // Tests for null rather than falsiness, so a party that would get 0 gold shows 0 and not a dash.
  if (!party || party.goldNew === null) return <span className={styles.muted}>—</span>

  // 1500 after 1200 gives 300, shown as "+300" in green. Without a present amount the new one
  // stands in for it, so the change is 0 and no figure appears; a difference that rounds to 0 is
  // hidden too.
  const change = Math.round(party.goldNew - (party.goldNow ?? party.goldNew))
  return (
    <Tooltip
      content={`${t('drop_split_beta.now')}: ${formatGroupedInteger(party.goldNow ?? 0)}`}
      holderClassName={styles.stack}
    >
      <span className={styles.medal}>{formatGroupedInteger(party.goldNew)}</span>
      {change !== 0 && (
        <Typography type="xs-midi" color={change > 0 ? 'success' : 'danger'} noWrap>
          {change > 0 && '+'}
          {formatGroupedInteger(change)}
        </Typography>
      )}
    </Tooltip>
  )
}

export function ExtraPointsCell({ points }: { points: number | null | undefined }) {
  // Zero is treated like null and undefined here, as no extra points were given in any of these
  // cases.
  if (!points) return <span className={styles.muted}>—</span>
  return <span className={styles.medal}>+{formatGroupedInteger(points)}</span>
}

export function EventPointsCell({ score }: { score: ClanEventScore | undefined }) {
  const { t } = useTranslation()
  // No score for the event is a plain 0 without a tooltip, since there is no sum to explain.
  if (!score) return <span className={styles.muted}>0</span>
  // The highlight marks events whose points per person differ from 1, with a missing value taken
  // as 1, as in the tooltip's text.
  return (
    <Tooltip content={describeEventScore(score, t)}>
      <span className={(score.pointsPerPerson ?? 1) === 1 ? undefined : styles.medal}>
        {formatGroupedInteger(eventPoints(score))}
      </span>
    </Tooltip>
  )
}
