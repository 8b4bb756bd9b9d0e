/*
 * Picks the icon for a sort direction, with a neutral one for null, and hides it from screen
 * readers.
 */
import { IconSortable } from '@/components/icons/IconSortable'
import { IconSortDown } from '@/components/icons/IconSortDown'
import { IconSortUp } from '@/components/icons/IconSortUp'
import { IconWrapper } from '@/components/icons/IconWrapper'
import type { SortDirection } from './types'

/**
 * Created once and shared by all uses.
 */
const ICONS = { asc: <IconSortUp />, desc: <IconSortDown />, none: <IconSortable /> }

export function SortIcon({ direction }: { direction: SortDirection }) {
  return <IconWrapper icon={ICONS[direction ?? 'none']} aria-hidden />
}
