import { type AxiosResponse, CanceledError, create, type InternalAxiosRequestConfig, isAxiosError } from 'axios'
import { getToken, sessionOwner } from '@/store/session'
import { API_BASE_URL } from '@/utils/config'
import { handleAuthError } from './authErrors'

export const apiClient = create({ baseURL: `${API_BASE_URL}/api/v1` })

function storedAuthorization(): string | undefined {
  const token = getToken()
  return token && `Bearer ${token}`
}

const owners = new WeakMap<InternalAxiosRequestConfig, string>()

function addAuthorizationHeader(request: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  const authorization = storedAuthorization()
  const owner = sessionOwner()
  if (authorization) request.headers.set('authorization', authorization)
  if (owner) owners.set(request, owner)
  return request
}

/**
 * Somebody else may have signed in since, here or in another tab. What the previous user began ends at this answer: a
 * save that goes on to its next request would send that with the new user's token.
 */
function endWithSession(request: InternalAxiosRequestConfig | undefined): void {
  const sentBy = request && owners.get(request)
  const owner = sessionOwner()
  if (sentBy && owner && sentBy !== owner) throw new CanceledError()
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

function takeAnswer(response: AxiosResponse): AxiosResponse {
  endWithSession(response.config)
  return response
}

apiClient.interceptors.response.use(takeAnswer, async (error: unknown) => {
  if (isAxiosError(error)) {
    endWithSession(error.config)
    await decodeErrorBody(error.response)
    const sent = error.config?.headers.get('authorization')
    handleAuthError(error, !!sent && sent === storedAuthorization())
  }
  throw error
})
