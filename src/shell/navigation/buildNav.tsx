/*
 * Turns the menu tables into translated items with icon elements, for the sidebar and for the
 * bottom bar. Both builders pick their table in the same order, admin first, then clan leadership,
 * then everyone else, and pass the entries through `toItems`.
 */
import { isClanLeadershipRole, PARTY_LEADERSHIP_ROLES, type UserRole } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { SidebarItem, SidebarSection } from '@/components/Sidebar/types'
import type { MobileNavItem } from '../frame/types'
import {
  ADMIN_BOTTOM_BAR,
  ADMIN_MENU,
  CLAN_LEADERSHIP_BOTTOM_BAR,
  clanLeadershipMenu,
  PARTY_BOTTOM_BAR,
  partyMenu,
  type NavEntry,
  type NavSection,
} from './navMenus'

/**
 * Calls itself for the children, so groups may be nested. A plain entry keeps `children` undefined
 * rather than getting an empty list.
 */
function toItems(entries: NavEntry[], t: TFunction): SidebarItem[] {
  return entries.map(({ id, labelKey, icon: Icon, children }) => ({
    id,
    label: t(labelKey),
    icon: <Icon />,
    children: children && toItems(children, t),
  }))
}

/**
 * `isAdmin` wins over any role. An undefined role that reaches the last line counts as not leading
 * a party.
 */
function menuFor(role: UserRole | undefined, isAdmin: boolean, hasParty: boolean): NavSection[] {
  if (isAdmin) return ADMIN_MENU
  if (isClanLeadershipRole(role)) return clanLeadershipMenu(hasParty)
  return partyMenu(role !== undefined && PARTY_LEADERSHIP_ROLES.includes(role))
}

export function buildNavSections(
  role: UserRole | undefined,
  isAdmin: boolean,
  t: TFunction,
  hasParty: boolean,
): SidebarSection[] {
  // A section without a title key stays untitled, and `t` is not called for it.
  return menuFor(role, isAdmin, hasParty).map(({ titleKey, entries }) => ({
    title: titleKey && t(titleKey),
    items: toItems(entries, t),
  }))
}

export function buildMobileNav(role: UserRole | undefined, isAdmin: boolean, t: TFunction): MobileNavItem[] {
  if (isAdmin) return toItems(ADMIN_BOTTOM_BAR, t)
  return toItems(isClanLeadershipRole(role) ? CLAN_LEADERSHIP_BOTTOM_BAR : PARTY_BOTTOM_BAR, t)
}
