/*
 * Binds the guide requests to their verbs, paths and types, from editing to ratings, saved guides
 * and comments. The functions keep no state and touch no query cache, so after a write the caller
 * has to refresh what it shows.
 */
import { jsonEndpoint } from './endpoint'
import type { PagedList, PageQuery } from './paging'
import type { Comment, Guide, GuideDetailsRequest, GuideDocument } from './records/guide'

/**
 * Placeholders are filled by name from `params`, which the types do not enforce: `deleteComment`
 * needs both `id` and `commentId`. Callers must allow for null from `getOne` and for either a bare
 * array or a page from `getSaved`.
 */
export const guidesApi = {
  getAll: jsonEndpoint<PagedList<Guide>, { query: PageQuery }>('get', '/guides'),
  getOne: jsonEndpoint<Guide | null>('get', '/guides/:id'),
  create: jsonEndpoint<Guide, { body: GuideDetailsRequest }>('post', '/guides'),
  update: jsonEndpoint<Guide, { body: Partial<GuideDetailsRequest> }>('put', '/guides/:id'),
  updateContent: jsonEndpoint<Guide, { body: { content: GuideDocument } }>('put', '/guides/:id/content'),
  delete: jsonEndpoint('delete', '/guides/:id'),
  generateCover: jsonEndpoint<{ url: string }, { body: { title: string; subtitle?: string } }>('post', '/guides/cover'),
  undoAssistantEdit: jsonEndpoint('post', '/guides/:id/assistant-edit/undo'),
  keepAssistantEdit: jsonEndpoint('post', '/guides/:id/assistant-edit/keep'),
  getSaved: jsonEndpoint<Guide[] | PagedList<Guide>, { query: PageQuery }>('get', '/guides/saved'),
  save: jsonEndpoint('post', '/guides/:id/save'),
  unsave: jsonEndpoint('delete', '/guides/:id/save'),
  rate: jsonEndpoint<unknown, { body: { rating: number } }>('post', '/guides/:id/rate'),
  view: jsonEndpoint('post', '/guides/:id/view'),
  getComments: jsonEndpoint<PagedList<Comment>, { query: PageQuery }>('get', '/guides/:id/comments'),
  addComment: jsonEndpoint<Comment, { body: { text: string } }>('post', '/guides/:id/comments'),
  deleteComment: jsonEndpoint('delete', '/guides/:id/comments/:commentId'),
  likeComment: jsonEndpoint('post', '/guides/:id/comments/:commentId/like'),
}
