import { AxiosError, type AxiosResponse, create, type InternalAxiosRequestConfig, isAxiosError } from 'axios'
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

const isSentWithStoredToken = (request: InternalAxiosRequestConfig | undefined) =>
  !!request?.headers.has('authorization') && request.headers.get('authorization') === storedAuthorization()

/**
 * Somebody else may have signed in since, here or in another tab. What the previous user began ends with this answer,
 * which therefore reaches nobody: told even of a failure, a row of uploads would go on, and with the new user's token.
 */
function isForgotten(request: InternalAxiosRequestConfig | undefined): boolean {
  const sentBy = request && owners.get(request)
  const owner = sessionOwner()
  return !!sentBy && !!owner && sentBy !== owner && !isSentWithStoredToken(request)
}

const never = () => new Promise<never>(() => {})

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

/**
 * A network's sign-in page and a web server that doesn't pass the API on answer with a page, and call that a success.
 * The server itself answers reads with JSON or nothing, and writes at times with a word.
 */
function isFromServer({ config, data }: AxiosResponse<unknown>): boolean {
  if (data instanceof Blob) return !data.type.startsWith('text/html')
  if (typeof data !== 'string' || data === '') return true
  return config.method !== 'get' && !/^\s*</.test(data)
}

function takeAnswer(response: AxiosResponse): AxiosResponse | Promise<never> {
  const { config, request } = response
  if (isForgotten(config)) return never()
  if (isFromServer(response)) return response
  // Without a response it counts as an outage.
  throw new AxiosError('Something else answered in the server’s place', AxiosError.ERR_BAD_RESPONSE, config, request)
}

apiClient.interceptors.response.use(takeAnswer, async (error: unknown) => {
  if (isAxiosError(error)) {
    await decodeErrorBody(error.response)
    handleAuthError(error, isSentWithStoredToken(error.config))
    // Asked last, since an expired view-as has just given way to the administrator.
    if (isForgotten(error.config)) return never()
  }
  throw error
})
