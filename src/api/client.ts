import { type AxiosResponse, create, type InternalAxiosRequestConfig, isAxiosError } from 'axios'
import { getToken } from '@/store/session'
import { API_BASE_URL } from '@/utils/config'
import { handleAuthError } from './authErrors'

export const apiClient = create({ baseURL: `${API_BASE_URL}/api/v1` })

function storedAuthorization(): string | undefined {
  const token = getToken()
  return token && `Bearer ${token}`
}

function addAuthorizationHeader(request: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  const authorization = storedAuthorization()
  if (authorization) request.headers.set('authorization', authorization)
  return request
}

/** A request for raw bytes gets its error body as bytes too, which would hide the error code. */
async function decodeErrorBody(response: AxiosResponse | undefined): Promise<void> {
  if (!(response?.data instanceof Blob)) return
  try {
    response.data = JSON.parse(await response.data.text())
  } catch {
    // Not JSON: a proxy's error page, say. It carries no code.
  }
}

// Synchronous, so that a request carries the token that was stored when it was made.
apiClient.interceptors.request.use(addAuthorizationHeader, null, { synchronous: true })

apiClient.interceptors.response.use(null, async (error: unknown) => {
  if (isAxiosError(error)) {
    await decodeErrorBody(error.response)
    const sent = error.config?.headers.get('authorization')
    handleAuthError(error, !!sent && sent === storedAuthorization())
  }
  throw error
})
