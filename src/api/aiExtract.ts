import { jsonEndpoint } from './endpoint'

export const aiExtractApi = {
  getPermissions: jsonEndpoint('get', '/ai-extract/permissions'),
  updatePermission: jsonEndpoint('put', '/ai-extract/permissions/:userId'),
  getMyPermission: jsonEndpoint('get', '/ai-extract/permissions/me'),
}
