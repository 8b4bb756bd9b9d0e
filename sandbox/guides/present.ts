/*
 * Decides who may see or change a guide and turns stored guides and comments into what the current
 * user receives. visibleGuides is the base for the routes' lookups, so a hidden draft cannot be
 * reached by its id either. The same mayChange rule serves guides and comments: the author or a
 * clan leader.
 */
import { isClanLeadershipRole } from '@tarnwick/common'
import type { Comment, Guide, GuideAuthor } from '@/api/records/guide'
import { byId, sumBy } from '../core/collections'
import type { Call } from '../core/http'
import { guidesOf, type StoredComment, type StoredGuide } from './data'

export const mayChange = ({ var: { user } }: Call, authorId: number) =>
  user.id === authorId || isClanLeadershipRole(user.role)

/** A draft is seen only by those who may edit it. */
export const visibleGuides = (c: Call) =>
  guidesOf(c.var.clan).filter((guide) => guide.isPublished || mayChange(c, guide.creatorId))

function presentAuthor(c: Call, id: number): GuideAuthor | null {
  const user = byId(c.var.clan.users, id)
  // Null when the id matches no user of the clan, as with the demo bystanders if they are not
  // seeded; the guide or comment is still shown.
  return user ? { id, login: user.login, nickname: user.nickname, avatar: user.avatar, class: user.class } : null
}

export function presentGuide(c: Call, guide: StoredGuide): Guide {
  // Takes out what must not be sent as stored: comments have their own route, and maps and sets
  // would turn into empty objects in JSON. The rating below adds up stars / count, so 5, 4, 5, 4
  // gives 1.25 + 1 + 1.25 + 1 = 4.5. With no ratings there is nothing to divide.
  const { creatorId, ratings, savedBy, comments, assistantEdit, ...fields } = guide
  return {
    ...fields,
    creator: presentAuthor(c, creatorId),
    rating: sumBy([...ratings.values()], (stars) => stars / ratings.size),
    ratingCount: ratings.size,
    currentUserRating: ratings.get(c.var.user.id) ?? null,
    isSavedByCurrentUser: savedBy.has(c.var.user.id),
    assistantEdit: assistantEdit && { editedAt: assistantEdit.editedAt },
  }
}

export function presentComment(c: Call, { likedBy, ...fields }: StoredComment): Comment {
  const user = presentAuthor(c, fields.userId)
  return { ...fields, user, likes: likedBy.size, isLikedByCurrentUser: likedBy.has(c.var.user.id) }
}
