/*
 * Holds the menus as plain data: ids, message keys and icon components, not yet translated or
 * drawn. Entries that several menus need are built once and shared by reference, so none may be
 * changed in place. Menus that depend on the user are functions that assemble these pieces on each
 * call, the others are constants. The order in an array is the order on screen.
 */
import type { ComponentType } from 'react'
import { IconArmyTent } from '@/components/icons/IconArmyTent'
import { IconBalance } from '@/components/icons/IconBalance'
import { IconBookCover } from '@/components/icons/IconBookCover'
import { IconChartBars } from '@/components/icons/IconChartBars'
import { IconChatFeedback } from '@/components/icons/IconChatFeedback'
import { IconCompass } from '@/components/icons/IconCompass'
import { IconCrossedAxes } from '@/components/icons/IconCrossedAxes'
import { IconGearHammer } from '@/components/icons/IconGearHammer'
import { IconHeartShield } from '@/components/icons/IconHeartShield'
import { IconHuntingHorn } from '@/components/icons/IconHuntingHorn'
import { IconImage } from '@/components/icons/IconImage'
import { IconLockedChest } from '@/components/icons/IconLockedChest'
import { IconMap } from '@/components/icons/IconMap'
import { IconMightyForce } from '@/components/icons/IconMightyForce'
import { IconQuill } from '@/components/icons/IconQuill'
import { IconScrollQuill } from '@/components/icons/IconScrollQuill'
import { IconSettingsLine } from '@/components/icons/IconSettingsLine'
import { IconSwapBag } from '@/components/icons/IconSwapBag'
import { IconSwordwoman } from '@/components/icons/IconSwordwoman'
import { IconVandrel } from '@/components/icons/IconVandrel'
import { IconWingCloak } from '@/components/icons/IconWingCloak'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { IconWrench } from '@/components/icons/IconWrench'
import type { MessageKey } from '@/locales/keys'
import { ROUTES } from '@/utils/routes'
import { NAV_GROUPS } from './navRoutes'

export interface NavEntry {
  /**
   * A route or, for a group, one of `NAV_GROUPS`. It has to be unique within a menu, because the
   * active entry is found by it and feature gating looks it up. Different menus may use the same
   * id under different labels.
   */
  id: string
  /**
   * A key, not a text: many entries are built once, when the module loads, and a text would stay
   * in that one language.
   */
  labelKey: MessageKey
  /**
   * The component itself; `toItems` makes an element of it, without props.
   */
  icon: ComponentType
  children?: NavEntry[]
}

export interface NavSection {
  /**
   * Left out for the first section of the clan and party menus, which then has no heading.
   */
  titleKey?: MessageKey
  entries: NavEntry[]
}

function entry(id: string, labelKey: MessageKey, icon: ComponentType, children?: NavEntry[]): NavEntry {
  return { id, labelKey, icon, children }
}

const events = entry(ROUTES.EVENTS, 'sidebar.events', IconCrossedAxes)
const myPartyOverview = entry(ROUTES.MY_PARTY, 'sidebar.overview', IconCompass)
const partySkills = entry(ROUTES.PARTY_SKILLS, 'sidebar.skills', IconWizardHat)
const partyDrop = entry(ROUTES.PARTY_DROP_SPLITTING, 'sidebar.drop_splitting', IconSwapBag)
const parties = entry(ROUTES.PARTIES, 'sidebar.parties', IconWingCloak)
const partiesStatistics = entry(ROUTES.PARTIES_STATISTICS, 'sidebar.parties_statistics', IconChartBars)
const clanActivities = entry(ROUTES.ACTIVITIES, 'sidebar.activities', IconScrollQuill)
/**
 * Has the same id as `clanActivities` under another label. Each menu and each bottom bar takes
 * only one of the two, so the id stays unique there.
 */
const ownActivity = entry(ROUTES.ACTIVITIES, 'sidebar.activity', IconScrollQuill)
const partySetup = entry(ROUTES.PARTY_SETUP, 'sidebar.party_builder', IconGearHammer)
const boostCheck = entry(ROUTES.BOOST_CHECK, 'sidebar.boost_check', IconMightyForce)
const leaderboard = entry(ROUTES.LEADERSHIP, 'sidebar.leadership', IconChartBars)
const settings = entry(ROUTES.SETTINGS, 'sidebar.settings', IconSettingsLine)

/**
 * Clan leadership always gets this group, other users only if they lead a party. The group's own
 * id is tied to the feature too, not just its children's.
 */
const recruiting = entry(NAV_GROUPS.RECRUITING, 'sidebar.recruiting', IconHuntingHorn, [
  entry(ROUTES.RECRUITING, 'sidebar.applications', IconQuill),
  entry(ROUTES.RECRUITING_STATISTICS, 'sidebar.recruiting_statistics', IconChartBars),
])

/**
 * Neither the group nor its entry is tied to a feature, so gating leaves both enabled.
 */
const tools = entry(NAV_GROUPS.TOOLS, 'topbar.tools', IconWrench, [
  entry(ROUTES.VANDREL, 'tools.overlay.name', IconVandrel),
])

