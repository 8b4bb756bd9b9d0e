import type { ValueOf } from '@tarnwick/common'
import type { ReactNode } from 'react'
import { IconBug } from '@/components/icons/IconBug'
import { IconSparklesOutline } from '@/components/icons/IconSparklesOutline'
import { IconStar } from '@/components/icons/IconStar'
import { IconWrench } from '@/components/icons/IconWrench'
import { APP_VERSION } from '@/utils/config'
import { toDate } from '@/utils/dates'
import { isLanguageSupported, type Language } from '@/utils/languages'
import releasesJson from './releases.json?raw'

export const ReleaseChangeType = {
  FEATURE: 'feature',
  FIX: 'fix',
  IMPROVEMENT: 'improvement',
  BREAKING: 'breaking',
} as const
export type ReleaseChangeType = ValueOf<typeof ReleaseChangeType>

/** The older releases were written up in English only. */
type ReleaseText = string | Record<Language, string>

export interface ReleaseChange {
  type: ReleaseChangeType
  /** With `items`, the title of a topic. */
  description: ReleaseText
  items?: ReleaseText[]
  /** For the public site; the program shows every change. */
  hideOnLanding?: boolean
}

export interface ReleaseEntry {
  version: string
  /** "yyyy-MM-dd". */
  date: string
  changes: ReleaseChange[]
}

/** Newest first. A release adds its entry at the top of releases.json. */
export const releaseHistory: readonly ReleaseEntry[] = JSON.parse(releasesJson)

export const RELEASE_CHANGE_ICONS: Record<ReleaseChangeType, { icon: ReactNode }> = {
  feature: { icon: <IconSparklesOutline /> },
  fix: { icon: <IconBug /> },
  improvement: { icon: <IconWrench /> },
  breaking: { icon: <IconStar /> },
}

const DATE_LOCALES: Record<Language, string> = { en: 'en-US', uk: 'uk-UA', ru: 'ru-RU' }

const knownLanguage = (language: string) => (isLanguageSupported(language) ? language : 'en')

export function getReleaseText(text: ReleaseText, language: string): string {
  return typeof text === 'string' ? text : text[knownLanguage(language)] || text.en
}

export function formatReleaseDate(date: string, language: string): string {
  const format = { month: 'short', day: 'numeric', year: 'numeric' } as const
  return toDate(date).toLocaleDateString(DATE_LOCALES[knownLanguage(language)], format)
}

const versionParts = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10) || 0)

/** Positive when `a` is the newer one. */
function compareVersions(a: string, b: string): number {
  const left = versionParts(a)
  const right = versionParts(b)
  for (let position = 0; position < Math.max(left.length, right.length); position++) {
    const difference = (left[position] ?? 0) - (right[position] ?? 0)
    if (difference !== 0) return difference
  }
  return 0
}

/** What has shipped after `version`, up to the running program. Nothing for an installation that has seen none. */
export function releasesSince(version: string | undefined): ReleaseEntry[] {
  if (!version) return []
  return releaseHistory.filter(
    (entry) => compareVersions(entry.version, version) > 0 && compareVersions(entry.version, APP_VERSION) <= 0,
  )
}

export function countChanges(releases: readonly ReleaseEntry[]): number {
  return releases.reduce((sum, { changes }) => sum + changes.length, 0)
}
