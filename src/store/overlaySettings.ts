import type { ClanSkillType } from '@tarnwick/common'
import { readEntry, readRecord, withDefaults, writeEntry, writeJson } from './storage'
import { STORAGE_KEYS } from './storageKeys'

/** Font sizes (in pixels) and the weight are numbers kept as texts; opacity is in percent. */
interface OverlayAppearance {
  headerFontSize: string
  bodyFontSize: string
  headerFontWeight: string
  showAvatar: boolean
  opacity: number
}

export type GeneralSkillsWindowConfig = OverlayAppearance
export type PartySkillsRouteConfig = OverlayAppearance

export type KmAvatarSize = 'xxs' | 'xs' | 's' | 'sm'

/** The clan-skills window. The `cl` fields shape the clan leader's matrix of parties and skills. */
export interface KmWindowSettings extends OverlayAppearance {
  generalSkillsSeparateWindow: boolean
  showShortcutHint: boolean
  showDischargeGroup: boolean
  clViewTransposed: boolean
  clPartyAvatarSize: KmAvatarSize
  clSkillAvatarSize: KmAvatarSize
  clTitleFontSize: number
  clTitleBold: boolean
  clDividersAfter?: ClanSkillType[]
  clDividerColor?: string
  clDividerWidth?: number
  clCornerIconUrl?: string
}

/** The party skills panel inside the main window. */
export interface PartySkillsWindowSettings {
  bodyFontSize: string
  showAvatar: boolean
  showText: boolean
  showShortcut: boolean
  opacity: number
}

const DEFAULT_APPEARANCE: OverlayAppearance = {
  headerFontSize: '14',
  bodyFontSize: '12',
  headerFontWeight: '600',
  showAvatar: true,
  opacity: 50,
}

const DEFAULT_PANEL_SETTINGS: PartySkillsWindowSettings = {
  bodyFontSize: DEFAULT_APPEARANCE.bodyFontSize,
  showAvatar: true,
  showText: true,
  showShortcut: true,
  opacity: 100,
}

/** As stored; the window lays it over its own defaults. */
export function getKmWindowSettings(): Partial<KmWindowSettings> | undefined {
  return readRecord(STORAGE_KEYS.KM_WINDOW_CONFIG)
}

export function saveKmWindowSettings(settings: KmWindowSettings): void {
  writeJson(STORAGE_KEYS.KM_WINDOW_CONFIG, settings)
}

export function getGeneralSkillsWindowConfig(): GeneralSkillsWindowConfig {
  return withDefaults(readRecord(STORAGE_KEYS.GENERAL_SKILLS_WINDOW), DEFAULT_APPEARANCE)
}

export function saveGeneralSkillsWindowConfig(config: GeneralSkillsWindowConfig): void {
  writeJson(STORAGE_KEYS.GENERAL_SKILLS_WINDOW, config)
}

export function getPartySkillsRouteConfig(): PartySkillsRouteConfig {
  return withDefaults(readRecord(STORAGE_KEYS.PARTY_SKILLS_ROUTE), DEFAULT_APPEARANCE)
}

export function savePartySkillsRouteConfig(config: PartySkillsRouteConfig): void {
  writeJson(STORAGE_KEYS.PARTY_SKILLS_ROUTE, config)
}

export function getPartySkillsWindowSettings(userId: number): PartySkillsWindowSettings {
  return withDefaults(readEntry(STORAGE_KEYS.PARTY_SKILLS_WINDOW_SETTINGS, userId), DEFAULT_PANEL_SETTINGS)
}

export function savePartySkillsWindowSettings(userId: number, settings: PartySkillsWindowSettings): void {
  writeEntry(STORAGE_KEYS.PARTY_SKILLS_WINDOW_SETTINGS, userId, settings)
}

/** Whether the panel lists every active party skill, or only those assigned to the user. */
export function getShowAllPartySkills(userId: number): boolean {
  return readEntry(STORAGE_KEYS.SHOW_ALL_PARTY_SKILLS, userId) === true
}

export function setShowAllPartySkills(userId: number, showAll: boolean): void {
  writeEntry(STORAGE_KEYS.SHOW_ALL_PARTY_SKILLS, userId, showAll)
}
