/*
 * Holds the fixed content of the overlay's page as plain lists, with no logic. Entries carry short
 * keys in place of wording, and the components build translation keys from them. List order is
 * display order. The lists are declared as const so that keys and tones keep their literal types,
 * which lets the built translation keys be checked; without it they would widen to string.
 */
import { IconBolt } from '@/components/icons/IconBolt'
import { IconChartBars } from '@/components/icons/IconChartBars'
import { IconEye } from '@/components/icons/IconEye'
import { IconGlobe } from '@/components/icons/IconGlobe'
import { IconHeadphones } from '@/components/icons/IconHeadphones'
import { IconRefresh } from '@/components/icons/IconRefresh'
import { IconShieldBadge } from '@/components/icons/IconShieldBadge'
import { IconSparklesOutline } from '@/components/icons/IconSparklesOutline'
import { IconUsers } from '@/components/icons/IconUsers'
import { IconWindows } from '@/components/icons/IconWindows'
import guide1 from './pictures/guide-1.webp'
import guide2 from './pictures/guide-2.webp'
import guide3 from './pictures/guide-3.webp'
import local from './pictures/overlay-local.webp'
import radio from './pictures/overlay-radio.webp'
import schemes from './pictures/overlay-schemes.webp'
import talk from './pictures/overlay-talk.webp'

/**
 * Each key needs a label under tools.overlay.requirements and a value under
 * tools.overlay.requirementValues.
 */
export const REQUIREMENTS = [
  { key: 'os', icon: <IconWindows /> },
  { key: 'voice', icon: <IconHeadphones /> },
  { key: 'languages', icon: <IconGlobe /> },
  { key: 'need', icon: <IconShieldBadge /> },
] as const

/**
 * Each key needs a title and a text under tools.overlay.features. The tones purple and pink are
 * not shared tones but are resolved by the page itself.
 */
export const FEATURES = [
  { key: 'f1', icon: <IconBolt />, tone: 'accent' },
  { key: 'f2', icon: <IconHeadphones />, tone: 'info' },
  { key: 'f3', icon: <IconChartBars />, tone: 'purple' },
  { key: 'f4', icon: <IconUsers />, tone: 'warning' },
  { key: 'f5', icon: <IconGlobe />, tone: 'pink' },
  { key: 'f6', icon: <IconEye />, tone: 'success' },
  { key: 'f7', icon: <IconSparklesOutline />, tone: 'accent' },
  { key: 'f8', icon: <IconShieldBadge />, tone: 'info' },
  { key: 'f9', icon: <IconRefresh />, tone: 'purple' },
] as const

/**
 * Handed to NumberedSteps in this order, so moving an entry moves the instruction.
 */
export const STEPS = ['s1', 's2', 's3', 's4', 's5', 's6'] as const

/**
 * An undefined combination makes the page show a translated text in the key cap in place of a
 * literal shortcut. These strings are for display and bind no keys.
 */
export const CONTROLS = [
  { key: 'edit', combination: 'Ctrl + Shift + X', tone: 'accent' },
  { key: 'radio', combination: 'Ctrl + Shift + Z', tone: 'purple' },
  { key: 'person', combination: undefined, tone: 'success' },
] as const

/** The companion program's own releases, newest first. */
export const RELEASES = [
  { version: '3.2.0', date: '2026-10-13', key: 'v3_2_0' },
  { version: '3.1.0', date: '2026-10-05', key: 'v3_1_0' },
  { version: '3.0.0', date: '2026-10-01', key: 'v3_0_0' },
] as const

/**
 * Shown in a browsable gallery, so the order here is also the order in which the arrows step,
 * wrapping from the last picture to the first.
 */
export const GUIDE_PICTURES = [
  { src: guide1, caption: 'tools.overlay.guide.g1' },
  { src: guide2, caption: 'tools.overlay.guide.g2' },
  { src: guide3, caption: 'tools.overlay.guide.g3' },
] as const

/**
 * Captions are full message keys, unlike the short keys above, because Gallery translates them as
 * they are.
 */
export const SCREENSHOTS = [
  { src: radio, caption: 'tools.overlay.screenshots.radio' },
  { src: talk, caption: 'tools.overlay.screenshots.talk' },
  { src: local, caption: 'tools.overlay.screenshots.local' },
  { src: schemes, caption: 'tools.overlay.screenshots.schemes' },
] as const
