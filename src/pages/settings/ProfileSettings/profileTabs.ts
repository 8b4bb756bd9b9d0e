/*
 * Maps the profile page's tabs and section anchors to URLs and back, so links and the page agree
 * on which tab holds a section.
 */
import { ROUTES } from '@/utils/routes'

export const PROFILE_TABS = ['profile', 'security', 'connections'] as const
export type ProfileTab = (typeof PROFILE_TABS)[number]

const ANCHOR_TABS = {
  password: 'security',
  'two-factor': 'security',
  telegram: 'connections',
  overlay: 'connections',
} as const
export type ProfileAnchor = keyof typeof ANCHOR_TABS

/** The hash decides only when the query names no tab at all. */
export function activeTab({ search, hash }: { search: string; hash: string }): ProfileTab {
  // `#telegram` alone opens connections, but `?tab=other#telegram` opens the profile, because an
  // unknown name still outranks the hash.
  const named =
    new URLSearchParams(search).get('tab') ?? Object.entries(ANCHOR_TABS).find(([id]) => hash === `#${id}`)?.[1]
  return PROFILE_TABS.find((tab) => tab === named) ?? 'profile'
}

/**
 * The default tab gets no query.
 */
export const tabRoute = (tab: ProfileTab) => `${ROUTES.PROFILE_SETTINGS}${tab === 'profile' ? '' : `?tab=${tab}`}`

export const anchorRoute = (anchor: ProfileAnchor) => `${tabRoute(ANCHOR_TABS[anchor])}#${anchor}`