const economy: NavSection = {
  titleKey: 'sidebar.economy',
  entries: [
    entry(ROUTES.DROP_SPLITTING, 'sidebar.drop_splitting', IconSwapBag),
    entry(ROUTES.DROP_SPLIT_NEW, 'sidebar.drop_split_new', IconBalance),
    entry(ROUTES.CLAN_BUDGET, 'sidebar.budget', IconLockedChest),
  ],
}

const resources: NavSection = {
  titleKey: 'sidebar.resources',
  entries: [
    entry(ROUTES.GUIDES, 'sidebar.guides', IconBookCover),
    entry(ROUTES.LOCATIONS, 'sidebar.locations', IconMap),
  ],
}

/**
 * `hasParty` decides only about the "my party" group: with it the first section has five entries,
 * without it four.
 */
export function clanLeadershipMenu(hasParty: boolean): NavSection[] {
  // The activity entry has an id of its own here, because `ROUTES.ACTIVITIES` already stands in
  // the management group of the same menu.
  const myParty = entry(NAV_GROUPS.MY_PARTY, 'sidebar.my_party', IconWingCloak, [
    myPartyOverview,
    partySkills,
    entry(ROUTES.MY_PARTY_ACTIVITY, 'sidebar.activity', IconScrollQuill),
    partyDrop,
  ])
  const management = entry(NAV_GROUPS.PARTIES_MANAGEMENT, 'sidebar.parties_management', IconArmyTent, [
    parties,
    partiesStatistics,
    clanActivities,
    partySetup,
    boostCheck,
    leaderboard,
  ])
  const members = entry(ROUTES.MEMBERS, 'sidebar.members', IconSwordwoman)
  const status = entry(ROUTES.SYSTEM_STATUS, 'sidebar.status', IconHeartShield)

  return [
    { entries: [events, ...(hasParty ? [myParty] : []), management, members, recruiting] },
    economy,
    resources,
    { titleKey: 'sidebar.system', entries: [settings, status, tools] },
  ]
}

/**
 * The "my party" group is there even for a user without a party. `leadsParty` adds recruiting as
 * the fourth entry of the first section.
 */
export function partyMenu(leadsParty: boolean): NavSection[] {
  const myParty = entry(NAV_GROUPS.MY_PARTY, 'sidebar.my_party', IconWingCloak, [
    myPartyOverview,
    partySkills,
    ownActivity,
    partyDrop,
    boostCheck,
  ])
  // Shares its group id with the leadership's management group, which is never in the same menu.
  // The route of `parties` gets a new entry here, to be labelled as the overview.
  const allParties = entry(NAV_GROUPS.PARTIES_MANAGEMENT, 'sidebar.all_parties', IconArmyTent, [
    entry(ROUTES.PARTIES, 'sidebar.overview', IconCompass),
    partiesStatistics,
    partySetup,
    leaderboard,
  ])

  return [
    { entries: [events, myParty, allParties, ...(leadsParty ? [recruiting] : [])] },
    economy,
    resources,
    { titleKey: 'sidebar.system', entries: [settings, tools] },
  ]
}

/**
 * `ADMIN_MENU` spreads this list, so an entry added here shows up in the sidebar as well as in the
 * bottom bar.
 */
export const ADMIN_BOTTOM_BAR = [
  entry(ROUTES.ADMIN_TENANTS, 'sidebar.tenants', IconSettingsLine),
  entry(ROUTES.ADMIN_FEEDBACK, 'sidebar.feedback', IconChatFeedback),
  entry(ROUTES.ADMIN_ITEM_ICONS, 'sidebar.item_icons', IconImage),
]

/**
 * The overlay entry is added only here and so does not appear in the bottom bar.
 */
export const ADMIN_MENU: NavSection[] = [
  {
    titleKey: 'sidebar.admin',
    entries: [...ADMIN_BOTTOM_BAR, entry(ROUTES.ADMIN_OVERLAY, 'tools.overlay.name', IconVandrel)],
  },
]

/**
 * The same id as `boostCheck` with a shorter label, so the active id marks it in the sidebar and
 * in the bottom bar.
 */
const boostShort = entry(ROUTES.BOOST_CHECK, 'sidebar.boost_short', IconMightyForce)

/**
 * A flat list, since a bottom bar item carries no children. Each id also occurs in the
 * leadership's sidebar menu, which lets one active id mark both bars.
 */
export const CLAN_LEADERSHIP_BOTTOM_BAR = [
  events,
  parties,
  clanActivities,
  entry(ROUTES.DROP_SPLITTING, 'sidebar.drop_short', IconSwapBag),
  boostShort,
]

/**
 * "My party" is the page here, not the group: its id is that of the overview entry in the sidebar.
 * The drop entry likewise uses the party's route, where the leadership's bar uses the clan's.
 */
export const PARTY_BOTTOM_BAR = [
  events,
  entry(ROUTES.MY_PARTY, 'sidebar.my_party', IconWingCloak),
  ownActivity,
  entry(ROUTES.PARTY_DROP_SPLITTING, 'sidebar.drop_short', IconSwapBag),
  boostShort,
]
