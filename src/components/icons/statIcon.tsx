/*
 * Looks up the component for a statistic's key and renders it without props; an unknown or absent
 * key gives undefined.
 */
import type { ComponentType, ReactElement } from 'react'
import { IconAxeSword } from './IconAxeSword'
import { IconChartUp } from './IconChartUp'
import { IconSkullAndCrossbones } from './IconSkullAndCrossbones'
import { IconSmallFire } from './IconSmallFire'
import { IconSpartanHelmet } from './IconSpartanHelmet'
import { IconUsers } from './IconUsers'

/**
 * Keys match exactly, case included: 'kills' is found and 'Kills' is not. 'kd' and 'score' share
 * one icon.
 */
const ICONS = new Map<unknown, ComponentType>([
  ['people', IconUsers],
  ['kills', IconAxeSword],
  ['deaths', IconSkullAndCrossbones],
  ['damage', IconSmallFire],
  ['kd', IconSpartanHelmet],
  ['score', IconSpartanHelmet],
  ['activities', IconChartUp],
])

/** The icon of a statistic, or nothing for a key that has none. */
export function statIcon(stat?: string | null): ReactElement | undefined {
  const Icon = ICONS.get(stat)
  return Icon && <Icon />
}
