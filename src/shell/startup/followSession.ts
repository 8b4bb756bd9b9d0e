import { queryClient } from '@/api/queryClient'
import { connectSocket, disconnectSocket } from '@/api/socket'
import { usersApi } from '@/api/users'
import { i18n } from '@/locales/i18n'
import { desktopBridge } from '@/store/desktopBridge'
import { getToken, subscribeToSession } from '@/store/session'
import { applyLanguageRule } from './languageRule'

function connect(token: string | undefined) {
  disconnectSocket()
  if (token) connectSocket(token, i18n.t)
}

/** Ties what the page keeps for one user to that user's token: the connection, the cache and the language. */
export function followSession() {
  let token = getToken()
  connect(token)

  subscribeToSession(() => {
    if (getToken() === token) return
    token = getToken()

    // Whoever uses this window next must see nothing of the previous user's clan.
    void queryClient.cancelQueries()
    queryClient.clear()

    connect(token)
    void applyLanguageRule()
  })

  // A refusal leads this window out like any other. Asking first keeps a late report from ending a newer session.
  desktopBridge.on('session-expired', () => void usersApi.me().catch(() => {}))
}
