/*
 * Lists, uploads, reviews, edits and deletes the images of a clan's media library. What clan
 * leadership uploads is approved at once, while other leaders' images start as pending until a
 * reviewer decides or clan leadership sorts them into a section. Each list route hands its own
 * filter to list, which sends the matches through present. Helpers such as ownImage and
 * requireFillRight end the request when the caller lacks the right, so the code after them can
 * assume it.
 */
import {
  CLAN_LEADERSHIP_ROLES,
  ErrorCode,
  isClanLeadershipRole,
  isHttpUrl,
  LEADERSHIP_ROLES,
  MediaImageStatus,
  MediaSectionAccessMode,
  PARTY_LEADERSHIP_ROLES,
} from '@tarnwick/common'
import type { MediaImage, MediaSection } from '@/api/records/media'
import { byId, insert, removeWhere } from '../core/collections'
import { createRoutes, done, found, pathRecord, refuse, requireRole, type Call } from '../core/http'
import { storeUpload } from '../core/uploads'
import { ownPartyId } from '../parties/access'
import { libraryOf, type StoredImage } from './data'

const IMAGE_TYPES = ['image/jpeg', 'image/png', 'image/gif', 'image/webp']

const library = (c: Call) => libraryOf(c.var.clan)
const leadsClan = (c: Call) => isClanLeadershipRole(c.var.user.role)
const isOwn = (c: Call, image: StoredImage) => image.uploadedById === c.var.user.id

function present(c: Call, { id, url, caption, status, sectionId, uploadedById }: StoredImage): MediaImage {
  // An unsorted image has no title, and an uploader whose account was removed has no nickname.
  // Both stay undefined and drop out of the JSON.
  const sectionTitle = byId(library(c).sections, sectionId)?.title
  return { id, url, caption, status, sectionTitle, uploadedByNickname: byId(c.var.clan.users, uploadedById)?.nickname }
}

function list(c: Call, isListed: (image: StoredImage) => boolean) {
  return c.json({
    data: library(c)
      .images.filter(isListed)
      .map((image) => present(c, image)),
  })
}

/** Clan leadership works in the party it names, everybody else in their own. */
function partyScope(c: Call): number | null {
  // The final || turns NaN from a missing partyId, as well as undefined from a caller in no party,
  // into null. On upload, null means the whole clan's share.
  return (leadsClan(c) ? Number(c.req.query('partyId')) : ownPartyId(c)) || null
}

/** A party's leaders review what the other one added to the party's share. */
function mayReview(c: Call, image: StoredImage): boolean {
  // The strict comparison keeps null and undefined apart, so a leader without a party does not get
  // to review the clan-wide images.
  const leadsItsParty = PARTY_LEADERSHIP_ROLES.includes(c.var.user.role) && image.partyId === ownPartyId(c)
  return leadsClan(c) || (leadsItsParty && !isOwn(c, image))
}

/** The image that the path names, if the caller may change it. */
function ownImage(c: Call): StoredImage {
  const image = pathRecord(c, library(c).images)
  // The uploader may change their own image whatever their role is now; anybody else needs a clan
  // leadership role.
  if (!isOwn(c, image)) requireRole(c, CLAN_LEADERSHIP_ROLES)
  return image
}

function requireFillRight(c: Call, section: MediaSection): void {
  // A grant is looked up on the parent when there is one, so a grant for a top-level section also
  // covers the sections under it.
  const isGranted = library(c)
    .grants.get(c.var.user.id)
    ?.includes(section.parentId ?? section.id)
  // A party-scoped section needs no grant; the leadership check in upload is enough there.
  if (!isGranted && section.accessMode === MediaSectionAccessMode.GRANT_BASED) requireRole(c, CLAN_LEADERSHIP_ROLES)
}

async function uploadedAddress(c: Call, { image, url }: Record<string, unknown>): Promise<string> {
  // An uploaded file wins over a link. A link is kept as it is, without a copy being stored.
  if (!(image instanceof File)) return isHttpUrl(url) ? String(url) : refuse(400, ErrorCode.INVALID_IMAGE_LINK)
  if (!IMAGE_TYPES.includes(image.type)) refuse(400, ErrorCode.NOT_VALID_CONTENT_TYPE)
  return storeUpload(c.var.world, image)
}

