import type {
  CharacterClass,
  Currency,
  PartyRoleMetric,
  SplitMethod,
  SplitTypeMode,
  TopReference,
} from '@tarnwick/common'

/** The currency as the drop-splitting pages hold it; on the wire it is upper case. */
export type DropType = Lowercase<Currency>

export interface DropSplitFilterValue {
  /** "yyyy-MM-dd"; empty while none is chosen. */
  startDate: string
  endDate: string
  dropType: DropType
  amount: number
}

export interface DropSplitQuery {
  start_date: string
  end_date: string
  gold: string
  currency_unit: Currency
}

/** A party's result at one clan event. */
export interface ClanEventScore {
  /** The id of the party's activity report. */
  id: number
  clanEventId: number
  people: number
  /** Absent counts as 1. */
  pointsPerPerson?: number | null
  bonus?: number | null
  penalty?: number | null
  borrowedMembersCount?: number | null
  lentMembersCount?: number | null
  points?: number | null
  kills: number
  deaths: number
  pvpDamage: number
  screenshot?: string | null
}

export interface ReportGuest {
  nickname: string
  gold?: number | null
}

export interface DropSplitReportRow {
  /** The party's id. */
  id: number
  partyInfo: {
    title: string
    partyType?: { id: number; icon: CharacterClass } | null
    pl?: { nickname: string } | null
  }
  /** Event points and extra points, before the factors. */
  initialNumberOfPoints: number
  extraPoints?: number | null
  /** An id occurs once for each time the bonus was given. */
  extraBonusIds?: string[] | null
  /** Percent. */
  boostScore?: number | null
  partyTypeMultiplier?: number | null
  damageMultiplier?: number | null
  /** Percent. */
  dropPointsMultiplier: number
  totalNumberOfPoints: number
  /** Includes the class bonus and the guests' part. */
  goldEarned: number | null
  classBonusGold: number
  guests?: ReportGuest[] | null
  cms?: ClanEventScore[] | null
}

export interface ClanDropReportEvent {
  id: number
  date: string
  /** The title of the event's type. */
  type: string
  logoUrl?: string | null
  imageUrl?: string | null
}

export interface SplitExplanation {
  preview: DropSplitPreview
  settings: DropSplitSettings
}

export interface ClanDropReport {
  data: DropSplitReportRow[]
  cmsList: ClanDropReportEvent[]
  goldPerPoint?: number | null
  /** The factors switched off for this report. */
  hiddenColumns?: string[] | null
  /** Only in the report stored by a period of the `NEW` method. */
  explanation?: SplitExplanation | null
}

export interface ClanEventPeriodInput {
  startDate: string
  endDate: string
  gold: number
  currencyUnit: Currency
  method: SplitMethod
}

/** A shared drop. */
export interface ClanEventPeriod extends Omit<ClanEventPeriodInput, 'gold' | 'currencyUnit'> {
  id: number
  /** A decimal column, which may arrive as text. */
  gold: number | string
  currencyUnit?: Currency | null
  isPublished: boolean
  report: ClanDropReport
}

export interface ClassBonus {
  /** The percentage of the party's events that a member of the class must attend. */
  threshold: number
  amount: number
}

/** Key order is display order. */
export type ClassBonusMap = Partial<Record<CharacterClass, ClassBonus>>

/** The `CLASSIC` method's settings. */
export interface DropSplitColumnSettings {
  hiddenColumns?: string[] | null
  classBonuses?: ClassBonusMap | null
}

export interface ExtraPointsBonus {
  id: string
  name: string
  points: number
}

export interface TypeSplitSettings {
  partyTypeId: number
  mode: SplitTypeMode
  reference?: TopReference
  /** Null follows the clan's number. */
  topCount: number | null
  supportPercent: number
}

/** The `NEW` method's settings, read and written as a whole. */
export interface DropSplitSettings {
  topCount: number
  /** Null follows `topCount`. */
  pveTopCount: number | null
  /** Percent. */
  ownPlayWeight: number
  minCoefficient: number
  maxCoefficient: number
  pointsPerPerson?: { clanEventTypeId: number; pointsPerPerson: number }[]
  bonuses?: ExtraPointsBonus[]
  classBonuses?: ClassBonusMap | null
  types: TypeSplitSettings[]
  /** Without it the report's own list applies. */
  hiddenColumns?: string[] | null
  partyBonuses?: { partyId: number; bonusIds: string[] }[]
}

export type DamageMetric = Extract<PartyRoleMetric, 'PVP_DAMAGE' | 'PVE_DAMAGE'>

/** A yardstick, "1.0": the average damage of the strongest parties by one metric. */
export interface SplitReference {
  metric: DamageMetric
  strength: number
  topParties: { partyId: number; title: string; damage: number }[]
}

export interface SplitTypePart extends SplitReference {
  /** The strength divided by the clan's yardstick. */
  share: number
}

export interface SplitPreviewType {
  partyTypeId: number
  title: string
  icon: CharacterClass | null
  metric: PartyRoleMetric | null
  mode: SplitTypeMode
  reference: TopReference
  /** The type's damage multiplier. */
  coefficient: number
  /** The type multiplier from Party Builder. */
  manualCoefficient?: number | null
  parts: SplitTypePart[]
}

/** "Now" is with the stored settings, "new" with those sent. */
export interface SplitPreviewParty {
  partyId: number
  partyTypeId: number | null
  title: string
  damage: number
  pvpDamage: number
  pveDamage: number
  damageMultiplierNow: number
  damageMultiplierNew: number
  goldNow: number | null
  goldNew: number | null
}

export interface DropSplitPreview {
  parties: SplitPreviewParty[]
  types: SplitPreviewType[]
  references: SplitReference[]
  topParty: { partyId: number } | null
  goldPerPointNew: number
  /** The period holds no damage, so every damage multiplier is 1. */
  fallbackToManual: boolean
  report: ClanDropReport
}

export interface DropSplitPreviewRequest extends Omit<ClanEventPeriodInput, 'method'> {
  settings: DropSplitSettings
}
