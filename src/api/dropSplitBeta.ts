import { jsonEndpoint } from './endpoint'

export const dropSplitBetaApi = {
  getSettings: jsonEndpoint('get', '/drop-split-beta/settings'),
  updateSettings: jsonEndpoint('put', '/drop-split-beta/settings'),
  getExplanation: jsonEndpoint('get', '/drop-split-beta/explanation'),
  preview: jsonEndpoint('post', '/drop-split-beta/preview'),
}
