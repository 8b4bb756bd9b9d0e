/*
 * Shows an item grade as an outlined status in the colour assigned to it.
 */
import type { ItemGrade } from '@tarnwick/common'
import { Status, type StatusColor } from '@/components/Status/Status'

/**
 * The `Record` type makes a grade without a colour a compile error. S, S80 and S84 share one
 * colour, so only the text separates them.
 */
const GRADE_COLORS: Record<ItemGrade, StatusColor> = {
  NG: 'default',
  D: 'success',
  C: 'info',
  B: 'accent',
  A: 'warning',
  S: 'danger',
  S80: 'danger',
  S84: 'danger',
}

export function GradeBadge({ grade }: { grade: ItemGrade }) {
  return (
    <Status variant="outline" color={GRADE_COLORS[grade]} live={false}>
      {grade}
    </Status>
  )
}
