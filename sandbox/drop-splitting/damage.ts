/*
 * Turns the damage of parties into the multipliers that the new split method applies. The
 * strongest parties of the clan give one reference strength per metric, and the strongest of a
 * party type give that type's share of it. A party's multiplier then mixes its own share with its
 * type's coefficient. The steps build on one another: references first, then types, and the
 * returned multiplierOf reads both.
 */
import { DEFAULT_TYPE_SPLIT_SETTINGS, type PartyRoleMetric, topCountForRole } from '@tarnwick/common'
import type { DamageMetric, DropSplitSettings, SplitPreviewType, SplitReference } from '@/api/records/dropSplit'
import type { PartyType } from '@/api/records/party'
import { sumBy } from '../core/collections'

export interface PartyDamage {
  partyId: number
  partyTypeId: number | null
  title: string
  pvpDamage: number
  pveDamage: number
}

const METRICS: DamageMetric[] = ['PVP_DAMAGE', 'PVE_DAMAGE']

/**
 * A combined role gives both metrics, while null and SUPPORT give none, which leaves such types
 * without parts to measure.
 */
const metricsOf = (role: PartyRoleMetric | null) =>
  METRICS.filter((metric) => role === metric || role === 'PVP_PVE_DAMAGE')
const damageOf = (party: PartyDamage, metric: DamageMetric) =>
  metric === 'PVE_DAMAGE' ? party.pveDamage : party.pvpDamage
/**
 * Undefined for an empty list, so that callers pick their own fallback instead of dividing by
 * zero.
 */
const mean = (values: number[]) => (values.length > 0 ? sumBy(values, (value) => value) / values.length : undefined)
const strengthIn = (references: SplitReference[], metric: DamageMetric) =>
  references.find((each) => each.metric === metric)?.strength ?? 0

/**
 * Averages the top parties of one metric. Parties without damage are dropped first, so they can't
 * pull the average down: 900, 600, 300 and 0 with a count of 3 give 600. A null count takes one
 * party, and no damage at all gives strength 0.
 */
function strongest(parties: PartyDamage[], metric: DamageMetric, count: number | null): SplitReference {
  const topParties = parties
    .map((party) => ({ partyId: party.partyId, title: party.title, damage: damageOf(party, metric) }))
    .filter(({ damage }) => damage > 0)
    .toSorted((a, b) => b.damage - a.damage)
    .slice(0, count ?? 1)
  return { metric, topParties, strength: mean(topParties.map(({ damage }) => damage)) ?? 0 }
}

/** The yardsticks, each type's multiplier and each party's, by the steps that the explanation tells. */
export function measureDamage(partyTypes: PartyType[], parties: PartyDamage[], settings: DropSplitSettings) {
  const references = METRICS.map((metric) => strongest(parties, metric, topCountForRole(settings, metric)))
  const fallbackToManual = references.every(({ strength }) => strength === 0)

  const types = partyTypes.map(({ id, title, icon, roleMetric, coefficient }): SplitPreviewType => {
    // Later spreads win: the clan's own entry for the type overrides the defaults.
    const entry = {
      mode: 'DAMAGE' as const,
      ...DEFAULT_TYPE_SPLIT_SETTINGS,
      ...settings.types.find((each) => each.partyTypeId === id),
    }
    const ofType = parties.filter((party) => party.partyTypeId === id)
    const parts = metricsOf(entry.mode === 'MANUAL' ? null : roleMetric).map((metric) => {
      const top = strongest(ofType, metric, entry.topCount ?? topCountForRole(settings, metric))
      // With TYPE_TOP the type is measured against itself, so its share is 1 whenever it has
      // damage.
      const yardstick = entry.reference === 'TYPE_TOP' ? top.strength : strengthIn(references, metric)
      return { ...top, share: yardstick > 0 ? top.strength / yardstick : 0 }
    })
    // A metric in which the type did no damage is left out rather than averaged in as 0: a PvP
    // share of 0.8 and no PvE damage give 0.8, not 0.4.
    const shares = parts.filter(({ strength }) => strength > 0).map(({ share }) => share)
    return {
      partyTypeId: id,
      title,
      icon,
      metric: roleMetric,
      mode: entry.mode,
      reference: entry.reference,
      coefficient: roleMetric === 'SUPPORT' ? entry.supportPercent / 100 : (mean(shares) ?? 1),
      manualCoefficient: coefficient ?? 1,
      parts,
    }
  })

  function multiplierOf(party: PartyDamage): number {
    if (fallbackToManual) return 1
    const type = types.find(({ partyTypeId }) => partyTypeId === party.partyTypeId)
    const metrics = type?.parts.map(({ metric }) => metric) ?? metricsOf('PVP_DAMAGE')
    const yardsticks = type?.reference === 'TYPE_TOP' ? type.parts : references
    // A party with no damage still has a share of 0 here. The share is undefined only when no
    // metric has a usable yardstick, as for a support or manual type, and then the type's
    // coefficient is returned without the limits below.
    const share = mean(
      yardsticks
        .filter(({ metric, strength }) => strength > 0 && metrics.includes(metric))
        .map(({ metric, strength }) => damageOf(party, metric) / strength),
    )
    if (share === undefined) return type?.coefficient ?? 1

    const weight = settings.ownPlayWeight / 100
    // With a weight of 70, a share of 1.2 and a type coefficient of 0.9 this gives 0.84 + 0.27 =
    // 1.11. A party without a known type is judged by its share alone.
    const mixed = Math.round((weight * share + (1 - weight) * (type?.coefficient ?? share)) * 100) / 100
    return Math.min(Math.max(mixed, settings.minCoefficient), settings.maxCoefficient)
  }

  return { references, types, fallbackToManual, multiplierOf }
}
