import type { BoostCheckFieldType, CharacterClass, UserRole } from '@tarnwick/common'
import type { LocalizedText } from '@/utils/text'

/** Whose checklist is meant: the clan's, or the party's own. */
export type BoostCheckScope = 'clan' | 'party'

export interface BoostCheckSchema {
  id: number
  name: string
  description?: string | null
  /** Null or absent for a clan-wide schema. */
  partyId?: number | null
  isActive: boolean
  needsPublish: boolean
  /** Who may fill in answers besides the clan's leadership. */
  allowedEditorRoles?: UserRole[] | null
}

interface SchemaNode {
  id: number
  title: LocalizedText
  caption?: LocalizedText | null
}

/** What attributes and options have in common. */
export interface BoostCheckItem extends SchemaNode {
  weight: number
  url?: string | null
  /** Empty or absent means every class. */
  classes?: CharacterClass[] | null
  /** Takes the caption's place for members of that class. */
  info?: Partial<Record<CharacterClass, LocalizedText>> | null
}

export interface BoostCheckSection extends SchemaNode {
  attributes?: BoostCheckAttribute[] | null
}

export interface BoostCheckAttribute extends BoostCheckItem {
  field: BoostCheckFieldType
  isActive: boolean
  options?: BoostCheckOption[] | null
}

export interface BoostCheckOption extends BoostCheckItem {
  min?: number | null
  max?: number | null
}

export interface BoostCheckSchemaInput {
  name: string
  description: string
  allowedEditorRoles: UserRole[]
}

export type BoostCheckSectionInput = Pick<BoostCheckSection, 'title' | 'caption'>
export type BoostCheckAttributeInput = Omit<BoostCheckAttribute, 'id' | 'info' | 'isActive' | 'options'>
export type BoostCheckOptionInput = Omit<BoostCheckOption, 'id' | 'info'>

/** The content of a schema file. */
export interface BoostCheckSchemaExport {
  name: string
  description?: string | null
  sections: BoostCheckSection[]
}

export interface BoostCheckMember {
  id: number
  nickname: string
  login?: string | null
  avatar?: string | null
  class?: CharacterClass | null
  isMain: boolean
  boostPoints?: number | null
  /** Percent, in the clan view. */
  boostScore?: number | null
  /** Percent, in the party view. */
  partyBoostScore?: number | null
}

export interface BoostCheckMemberRow {
  user: BoostCheckMember
  sections: { attributes: { id: number; numericValue: number | null }[] }[]
}

export type BoostCheckColumn = Pick<BoostCheckAttribute, 'id' | 'title' | 'url' | 'weight'>

export interface PartyBoostCheck {
  members: BoostCheckMemberRow[]
  header: { attributes: BoostCheckColumn[] }[]
  boostScore?: number | null
  schema?: Pick<BoostCheckSchema, 'allowedEditorRoles'> | null
}

/** A member's answer to one attribute; its field type decides which member is present. */
export interface BoostCheckValue {
  booleanValue?: boolean | null
  idsList?: number[] | null
  id?: number | null
  rangeValue?: { optionId: number; value?: number }[] | null
}

export interface BoostCheckAnswer {
  attributeId: number
  value: BoostCheckValue
}

export interface UserBoostCheckEntry {
  expected: BoostCheckAttribute
  current?: { value: BoostCheckValue } | null
}

export interface UserBoostCheck {
  sections: { id: number; title: LocalizedText; attributes: UserBoostCheckEntry[] }[]
}

export type LogText = string | LocalizedText | null

export interface BoostCheckChange {
  field: string
  fieldName?: LogText
  fieldIcon?: string | null
  prevFormatted?: LogText
  newFormatted?: LogText
}

export interface BoostCheckAuditEntry {
  id: number
  performedAt: string
  performedByName?: string | null
  performedByClass?: CharacterClass | null
  difference: BoostCheckChange[]
}
