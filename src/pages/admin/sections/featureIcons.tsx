/*
 * Holds the icon of every feature in one table, from which ClanFeatures picks by feature for its
 * rows.
 */
import type { Feature } from '@tarnwick/common'
import type { ReactNode } from 'react'
import { IconAssistant } from '@/components/icons/IconAssistant'
import { IconBookCover } from '@/components/icons/IconBookCover'
import { IconChartBars } from '@/components/icons/IconChartBars'
import { IconCrown } from '@/components/icons/IconCrown'
import { IconGearHammer } from '@/components/icons/IconGearHammer'
import { IconHeadphones } from '@/components/icons/IconHeadphones'
import { IconHuntingHorn } from '@/components/icons/IconHuntingHorn'
import { IconLockedChest } from '@/components/icons/IconLockedChest'
import { IconMightyForce } from '@/components/icons/IconMightyForce'
import { IconScrollQuill } from '@/components/icons/IconScrollQuill'
import { IconSwapBag } from '@/components/icons/IconSwapBag'
import { IconWizardHat } from '@/components/icons/IconWizardHat'

/**
 * The full Record makes the type check fail when a feature has no icon, so a new feature needs an
 * entry here even if it is a service that ClanFeatures filters out. The elements are created once
 * at module load and shared by all renders.
 */
export const FEATURE_ICONS: Record<Feature, ReactNode> = {
  DROP_SPLITTING: <IconSwapBag />,
  PARTIES_STATISTICS: <IconChartBars />,
  ACTIVITIES: <IconScrollQuill />,
  PARTY_SETUP: <IconGearHammer />,
  BOOST_CHECK: <IconMightyForce />,
  LEADERSHIP: <IconCrown />,
  RECRUITING: <IconHuntingHorn />,
  CLAN_BUDGET: <IconLockedChest />,
  GUIDES: <IconBookCover />,
  SKILLS: <IconWizardHat />,
  MUMBLE: <IconHeadphones />,
  AI_ASSISTANT: <IconAssistant />,
}
