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
import { NAV_IDS, TOOLS_LIST } from './navRoutes'

export interface NavEntry {
  id: string
  labelKey: MessageKey
  icon: ComponentType
  children?: NavEntry[]
}

export interface NavSection {
  titleKey?: MessageKey
  entries: NavEntry[]
}

function entry(id: string, labelKey: MessageKey, icon: ComponentType, children?: NavEntry[]): NavEntry {
  return { id, labelKey, icon, children }
}

const events = entry(NAV_IDS.EVENTS, 'sidebar.events', IconCrossedAxes)
const myPartyOverview = entry(NAV_IDS.MY_PARTY, 'sidebar.overview', IconCompass)
const partySkills = entry(NAV_IDS.PARTY_SKILLS, 'sidebar.skills', IconWizardHat)
const partyDrop = entry(NAV_IDS.PARTY_DROP_SPLITTING, 'sidebar.drop_splitting', IconSwapBag)
const parties = entry(NAV_IDS.PARTIES, 'sidebar.parties', IconWingCloak)
const partiesStatistics = entry(NAV_IDS.PARTIES_STATISTICS, 'sidebar.parties_statistics', IconChartBars)
const clanActivities = entry(NAV_IDS.ACTIVITIES, 'sidebar.activities', IconScrollQuill)
const ownActivity = entry(NAV_IDS.ACTIVITIES, 'sidebar.activity', IconScrollQuill)
const partySetup = entry(NAV_IDS.PARTY_SETUP, 'sidebar.party_builder', IconGearHammer)
const boostCheck = entry(NAV_IDS.BOOST_CHECK, 'sidebar.boost_check', IconMightyForce)
const leaderboard = entry(NAV_IDS.LEADERSHIP, 'sidebar.leadership', IconChartBars)
const settings = entry(NAV_IDS.SETTINGS, 'sidebar.settings', IconSettingsLine)

const recruiting = entry(NAV_IDS.RECRUITING_GROUP, 'sidebar.recruiting', IconHuntingHorn, [
  entry(NAV_IDS.RECRUITING, 'sidebar.applications', IconQuill),
  entry(NAV_IDS.RECRUITING_STATISTICS, 'sidebar.recruiting_statistics', IconChartBars),
])

const tools = entry(
  NAV_IDS.TOOLS_GROUP,
  'topbar.tools',
  IconWrench,
  TOOLS_LIST.map((tool) => entry(tool.id, tool.nameKey, tool.icon)),
)

const economy: NavSection = {
  titleKey: 'sidebar.economy',
  entries: [
    entry(NAV_IDS.DROP_SPLITTING, 'sidebar.drop_splitting', IconSwapBag),
    entry(NAV_IDS.DROP_SPLIT_NEW, 'sidebar.drop_split_new', IconBalance),
    entry(NAV_IDS.CLAN_BUDGET, 'sidebar.budget', IconLockedChest),
  ],
}

const resources: NavSection = {
  titleKey: 'sidebar.resources',
  entries: [
    entry(NAV_IDS.GUIDES, 'sidebar.guides', IconBookCover),
    entry(NAV_IDS.LOCATIONS, 'sidebar.locations', IconMap),
  ],
}

export function clanLeadershipMenu(hasParty: boolean): NavSection[] {
  const myParty = entry(NAV_IDS.MY_PARTY_GROUP, 'sidebar.my_party', IconWingCloak, [
    myPartyOverview,
    partySkills,
    entry(NAV_IDS.MY_PARTY_ACTIVITY, 'sidebar.activity', IconScrollQuill),
    partyDrop,
  ])
  const management = entry(NAV_IDS.PARTIES_MANAGEMENT, 'sidebar.parties_management', IconArmyTent, [
    parties,
    partiesStatistics,
    clanActivities,
    partySetup,
    boostCheck,
    leaderboard,
  ])
  const members = entry(NAV_IDS.MEMBERS, 'sidebar.members', IconSwordwoman)
  const status = entry(NAV_IDS.SYSTEM_STATUS, 'sidebar.status', IconHeartShield)

  return [
    { entries: [events, ...(hasParty ? [myParty] : []), management, members, recruiting] },
    economy,
    resources,
    { titleKey: 'sidebar.system', entries: [settings, status, tools] },
  ]
}

export function partyMenu(leadsParty: boolean): NavSection[] {
  const myParty = entry(NAV_IDS.MY_PARTY_GROUP, 'sidebar.my_party', IconWingCloak, [
    myPartyOverview,
    partySkills,
    ownActivity,
    partyDrop,
    boostCheck,
  ])
  const allParties = entry(NAV_IDS.PARTIES_MANAGEMENT, 'sidebar.all_parties', IconArmyTent, [
    entry(NAV_IDS.PARTIES, 'sidebar.overview', IconCompass),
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

export const ADMIN_BOTTOM_BAR = [
  entry(NAV_IDS.ADMIN_TENANTS, 'sidebar.tenants', IconSettingsLine),
  entry(NAV_IDS.ADMIN_FEEDBACK, 'sidebar.feedback', IconChatFeedback),
  entry(NAV_IDS.ADMIN_ITEM_ICONS, 'sidebar.item_icons', IconImage),
]

export const ADMIN_MENU: NavSection[] = [
  {
    titleKey: 'sidebar.admin',
    entries: [...ADMIN_BOTTOM_BAR, entry(NAV_IDS.ADMIN_OVERLAY, 'tools.overlay.name', IconVandrel)],
  },
]

const boostShort = entry(NAV_IDS.BOOST_CHECK, 'sidebar.boost_short', IconMightyForce)

export const CLAN_LEADERSHIP_BOTTOM_BAR = [
  events,
  parties,
  clanActivities,
  entry(NAV_IDS.DROP_SPLITTING, 'sidebar.drop_short', IconSwapBag),
  boostShort,
]

export const PARTY_BOTTOM_BAR = [
  events,
  entry(NAV_IDS.MY_PARTY, 'sidebar.my_party', IconWingCloak),
  ownActivity,
  entry(NAV_IDS.PARTY_DROP_SPLITTING, 'sidebar.drop_short', IconSwapBag),
  boostShort,
]
