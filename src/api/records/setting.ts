import type { SettingType } from '@tarnwick/common'

export interface EventTypeSchedule {
  /** 1 is Monday, 7 is Sunday. */
  day?: number
  time?: string
}

export interface ClanDataMeta {
  clanName?: string
  clanLogo?: string | null
  goldName?: string | null
  goldIcon?: string | null
}

export interface KnownMeta {
  /** Keyed by the event type's id. */
  EVENTS_CREATE_SCHEDULE: { schedule?: Record<string, EventTypeSchedule> }
  CLAN_DATA: ClanDataMeta
  TG_RECRUITMENT_BOT: { botUsername?: string | null; isActive?: boolean }
}

/** The server may keep more keys than we know of, and a write must send them back. */
export type SettingMeta<Type extends SettingType> = (Type extends keyof KnownMeta ? KnownMeta[Type] : unknown) &
  Record<string, unknown>

export interface ClanSetting<Type extends SettingType = SettingType> {
  id: number
  type: Type
  meta: SettingMeta<Type>
}

export function findSetting<Type extends SettingType>(
  settings: ClanSetting[] | undefined,
  type: Type,
): ClanSetting<Type> | undefined {
  return settings?.find((setting): setting is ClanSetting & ClanSetting<Type> => setting.type === type)
}
