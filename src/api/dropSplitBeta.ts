/*
 * Typed calls for the drop split: its settings are read and saved in one shape, while an
 * explanation (from a query) and a preview (from a body) share another.
 */
import { jsonEndpoint } from './endpoint'
import type { DropSplitPreview, DropSplitPreviewRequest, DropSplitQuery, DropSplitSettings } from './records/dropSplit'

export const dropSplitBetaApi = {
  getSettings: jsonEndpoint<DropSplitSettings>('get', '/drop-split-beta/settings'),
  updateSettings: jsonEndpoint<DropSplitSettings, { body: DropSplitSettings }>('put', '/drop-split-beta/settings'),
  getExplanation: jsonEndpoint<DropSplitPreview, { query: DropSplitQuery }>('get', '/drop-split-beta/explanation'),
  preview: jsonEndpoint<DropSplitPreview, { body: DropSplitPreviewRequest }>('post', '/drop-split-beta/preview'),
}
