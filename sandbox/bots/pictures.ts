/*
 * Supplies the SVG pictures of the Telegram pages: avatars as response bodies, sample banners as
 * addresses.
 */
import { TelegramMessageKind } from '@tarnwick/common'
import { cycle } from '../core/collections'
import { found, type Call } from '../core/http'
import { bannerPicture, drawDemoPicture, iconPicture } from '../core/pictures'

/** Avatars are answered as bytes, since they are only given to the signed-in. */
export const answerAvatar = (c: Call, glyph: string, hue: number) =>
  c.body(found(drawDemoPicture(iconPicture(glyph, hue))), 200, { 'Content-Type': 'image/svg+xml' })

/**
 * The id fixes both glyph and hue: chat 1 gets the crown at 400, which HSL wraps to 40.
 */
export const answerChatAvatar = (c: Call, id: number) =>
  answerAvatar(c, cycle(['castle', 'crown', 'visored-helm', 'moon'], id), 330 + id * 70)

/**
 * Loading this registers the banners; each is drawn when requested.
 */
export const SAMPLE_PICTURES: Record<string, string[]> = {
  [TelegramMessageKind.STATS]: [bannerPicture('podium-winner', 205), bannerPicture('crossed-swords', 350)],
  [TelegramMessageKind.DROP_SPLIT]: [bannerPicture('open-treasure-chest', 40)],
}
