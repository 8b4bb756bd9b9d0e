import type { CharacterClass } from '@tarnwick/common'
import type {
  BoostCheckAttribute,
  BoostCheckAuditEntry,
  BoostCheckItem,
  BoostCheckOption,
  BoostCheckSchema,
  BoostCheckSection,
  BoostCheckValue,
} from '@/api/records/boostCheck'

export type StoredAttribute = BoostCheckAttribute & { options: BoostCheckOption[] }
export type StoredSection = Omit<BoostCheckSection, 'attributes'> & { attributes: StoredAttribute[] }
export type StoredSchema = BoostCheckSchema & { sections: StoredSection[] }

/** One member's answers by attribute id, to whichever schema the attribute belongs. */
export type Answers = Record<number, BoostCheckValue>

export interface BoostData {
  schemas: StoredSchema[]
  /** By user id. */
  answers: Record<number, Answers>
  /** Oldest first. */
  log: (BoostCheckAuditEntry & { userId: number })[]
  lastIds: { section: number; attribute: number; option: number }
}

// A node's draft may carry an id, as in an imported file; it always gets a fresh one.
type OptionDraft = Omit<BoostCheckOption, 'id'>
export type AttributeDraft = Omit<BoostCheckAttribute, 'id' | 'isActive' | 'options'> & {
  isActive?: boolean
  options?: OptionDraft[] | null
}
export type SectionDraft = Omit<BoostCheckSection, 'id' | 'attributes'> & { attributes?: AttributeDraft[] | null }

export const newOption = (data: BoostData, draft: OptionDraft): BoostCheckOption => ({
  ...draft,
  id: ++data.lastIds.option,
})

export const newAttribute = (data: BoostData, draft: AttributeDraft): StoredAttribute => ({
  ...draft,
  id: ++data.lastIds.attribute,
  isActive: draft.isActive ?? true,
  options: (draft.options ?? []).map((option) => newOption(data, option)),
})

export const newSection = (data: BoostData, draft: SectionDraft): StoredSection => ({
  ...draft,
  id: ++data.lastIds.section,
  attributes: (draft.attributes ?? []).map((attribute) => newAttribute(data, attribute)),
})

export const activeSchema = (data: BoostData, partyId: number | null) =>
  data.schemas.find((schema) => schema.isActive && schema.partyId === partyId)

/** What members are asked: the active attributes. Edits count at once here, published or not. */
export const askedSections = (schema: StoredSchema | undefined): StoredSection[] =>
  (schema?.sections ?? []).map((section) => ({
    ...section,
    attributes: section.attributes.filter(({ isActive }) => isActive),
  }))

export const askedAttributes = (schema: StoredSchema | undefined) =>
  askedSections(schema).flatMap((section) => section.attributes)

export const appliesTo = ({ classes }: BoostCheckItem, characterClass: CharacterClass | undefined) =>
  !classes?.length || classes.some((listed) => listed === characterClass)
