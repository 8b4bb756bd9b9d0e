/*
 * Ties menu entries and paths to the features that can be switched off. One table, keyed by entry
 * id, serves both: gating looks up the id of each menu entry, and a path is first mapped to such
 * an id. One line in the table therefore covers the entry and its page.
 */
import { Feature } from '@tarnwick/common'
import type { SidebarItem, SidebarSection } from '@/components/Sidebar/types'
import { ROUTES } from '@/utils/routes'
import { NAV_GROUPS, navIdForPath } from './navRoutes'

/** The feature that switches an entry off. Entries not listed are always there. */
const NAV_FEATURES: Partial<Record<string, Feature>> = {
  [ROUTES.DROP_SPLITTING]: Feature.DROP_SPLITTING,
  [ROUTES.DROP_SPLIT_NEW]: Feature.DROP_SPLITTING,
  [ROUTES.PARTY_DROP_SPLITTING]: Feature.DROP_SPLITTING,
  [ROUTES.PARTIES_STATISTICS]: Feature.PARTIES_STATISTICS,
  [ROUTES.ACTIVITIES]: Feature.ACTIVITIES,
  [ROUTES.MY_PARTY_ACTIVITY]: Feature.ACTIVITIES,
  [ROUTES.PARTY_SETUP]: Feature.PARTY_SETUP,
  [ROUTES.BOOST_CHECK]: Feature.BOOST_CHECK,
  [ROUTES.LEADERSHIP]: Feature.LEADERSHIP,
  [NAV_GROUPS.RECRUITING]: Feature.RECRUITING,
  [ROUTES.RECRUITING]: Feature.RECRUITING,
  [ROUTES.RECRUITING_STATISTICS]: Feature.RECRUITING,
  [ROUTES.CLAN_BUDGET]: Feature.CLAN_BUDGET,
  [ROUTES.GUIDES]: Feature.GUIDES,
  [ROUTES.PARTY_SKILLS]: Feature.SKILLS,
}

/**
 * Undefined for an id that the table does not list, which `PageArea` takes as not switched off.
 */
export function featureForPath(path: string): Feature | undefined {
  return NAV_FEATURES[navIdForPath(path)]
}

/** Greys out the entries of switched-off features, and every group that has nothing else in it. */
export function applyFeatureGating(
  sections: SidebarSection[],
  disabledFeatures: readonly Feature[],
  hint: string,
): SidebarSection[] {
  // Handing back the same array spares the copying when there is nothing to gate.
  if (disabledFeatures.length === 0) return sections

  function gate(item: SidebarItem): SidebarItem {
    const feature = NAV_FEATURES[item.id]
    // Children go first, because the state of a group depends on theirs.
    const children = item.children?.map(gate)
    const isOwnFeatureOff = feature !== undefined && disabledFeatures.includes(feature)
    // `every` is true for an empty list, so without the length check a group with no children
    // would be greyed out. One child that stays on is enough to keep a group: "my party" always
    // has its overview, which the table does not list.
    const areAllChildrenOff = !!children?.length && children.every((child) => child.disabled)
    // Works on a copy, as the input is not to be changed. Spreading false adds nothing, so an
    // entry that is not gated keeps its own `disabled`.
    return { ...item, children, ...((isOwnFeatureOff || areAllChildrenOff) && { disabled: true, disabledHint: hint }) }
  }

  return sections.map((section) => ({ ...section, items: section.items.map(gate) }))
}
