import { Feature } from '@tarnwick/common'
import type { SidebarItem, SidebarSection } from '@/components/Sidebar/types'
import { NAV_IDS, navIdForPath } from './navRoutes'

/** The feature that switches an entry off. Entries not listed are always there. */
const NAV_FEATURES: Partial<Record<string, Feature>> = {
  [NAV_IDS.DROP_SPLITTING]: Feature.DROP_SPLITTING,
  [NAV_IDS.DROP_SPLIT_NEW]: Feature.DROP_SPLITTING,
  [NAV_IDS.PARTY_DROP_SPLITTING]: Feature.DROP_SPLITTING,
  [NAV_IDS.PARTIES_STATISTICS]: Feature.PARTIES_STATISTICS,
  [NAV_IDS.ACTIVITIES]: Feature.ACTIVITIES,
  [NAV_IDS.MY_PARTY_ACTIVITY]: Feature.ACTIVITIES,
  [NAV_IDS.PARTY_SETUP]: Feature.PARTY_SETUP,
  [NAV_IDS.BOOST_CHECK]: Feature.BOOST_CHECK,
  [NAV_IDS.LEADERSHIP]: Feature.LEADERSHIP,
  [NAV_IDS.RECRUITING_GROUP]: Feature.RECRUITING,
  [NAV_IDS.RECRUITING]: Feature.RECRUITING,
  [NAV_IDS.RECRUITING_STATISTICS]: Feature.RECRUITING,
  [NAV_IDS.CLAN_BUDGET]: Feature.CLAN_BUDGET,
  [NAV_IDS.GUIDES]: Feature.GUIDES,
  [NAV_IDS.PARTY_SKILLS]: Feature.SKILLS,
}

export function featureForPath(path: string): Feature | undefined {
  return NAV_FEATURES[navIdForPath(path)]
}

/** Greys out the entries of switched-off features, and every group that has nothing else in it. */
export function applyFeatureGating(
  sections: SidebarSection[],
  disabledFeatures: readonly Feature[],
  hint: string,
): SidebarSection[] {
  if (disabledFeatures.length === 0) return sections

  function gate(item: SidebarItem): SidebarItem {
    const feature = NAV_FEATURES[item.id]
    const children = item.children?.map(gate)
    const isOwnFeatureOff = feature !== undefined && disabledFeatures.includes(feature)
    const areAllChildrenOff = !!children?.length && children.every((child) => child.disabled)
    return { ...item, children, ...((isOwnFeatureOff || areAllChildrenOff) && { disabled: true, disabledHint: hint }) }
  }

  return sections.map((section) => ({ ...section, items: section.items.map(gate) }))
}
