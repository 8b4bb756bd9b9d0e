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
  self_mute?: boolean
  self_deaf?: boolean
}

export interface MumbleBotState {
  /** Absent or empty while the bot is not running. */
  status?: string
  /** By session number. */
  users?: Record<string, MumbleUser>
  /** Names by channel id. */
  channels?: Record<string, string>
  /** A channel without an entry is at the top level. */
  chParents?: Record<string, number>
  /** Session numbers. */
  talking?: number[]
}
