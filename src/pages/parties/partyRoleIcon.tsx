/*
 * Gives each party role key an icon and a status colour. Both tables are a `Record` over the full
 * key type, so a metric added to the shared type fails to compile until it has an entry in each.
 */
import type { PartyRoleMetric } from '@tarnwick/common'
import type { ReactElement } from 'react'
import { IconBan } from '@/components/icons/IconBan'
import { IconCrossedAxes } from '@/components/icons/IconCrossedAxes'
import { IconHeartShield } from '@/components/icons/IconHeartShield'
import { IconSkullAndCrossbones } from '@/components/icons/IconSkullAndCrossbones'
import { IconSwords } from '@/components/icons/IconSwords'
import type { StatusColor } from '@/components/Status/Status'

/** "NONE" stands for a party type without a metric. */
export type PartyRoleKey = PartyRoleMetric | 'NONE'

/**
 * These are finished elements and not components, so a prop such as the cropped `viewBox` has to
 * be set here.
 */
export const PARTY_ROLE_ICONS: Record<PartyRoleKey, ReactElement> = {
  // Cropped, or the swords would look smaller than their neighbours.
  PVP_DAMAGE: <IconSwords viewBox="10 10 52 52" />,
  PVE_DAMAGE: <IconSkullAndCrossbones />,
  PVP_PVE_DAMAGE: <IconCrossedAxes />,
  SUPPORT: <IconHeartShield />,
  NONE: <IconBan />,
}

/**
 * The values are names from the `Status` component's colour type, not CSS colours.
 */
export const PARTY_ROLE_COLORS: Record<PartyRoleKey, StatusColor> = {
  PVP_DAMAGE: 'accent',
  PVE_DAMAGE: 'warning',
  PVP_PVE_DAMAGE: 'success',
  SUPPORT: 'info',
  NONE: 'default',
}
