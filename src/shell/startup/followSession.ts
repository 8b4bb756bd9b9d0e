import { queryClient } from '@/api/queryClient'
import { queryKeys } from '@/api/queryKeys'
import { connectSocket, disconnectSocket } from '@/api/socket'
import { usersApi } from '@/api/users'
import { i18n } from '@/locales/i18n'
import { desktopBridge } from '@/store/desktopBridge'
import { isSessionReplaced, seeSession, subscribeToSession } from '@/store/session'
import { applyLanguageRule } from './languageRule'

function connect(token: string | undefined) {
  disconnectSocket()
  if (token) connectSocket(token, i18n.t)
}

/** Ties what the page keeps for one user to that user's session: the connection, the cache and the language. */
export function followSession() {
  let seen = seeSession()
  connect(seen.token)

  subscribeToSession((fromElsewhere) => {
    if (!isSessionReplaced(seen, fromElsewhere)) return
    const previousOwner = seen.owner
    seen = seeSession()

    if (seen.owner && seen.owner === previousOwner) {
      // Should the stored user be a late answer's, the server names the one whom the new token belongs to.
      void queryClient.invalidateQueries({ queryKey: queryKeys.me })
    } else {
      // Whoever uses this window next must see nothing of the previous user's clan.
      void queryClient.cancelQueries()
      queryClient.clear()
    }

    connect(seen.token)
    void applyLanguageRule()
  })

  // A refusal leads this window out like any other. Asking first keeps a late report from ending a newer session.
  desktopBridge.on('session-expired', () => void usersApi.me().catch(() => {}))
}
