import type { ReactNode } from 'react'
import type { FieldProps } from '@/components/Field/Field'

export interface SelectOption<Value extends string = string> {
  value: Value
  label: string
  avatar?: { src?: string | null; text?: string }
  /** A marker on the avatar; the text names it and is the avatar's tooltip. */
  badge?: string
  startIcon?: ReactNode
  endIcon?: ReactNode
  onEndIconClick?: () => void
  endIconLabel?: string
  disabled?: boolean
}

export interface AvatarSettings {
  showAvatar?: boolean
  avatarShape?: 'circle' | 'square'
}

export interface SelectBaseProps<Value extends string = string> extends FieldProps, AvatarSettings {
  options: readonly SelectOption<Value>[]
  placeholder?: string
  searchable?: boolean
  clearable?: boolean
  /** For a select that appears in place of the button just pressed. */
  autoFocus?: boolean
  /** With `multiple`: choosing an option again adds it again instead of removing it. */
  allowDuplicates?: boolean
  /** With `multiple`: further chips become "+N". Zero is no limit. */
  maxVisibleChips?: number
  startIcon?: ReactNode
  renderOption?: (option: SelectOption<Value>, chosen: boolean) => ReactNode
  renderValue?: (option: SelectOption<Value>) => ReactNode
  renderMultipleValue?: (options: SelectOption<Value>[]) => ReactNode
  /** The field lost the focus while its list was closed. */
  onBlur?: () => void
  'aria-label'?: string
  'aria-labelledby'?: string
}

interface SingleChoice<Value extends string> {
  multiple?: false
  value?: Value | '' | null
  onChange?: (value: Value | undefined) => void
}

interface MultipleChoice<Value extends string> {
  multiple: true
  value?: readonly Value[]
  onChange?: (values: Value[]) => void
}

export type SelectFieldProps<Value extends string = string> = SelectBaseProps<Value> &
  (SingleChoice<Value> | MultipleChoice<Value>)
