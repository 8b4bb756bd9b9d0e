/*
 * Serves a clan's guides with their covers, ratings, saves, views, comments and pending assistant
 * edits. Handlers for one guide start from pathGuide, which looks only among the guides the user
 * may see, and those that alter the guide itself go on to ownGuide for the right to change it. The
 * lookups yield the stored objects, so handlers change them in place. Reacting to a guide needs
 * only sight of it, not ownership.
 */
import { randomUUID } from 'node:crypto'
import { ErrorCode } from '@tarnwick/common'
import type { GuideDetailsRequest, GuideDocument } from '@/api/records/guide'
import { insert, removeWhere } from '../core/collections'
import { createRoutes, done, paged, pathRecord, refuse, type Call } from '../core/http'
import { demoPicture, glyph } from '../core/pictures'
import { isoNow } from '../core/time'
import { guidesOf, newGuide, type StoredGuide } from './data'
import { mayChange, presentComment, presentGuide, visibleGuides } from './present'

export const guideRoutes = createRoutes()

/**
 * A draft the user may not see is treated just like an id that does not exist.
 */
const pathGuide = (c: Call) => pathRecord(c, visibleGuides(c))

function ownGuide(c: Call) {
  const guide = pathGuide(c)
  return mayChange(c, guide.creatorId) ? guide : refuse(403, ErrorCode.FORBIDDEN)
}

function answerList(c: Call, guides: StoredGuide[]) {
  // ISO timestamps sort by time as plain text. Sorting has to come before paging, or each page
  // would be ordered only within itself.
  const newestFirst = guides.toSorted((a, b) => b.createdAt.localeCompare(a.createdAt))
  return c.json(
    paged(
      c,
      newestFirst.map((guide) => presentGuide(c, guide)),
    ),
  )
}

guideRoutes.get('/guides', (c) => answerList(c, visibleGuides(c)))

guideRoutes.get('/guides/saved', (c) =>
  answerList(
    c,
    visibleGuides(c).filter(({ savedBy }) => savedBy.has(c.var.user.id)),
  ),
)

guideRoutes.get('/guides/:id', (c) => c.json(presentGuide(c, pathGuide(c))))

guideRoutes.post('/guides', async (c) => {
  const guide = insert(guidesOf(c.var.clan), newGuide(await c.req.json<GuideDetailsRequest>(), c.var.user.id))
  return c.json(presentGuide(c, guide), 201)
})

guideRoutes.put('/guides/:id', async (c) => {
  // ownGuide is evaluated before the body is read, and fields absent from the body keep their
  // values.
  const guide = Object.assign(ownGuide(c), await c.req.json<Partial<GuideDetailsRequest>>())
  return c.json(presentGuide(c, guide))
})

guideRoutes.put('/guides/:id/content', async (c) => {
  const { content } = await c.req.json<{ content: GuideDocument }>()
  // Saving content by hand also settles a pending assistant edit, so an undo cannot later
  // overwrite the newly written text.
  return c.json(presentGuide(c, Object.assign(ownGuide(c), { content, assistantEdit: null })))
})

guideRoutes.delete('/guides/:id', (c) => {
  const { id } = ownGuide(c)
  removeWhere(guidesOf(c.var.clan), (guide) => guide.id === id)
  return done(c)
})

/**
 * Replaces the characters that could break the SVG with numeric references, `<` becoming `&#60;`.
 * It is meant for text between tags; quotes are not replaced, so it does not suit attribute
 * values.
 */
const escapeXml = (text: string) => text.replace(/[<>&]/g, (character) => `&#${character.charCodeAt(0)};`)

