/*
 * Holds the form side of party types and setups: the shape of the values, the rules they are
 * checked against, and the conversions in both directions. Records become form values with
 * defaults in place of missing fields, and form values become API input with blanks turned into
 * undefined or null.
 */
import { CharacterClass, PARTY_ROLE_LIMITS } from '@tarnwick/common'
import type { PartySetup, PartySetupInput, PartyType, PartyTypeInput } from '@/api/records/party'
import { max, maxItems, maxLength, min, minItems, required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import type { PartyRoleKey } from '../partyRoleIcon'
import { TITLE_RULES } from '../titleRules'

/**
 * The most classes that a setup may hold: 9 pass and 10 fail.
 */
export const SETUP_SLOT_COUNT = 9
export const COEFFICIENT_BOUNDS = { min: 0, max: 10 }
export const ORDER_BOUNDS = { min: 0, max: 100 }
const DEFAULT_ICON = CharacterClass.STORM_SCREAMER

export interface PartyTypeFormValues {
  title: string
  description: string
  icon: CharacterClass
  /**
   * May be undefined during editing. The schema's `required()` has to stop that before saving,
   * since `Number(undefined)` is NaN.
   */
  coefficient: number | undefined
  /** Has no field: it goes back as it came. */
  role: string
  roleMetric: PartyRoleKey | undefined
  /**
   * Optional: the schema limits its range but doesn't require it.
   */
  order: number | undefined
  isActive: boolean
}

export interface SetupFormValues {
  title: string
  description: string
  classes: CharacterClass[]
}

export const partyTypeSchema: FormSchema<PartyTypeFormValues> = {
  title: TITLE_RULES,
  icon: [required()],
  coefficient: [required(), min(COEFFICIENT_BOUNDS.min), max(COEFFICIENT_BOUNDS.max)],
  role: [trimmed(maxLength(PARTY_ROLE_LIMITS.nameMax))],
  order: [min(ORDER_BOUNDS.min), max(ORDER_BOUNDS.max)],
}

export const setupSchema: FormSchema<SetupFormValues> = {
  title: TITLE_RULES,
  classes: [minItems(1), maxItems(SETUP_SLOT_COUNT)],
}

/**
 * `??` keeps a stored 0 or false, so a coefficient of 0 stays 0 and only a missing one becomes 1.
 * The metric uses `||`, which turns an empty string into 'NONE' as well as null.
 */
export function toPartyTypeFormValues(type?: PartyType): PartyTypeFormValues {
  return {
    title: type?.title ?? '',
    description: type?.description ?? '',
    icon: type?.icon ?? DEFAULT_ICON,
    coefficient: type?.coefficient ?? 1,
    role: type?.role ?? '',
    roleMetric: type?.roleMetric || 'NONE',
    order: type?.order ?? 0,
    isActive: type?.isActive ?? true,
  }
}

export function toPartyTypeInput({
  description,
  coefficient,
  role,
  roleMetric,
  ...rest
}: PartyTypeFormValues): PartyTypeInput {
  // Blanks differ by field: an empty description is sent as undefined, but an empty role and the
  // 'NONE' metric as null.
  return {
    ...rest,
    description: description || undefined,
    coefficient: Number(coefficient),
    role: role || null,
    roleMetric: roleMetric && roleMetric !== 'NONE' ? roleMetric : null,
  }
}

export function toSetupFormValues(setup?: PartySetup): SetupFormValues {
  return { title: setup?.title ?? '', description: setup?.description ?? '', classes: setup?.classes ?? [] }
}

export function toSetupInput({ title, description, classes }: SetupFormValues): PartySetupInput {
  // The icon has no field of its own but follows the first class, so changing which class comes
  // first changes the icon too.
  return { title, description: description || undefined, icon: classes[0] ?? DEFAULT_ICON, classes }
}
