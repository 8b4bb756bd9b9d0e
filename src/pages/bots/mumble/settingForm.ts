/*
 * Fills missing or null fields of the stored setting with defaults, while a stored false or empty
 * string stays as it is.
 */
import type { MumbleBotSetting, MumbleSettingAnswer } from '@/api/records/mumble'

export const DEFAULT_PORT = 64738

export const toSettingForm = (stored: MumbleSettingAnswer['meta']): MumbleBotSetting => ({
  isActive: stored?.isActive ?? false,
  host: stored?.host ?? '',
  port: stored?.port ?? DEFAULT_PORT,
  password: stored?.password ?? '',
  certificate: stored?.certificate ?? '',
})
