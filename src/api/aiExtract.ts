/*
 * Types the requests for extraction allowances. Another user's allowance is changed through
 * weeklyLimit alone, while the caller's own is read under the fixed segment me.
 */
import { jsonEndpoint } from './endpoint'
import type { DataList } from './paging'
import type { AiExtractPermission, ExtractAllowance } from './records/extraction'

export const aiExtractApi = {
  getPermissions: jsonEndpoint<DataList<AiExtractPermission>>('get', '/ai-extract/permissions'),
  updatePermission: jsonEndpoint<unknown, { body: Pick<ExtractAllowance, 'weeklyLimit'> }>(
    'put',
    '/ai-extract/permissions/:userId',
  ),
  getMyPermission: jsonEndpoint<ExtractAllowance>('get', '/ai-extract/permissions/me'),
}
