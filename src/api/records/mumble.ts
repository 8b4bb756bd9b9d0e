export interface MumbleBotSetting {
  isActive: boolean
  host: string
  port: number
  password: string
  /** The base64 "certificate" value of a Mumble client's settings file. */
  certificate: string
}

export interface MumbleSettingAnswer {
  /** Absent while the clan has stored nothing. */
  meta?: Partial<MumbleBotSetting> | null
}

export interface MumbleUser {
  name: string
  /** The id of the user's channel. */
  ch: number
  self_mute?: boolean | null
  self_deaf?: boolean | null
}

export interface MumbleBotState {
  /** Absent or empty while the bot is not running. */
  status?: string | null
  /** By session number. */
  users?: Record<string, MumbleUser> | null
  /** Names by channel id. */
  channels?: Record<string, string> | null
  /** A channel without an entry is at the top level. */
  chParents?: Record<string, number> | null
  /** Session numbers. */
  talking?: number[] | null
}
