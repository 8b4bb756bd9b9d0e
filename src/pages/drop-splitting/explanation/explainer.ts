/*
 * Explains in short texts how a party type got its multiplier and what its parties are measured
 * against. `makeSplitExplainer` closes over one preview, its settings and the translator, and
 * returns lookups that share them; `howOfType` builds its text on top of those lookups. The
 * yardstick is either the type's own top parts or the preview's clan-wide references, and `ownTop`
 * decides which.
 */
import { PartyRoleMetric, SplitTypeMode, TopReference } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type {
  DamageMetric,
  DropSplitPreview,
  DropSplitSettings,
  SplitPreviewType,
  SplitReference,
} from '@/api/records/dropSplit'
import { formatCompact } from '@/utils/numbers'
import { formatTimes, METRIC_LABELS } from '../method'

export const ownTop = (type: SplitPreviewType | undefined) => type?.reference === TopReference.TYPE_TOP

/**
 * Manual mode wins over the metric, so a manual type with a PVP metric still counts as not
 * measured by damage.
 */
export const notByDamage = (type: SplitPreviewType) =>
  type.mode === SplitTypeMode.MANUAL || type.metric === null || type.metric === PartyRoleMetric.SUPPORT

/** "1.2k PVP". */
export const damageText = (damage: number, metric: DamageMetric) => `${formatCompact(damage)} ${METRIC_LABELS[metric]}`

/** The metrics in which some type with damage is measured against the clan's top. */
export function metricsAgainstClan({ types }: DropSplitPreview): Set<DamageMetric> {
  // Types measured against their own top add nothing here, and the Set folds a metric shared by
  // several types into one entry.
  const parts = types.flatMap((type) => (ownTop(type) ? [] : type.parts))
  return new Set(parts.filter(({ strength }) => strength > 0).map(({ metric }) => metric))
}

export function makeSplitExplainer(preview: DropSplitPreview, settings: DropSplitSettings, t: TFunction) {
  const typeOf = (partyTypeId: number | null | undefined) =>
    preview.types.find((type) => type.partyTypeId === partyTypeId)
  const partyOf = (partyId: number) => preview.parties.find((party) => party.partyId === partyId)

  /** What a party of the type is measured against: the type's own top, or the clan's. */
  function yardstickOf(type: SplitPreviewType | undefined, metric: DamageMetric): SplitReference {
    const candidates = type && ownTop(type) ? type.parts : preview.references
    // Strength 0 stands for a missing reference, so a caller that divides by it has to filter it
    // out first, as `damageStep` does.
    return candidates.find((each) => each.metric === metric) ?? { metric, strength: 0, topParties: [] }
  }

  // Passing no type makes the lookup fall through to the clan-wide references.
  const referenceOf = (metric: DamageMetric) => yardstickOf(undefined, metric).strength

  const yardstickName = (type: SplitPreviewType | undefined) =>
    t(ownTop(type) ? 'drop_split_beta.base_type' : 'drop_split_beta.base_clan')

  function howOfType(type: SplitPreviewType): string {
    // A type without a metric gets the same text as manual mode.
    if (type.mode === SplitTypeMode.MANUAL || !type.metric) return t('drop_split_beta.how_type_manual')
    if (type.metric === PartyRoleMetric.SUPPORT) {
      const entry = settings.types.find(({ partyTypeId }) => partyTypeId === type.partyTypeId)
      return t('drop_split_beta.how_type_support', { percent: entry?.supportPercent ?? 100 })
    }

    const parts = type.parts.filter(({ strength }) => strength > 0)
    if (parts.length === 0) return t('drop_split_beta.how_type_no_damage')
    if (ownTop(type)) {
      const value = parts.map(({ strength, metric }) => damageText(strength, metric)).join(', ')
      return t('drop_split_beta.how_type_own', { value })
    }

    // Two parts need the mean: 1600 of 2000 PVP and 500 of 1000 PVE read `1.6k ÷ 2k PVP = ×0.80`,
    // `500 ÷ 1k PVE = ×0.50` and a closing line about the mean. A single part shows its division
    // without the result.
    const isMean = parts.length > 1
    const pieces = parts.map(({ strength, metric, share }) => {
      const division = `${formatCompact(strength)} ÷ ${damageText(referenceOf(metric), metric)}`
      return isMean ? `${division} = ${formatTimes(share)}` : division
    })
    return [...pieces, ...(isMean ? [t('drop_split_beta.how_type_mean')] : [])].join('\n')
  }

  return { typeOf, partyOf, yardstickOf, yardstickName, referenceOf, howOfType }
}

export type SplitExplainer = ReturnType<typeof makeSplitExplainer>