/**
 * Rights are checked before the body is parsed, so a refused caller leaves no stored file behind.
 * Without a section the image is saved as unsorted, and it gets a party only in a party-scoped
 * section.
 */
async function upload(c: Call, section?: MediaSection) {
  requireRole(c, LEADERSHIP_ROLES)
  if (section) requireFillRight(c, section)
  const parts = await c.req.parseBody()
  const url = await uploadedAddress(c, parts)
  const image = insert(library(c).images, {
    url,
    caption: typeof parts.caption === 'string' ? parts.caption : '',
    status: leadsClan(c) ? MediaImageStatus.APPROVED : MediaImageStatus.PENDING,
    sectionId: section?.id ?? null,
    partyId: section?.accessMode === MediaSectionAccessMode.PARTY_SCOPED ? partyScope(c) : null,
    uploadedById: c.var.user.id,
  })
  return c.json(present(c, image), 201)
}

export const mediaImageRoutes = createRoutes()

// An uploader can use an image while it still waits for review.
mediaImageRoutes.get('/media-library/:sectionId/images', (c) => {
  const section = pathRecord(c, library(c).sections, 'sectionId')
  const scope = partyScope(c)
  // Leadership that names no party sees every share. A member in no party has a null scope too,
  // but gets just the images without a party.
  const inScope = ({ partyId }: StoredImage) =>
    partyId === null || partyId === scope || (scope === null && leadsClan(c))
  // A rejected image is listed for nobody here, its uploader included.
  const isUsable = (image: StoredImage) =>
    image.status === MediaImageStatus.APPROVED || (image.status === MediaImageStatus.PENDING && isOwn(c, image))
  return list(c, (image) => image.sectionId === section.id && inScope(image) && isUsable(image))
})

mediaImageRoutes.get('/media-library/pending', (c) => {
  // A missing sectionId becomes NaN, which equals nothing, so the list is empty.
  const sectionId = Number(c.req.query('sectionId'))
  return list(
    c,
    (image) => image.sectionId === sectionId && image.status === MediaImageStatus.PENDING && mayReview(c, image),
  )
})

mediaImageRoutes.get('/media-library/unsorted', (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  return list(c, (image) => image.sectionId === null)
})

mediaImageRoutes.post('/media-library/images', (c) => upload(c))

mediaImageRoutes.post('/media-library/:sectionId/images', (c) =>
  upload(c, pathRecord(c, library(c).sections, 'sectionId')),
)

mediaImageRoutes.put('/media-library/images/:id/review', async (c) => {
  const image = pathRecord(c, library(c).images)
  if (!mayReview(c, image)) refuse(403, ErrorCode.FORBIDDEN)
  const { approve } = await c.req.json<{ approve: boolean }>()
  // The current status is not consulted, so a later review can overturn an earlier one.
  image.status = approve ? MediaImageStatus.APPROVED : MediaImageStatus.REJECTED
  return c.json(present(c, image))
})

mediaImageRoutes.put('/media-library/images/:id', async (c) => {
  const image = ownImage(c)
  const { caption, sectionId } = await c.req.json<{ caption?: string; sectionId?: number }>()
  if (sectionId !== undefined) {
    // An uploader may edit the caption, but moving an image takes clan leadership. The check comes
    // before any assignment, so a refusal changes nothing.
    requireRole(c, CLAN_LEADERSHIP_ROLES)
    image.sectionId = found(byId(library(c).sections, sectionId)).id
    // Whoever sorts an image has looked at it.
    image.status = MediaImageStatus.APPROVED
  }
  // Only a caption that is left out keeps the old one; an empty string clears it.
  image.caption = caption ?? image.caption
  return c.json(present(c, image))
})

mediaImageRoutes.delete('/media-library/images/:id', (c) => {
  const image = ownImage(c)
  removeWhere(library(c).images, (stored) => stored === image)
  return done(c)
})