guideRoutes.post('/guides/cover', async (c) => {
  const { title, subtitle = '' } = await c.req.json<{ title: string; subtitle?: string }>()
  // The same title length gives the same hue: 10 characters make 370 % 360 = 10.
  const hue = (title.length * 37) % 360
  // Shrinks long text to fit the width. A title stays at size 72 up to 25 characters, and one of
  // 40 gets 1800 / 40 = 45. An empty subtitle divides by zero, which yields Infinity, so the
  // minimum falls back to `largest`.
  const line = (text: string, y: number, largest: number) =>
    `<text x="600" y="${y}" font-size="${Math.min(largest, 1800 / text.length)}">${escapeXml(text)}</text>`
  const drawing =
    `<rect width="1200" height="480" fill="hsl(${hue} 45% 14%)"/>` +
    glyph('scroll-unfurled', 400, 40, 400, `hsl(${hue} 45% 22%)`) +
    `<g fill="#fff" text-anchor="middle">${line(title, 240, 72)}${line(subtitle, 310, 32)}</g>`
  // The random part gives each cover its own name, even for a repeated title.
  return c.json({ url: demoPicture(`cover-${randomUUID()}`, 1200, 480, () => drawing) })
})

const decideAssistantEdit = (decision: 'undo' | 'keep') => (c: Call) => {
  const guide = ownGuide(c)
  // With nothing pending, both decisions are refused, so a second undo or keep fails.
  const edit = guide.assistantEdit ?? refuse(400, ErrorCode.GUIDE_NO_ASSISTANT_EDIT)
  if (decision === 'undo') guide.content = edit.contentBefore
  // Either decision closes the edit; keeping needs no more than this, as the changed content is
  // already in place.
  guide.assistantEdit = null
  return done(c)
}
guideRoutes.post('/guides/:id/assistant-edit/undo', decideAssistantEdit('undo'))
guideRoutes.post('/guides/:id/assistant-edit/keep', decideAssistantEdit('keep'))

guideRoutes.on(['POST', 'DELETE'], '/guides/:id/save', (c) => {
  // Saving twice or removing an absent save changes nothing, as `savedBy` is a set.
  pathGuide(c).savedBy[c.req.method === 'POST' ? 'add' : 'delete'](c.var.user.id)
  return done(c)
})

guideRoutes.post('/guides/:id/rate', async (c) => {
  const { rating } = await c.req.json<{ rating: number }>()
  // Rating again replaces the user's earlier stars and leaves the count as it was.
  pathGuide(c).ratings.set(c.var.user.id, rating)
  return done(c)
})

guideRoutes.post('/guides/:id/view', (c) => {
  pathGuide(c).views += 1
  return done(c)
})

guideRoutes.get('/guides/:id/comments', (c) => {
  // Comments are stored oldest first, so reversing a copy is enough to put the newest on top.
  const newestFirst = pathGuide(c).comments.toReversed()
  return c.json(
    paged(
      c,
      newestFirst.map((comment) => presentComment(c, comment)),
    ),
  )
})

guideRoutes.post('/guides/:id/comments', async (c) => {
  const { text } = await c.req.json<{ text: string }>()
  const comment = insert(pathGuide(c).comments, {
    userId: c.var.user.id,
    text,
    likedBy: new Set(),
    createdAt: isoNow(),
  })
  return c.json(presentComment(c, comment), 201)
})

guideRoutes.post('/guides/:id/comments/:commentId/like', (c) => {
  const { likedBy } = pathRecord(c, pathGuide(c).comments, 'commentId')
  // Works as a toggle: delete returns true if the like was there and has now been withdrawn, and
  // false if it has to be added.
  if (!likedBy.delete(c.var.user.id)) likedBy.add(c.var.user.id)
  return done(c)
})

guideRoutes.delete('/guides/:id/comments/:commentId', (c) => {
  const { comments } = pathGuide(c)
  const { id, userId } = pathRecord(c, comments, 'commentId')
  // The comment's author counts here, not the guide's: somebody who wrote the guide but is no clan
  // leader cannot remove other people's comments.
  if (!mayChange(c, userId)) refuse(403, ErrorCode.FORBIDDEN)
  removeWhere(comments, (comment) => comment.id === id)
  return done(c)
})
