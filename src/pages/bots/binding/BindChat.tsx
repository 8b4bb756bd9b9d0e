/*
 * Lets the user request a code that binds a Telegram chat to the clan or the party, and shows a
 * card for each pending code. The button, the menu and a card's renewal all call `requestCode` of
 * the shared chats state. With `part` a caller can place the button and the cards apart.
 */
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { IconPlus } from '@/components/icons/IconPlus'
import { Menu } from '@/components/Menu/Menu'
import { TextButton } from '@/components/TextButton/TextButton'
import { cx } from '@/utils/cx'
import { singleClick } from '@/utils/singleClick'
import type { BindingScope } from '../chats/chatList'
import type { TelegramChatsState } from '../chats/useTelegramChats'
import styles from './binding.module.css'
import { CodeCard } from './CodeCard'

interface BindChatProps {
  chats: TelegramChatsState
  /** Narrows the scopes that can still be bound. */
  scopes?: readonly BindingScope[]
  prominent?: boolean
  part?: 'all' | 'button' | 'codes'
}

/** The bind button and the codes waiting to be sent; nothing when there is nothing left to bind. */
export function BindChat({ chats, scopes = chats.bindScopes, prominent = false, part = 'all' }: BindChatProps) {
  const { t } = useTranslation()
  const { requestCode, isRequestingCode } = chats
  // `scopes` can only narrow the list. If clan and party are open and it holds just the party, one
  // scope is left and no menu is needed.
  const openScopes = chats.bindScopes.filter((scope) => scopes.includes(scope))
  const [firstScope] = openScopes
  if (!firstScope) return null

  // The key contains the code, so a renewed code mounts a fresh card.
  const codeCards = openScopes.flatMap((scope) => {
    const { code, expiresAt } = scope === 'clan' ? chats.clanCode : chats.partyCode
    if (!code || part === 'button') return []
    const onRenew = () => requestCode(scope)
    return <CodeCard key={`${scope}-${code}`} {...{ scope, code, expiresAt, onRenew }} isRenewing={isRequestingCode} />
  })
  // Avoids an empty wrapper when only codes are wanted.
  if (part === 'codes' && codeCards.length === 0) return null

  // With a choice the button has no click handler of its own, and the menu items make the request.
  const hasChoice = openScopes.length > 1
  const Trigger = prominent ? Button : TextButton
  const button = (
    <Trigger
      size="s"
      startIcon={<IconPlus />}
      disabled={isRequestingCode}
      onClick={hasChoice ? undefined : singleClick(() => requestCode(firstScope))}
    >
      {t(isRequestingCode ? 'common.states.loading' : 'settings.telegram_bot_page.bind_chat')}
    </Trigger>
  )
  const choices = openScopes.map((scope) => ({
    label: t(`settings.telegram_bot_page.bind_to_${scope}`),
    onClick: () => requestCode(scope),
  }))

  return (
    <div className={cx(styles.bind, prominent && styles.centred)}>
      {part !== 'codes' && (hasChoice ? <Menu items={choices}>{button}</Menu> : button)}
      {codeCards}
    </div>
  )
}
