/*
 * Puts the numbers behind a preview into words for the hint line and the tooltips. Each function
 * takes the data and a translator and returns text, with no state of its own. The damage
 * description first settles the role of the party's type, leaves early when damage plays no part,
 * and otherwise sets the party's damage against the explainer's yardsticks.
 */
import { effectiveHeadcount, PartyRoleMetric, SplitTypeMode } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { ClanEventScore, DropSplitPreview, DropSplitReportRow } from '@/api/records/dropSplit'
import { formatCompact } from '@/utils/numbers'
import { damageText, metricsAgainstClan, type SplitExplainer } from '../explanation/explainer'
import { COUNTED_METRICS, countedMetrics, damageOf, METRIC_LABELS } from '../method'

/** "PVP damage 1.0 = 1.2kk · …"; empty when no type is compared with the clan's top. */
export function yardstickLine(preview: DropSplitPreview, t: TFunction): string {
  if (metricsAgainstClan(preview).size === 0) return ''
  // References with a strength of 0 are dropped, so the line can still end up empty after the
  // check above.
  return preview.references
    .filter(({ strength }) => strength > 0)
    .map(({ metric, strength }) =>
      t('drop_split_beta.reference', { metric: t(`party_roles.metrics.${metric}`), damage: formatCompact(strength) }),
    )
    .join(' · ')
}

/** "9 × 1.5 +1 bonus −2 penalty". */
export function describeEventScore(
  { people, borrowedMembersCount, lentMembersCount, pointsPerPerson, bonus, penalty }: ClanEventScore,
  t: TFunction,
): string {
  // A missing `pointsPerPerson` counts as 1. A headcount of 9 with no bonus and a penalty of 2
  // starts "9 × 1" and goes on with "−2"; a bonus or penalty of 0 or null adds no part. The sign
  // is written here, so the penalty is expected as a positive number.
  const parts = [`${effectiveHeadcount({ people, borrowedMembersCount, lentMembersCount })} × ${pointsPerPerson ?? 1}`]
  if (bonus) parts.push(`+${bonus} ${t('drop_split_beta.part_bonus')}`)
  if (penalty) parts.push(`−${penalty} ${t('drop_split_beta.part_penalty')}`)
  return parts.join(' ')
}

export function describeDamageMultiplier(
  row: DropSplitReportRow,
  explainer: SplitExplainer,
  t: TFunction,
): { lines: string[]; summary: string } {
  const party = explainer.partyOf(row.id)
  const type = explainer.typeOf(row.partyInfo.partyType?.id)
  // A party without a known type is treated as PvP, while a known type with no metric leaves
  // `role` empty and ends two lines below.
  const role = type ? type.metric : PartyRoleMetric.PVP_DAMAGE
  // Checked before the manual mode, so a support type set by hand still gets the support text.
  if (role === PartyRoleMetric.SUPPORT) return { lines: [t('drop_split_beta.damage_support')], summary: '' }
  if (!role || type?.mode === SplitTypeMode.MANUAL) return { lines: [t('drop_split_beta.damage_none')], summary: '' }

  const counted = countedMetrics(role)
  // Each share is the party's damage over the yardstick: 600 against 1200 gives 0.50, and 1800
  // gives 1.50, as nothing is capped here. A yardstick of 0 gives 0.00 instead of a division by
  // zero.
  const shareLines = counted.map((metric) => {
    const damage = damageOf(party, metric)
    const { strength } = explainer.yardstickOf(type, metric)
    return t('drop_split_beta.damage_share', {
      damage: formatCompact(damage),
      metric: METRIC_LABELS[metric],
      reference: formatCompact(strength),
      base: explainer.yardstickName(type),
      share: (strength > 0 ? damage / strength : 0).toFixed(2),
    })
  })
  // Damage that the role does not count is still listed, after the result. A PvP role gets a PvE
  // line here, and a role that counts both gets none. A role unknown to `countedMetrics` gets both
  // lines and an empty summary.
  const otherLines = COUNTED_METRICS.PVP_PVE_DAMAGE.filter((metric) => !counted.includes(metric)).map((metric) =>
    t('drop_split_beta.damage_other', {
      damage: formatCompact(damageOf(party, metric)),
      metric: METRIC_LABELS[metric],
    }),
  )

  return {
    lines: [
      ...shareLines,
      t('drop_split_beta.damage_result', { value: (party?.damageMultiplierNew ?? 1).toFixed(2) }),
      ...otherLines,
    ],
    summary: counted.map((metric) => damageText(damageOf(party, metric), metric)).join(' · '),
  }
}
