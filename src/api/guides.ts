import { jsonEndpoint } from './endpoint'

export const guidesApi = {
  getAll: jsonEndpoint('get', '/guides'),
  getOne: jsonEndpoint('get', '/guides/:id'),
  create: jsonEndpoint('post', '/guides'),
  update: jsonEndpoint('put', '/guides/:id'),
  updateContent: jsonEndpoint('put', '/guides/:id/content'),
  delete: jsonEndpoint('delete', '/guides/:id'),
  generateCover: jsonEndpoint('post', '/guides/cover'),
  undoAssistantEdit: jsonEndpoint('post', '/guides/:id/assistant-edit/undo'),
  keepAssistantEdit: jsonEndpoint('post', '/guides/:id/assistant-edit/keep'),
  getSaved: jsonEndpoint('get', '/guides/saved'),
  save: jsonEndpoint('post', '/guides/:id/save'),
  unsave: jsonEndpoint('delete', '/guides/:id/save'),
  rate: jsonEndpoint('post', '/guides/:id/rate'),
  view: jsonEndpoint('post', '/guides/:id/view'),
  getComments: jsonEndpoint('get', '/guides/:id/comments'),
  addComment: jsonEndpoint('post', '/guides/:id/comments'),
  deleteComment: jsonEndpoint('delete', '/guides/:id/comments/:commentId'),
  likeComment: jsonEndpoint('post', '/guides/:id/comments/:commentId/like'),
}
