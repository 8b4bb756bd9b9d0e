/*
 * Describes the payload of each sent channel as a zod schema that checks and normalises in one
 * step: coordinates are rounded, absent lists become empty and payloads that carry nothing become
 * undefined. The small schemas at the top are combined into the table at the end, whose mapped
 * type demands an entry for each sent channel. A plain field that is wrong fails the whole
 * payload, while a lenient one just turns undefined.
 */
import { ClanSkillType } from '@tarnwick/common'
import { z } from 'zod'
import type { SentChannel, SentMessages } from './messages'

// Electron throws on a coordinate that is not a 32-bit integer.
const pixels = z.number().transform(Math.round).pipe(z.int32())
/**
 * The sign is checked after rounding, so -0.4 still passes as zero, while -0.6 becomes -1 and
 * fails.
 */
const length = pixels.pipe(z.int32().nonnegative())
const opacity = z.number().min(0).max(1)
const nothing = z.unknown().transform(() => undefined)

/** For values that come from the page's storage, where one damaged field should not cost the user the others. */
const lenient = <T>(schema: z.ZodType<T>) => schema.optional().catch(undefined)

/**
 * A damaged entry becomes undefined through `lenient` and is then filtered out, so two good
 * entries around a bad one stay in their order. Null or undefined gives an empty list, but a value
 * of another kind, such as a string, still fails.
 */
const listOf = <T>(entry: z.ZodType<T>) =>
  z
    .array(lenient(entry))
    .nullish()
    .transform((entries) => entries?.filter((item) => item !== undefined) ?? [])

const overlayWindowOptions = z
  .object({
    x: lenient(pixels),
    y: lenient(pixels),
    width: lenient(length),
    height: lenient(length),
    opacity: lenient(opacity),
  })
  .nullish()
  .transform((options) => options ?? {})

const accelerator = z.string()
const skillBindings = listOf(z.object({ skillId: z.number(), accelerator }))

export type Payload<C extends SentChannel> = SentMessages[C][0]

/** What the host accepts on each channel. */
export const PAYLOAD_SCHEMAS: { [C in SentChannel]: z.ZodType<Payload<C>> } = {
  'app::notification': z.object({ title: z.string(), body: z.string() }),
  'app::set-window-on-top': z.boolean(),
  'app::set-window-opacity': opacity,
  'app::set-window-size': z.object({ width: lenient(length), height: lenient(length), maximize: lenient(z.boolean()) }),
  'app::set-window-position': z.object({ x: pixels, y: pixels }),
  'app::set-window-frame': z.boolean(),
  'app::minimize-window': nothing,
  'app::maximize-window': nothing,
  'app::close-window': nothing,
  'app::download-file': z.url({ protocol: /^https?$/ }),
  'app::register-overlay-edit-shortcuts': z.object({
    party: lenient(accelerator),
    clan: lenient(accelerator),
    general: lenient(accelerator),
  }),
  'app::set-main-overlay-kind': z
    .enum(['clan', 'party', ''])
    .nullish()
    .transform((kind) => kind || null),
  'app::set-overlay-hotspot-active': z.boolean(),
  'app::open-general-skills-window': overlayWindowOptions,
  'app::close-general-skills-window': nothing,
  'app::open-party-skills-window': overlayWindowOptions,
  'app::close-party-skills-window': nothing,
  'app::register-skill-shortcuts': skillBindings,
  'app::register-clan-skill-shortcuts': listOf(z.object({ type: z.enum(ClanSkillType), accelerator })),
  'app::register-personal-skill-shortcuts': skillBindings,
  'app::set-skill-shortcuts-suspended': z.unknown().transform(Boolean),
  'app::broadcast-skill-usage': nothing,
  'app::report-expired-session': nothing,
}
