/*
 * Draws the card for one kind of post: a heading, a toggle button per chat grouped by clan or
 * party, and an optional example at the side. The card keeps no state of its own; a button reads
 * its flag from the shared chats state and calls `toggle` there, and the new state comes back
 * through `chats`. If no chat fits the scopes, an offer to bind one takes the place of the
 * buttons.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Card } from '@/components/Card/Card'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { BindChat } from '../binding/BindChat'
import { ChatAvatar } from '../chats/ChatAvatar'
import type { BindingScope, ChatFlag } from '../chats/chatList'
import type { TelegramChatsState } from '../chats/useTelegramChats'
import styles from './MessageCard.module.css'

export interface MessageCardProps {
  chats: TelegramChatsState
  /** Also the fragment that scrolls to the card. */
  id: string
  icon: ReactNode
  title: string
  when: string
  /**
   * The one flag that the card's buttons read and set on each chat.
   */
  field: ChatFlag
  /** Whose chats can receive the post. */
  scopes: readonly BindingScope[]
  headerAction?: ReactNode
  /**
   * Without it the card takes the wide style and leaves out the tile, so `onOpenPreview` has
   * nothing to trigger it.
   */
  preview?: ReactNode
  onOpenPreview?: () => void
  children?: ReactNode
}

/** One kind of post, with an on/off button for each chat that can receive it. */
export function MessageCard(props: MessageCardProps) {
  const { chats, id, icon, title, when, field, scopes, headerAction, preview, onOpenPreview, children } = props
  const { t } = useTranslation()
  // Scopes without chats are dropped. With clan and party allowed but two clan chats only, there
  // is one row with two buttons and no offer to bind a party chat.
  const groups = scopes
    .map((scope) => ({ scope, members: chats.chats.filter((chat) => chat.scope === scope) }))
    .filter(({ members }) => members.length > 0)

  // The heading's id is built from `id` and names the region for screen readers, so two cards on a
  // page must not share an `id`.
  return (
    <Card
      id={id}
      role="region"
      aria-labelledby={`${id}-title`}
      padding="m"
      className={cx(styles.card, !preview && styles.wide)}
    >
      <div className={styles.body}>
        <div className={styles.header}>
          <IconWrapper icon={icon} className={styles.icon} aria-hidden />
          <div className={styles.heading}>
            <Typography tag="h2" type="m-strong" id={`${id}-title`}>
              {title}
            </Typography>
            <Typography tag="p" type="s-body" color="tertiary">
              {when}
            </Typography>
          </div>
          {headerAction}
        </div>
        {groups.length === 0 && (
          <div className={styles.empty}>
            <Typography type="s-body" color="secondary">
              {t('settings.telegram_bot_page.no_chats')}
            </Typography>
            <BindChat chats={chats} scopes={scopes} />
          </div>
        )}
        {groups.map(({ scope, members }) => (
          <ScopeRow key={scope} scope={scope}>
            <div className={styles.chats}>
              {members.map((chat) => {
                // A flag that is missing counts as off, so the first press turns it on.
                const isOn = chat.flags[field] === true
                // The click sends the wanted value rather than a request to flip it. While a save
                // is running, the shared `isSaving` locks the buttons of all chats.
                return (
                  <button
                    key={chat.key}
                    type="button"
                    className={styles.chat}
                    aria-label={`${title}: ${chat.title}`}
                    aria-pressed={isOn}
                    disabled={chats.isSaving}
                    onClick={() => chats.toggle(chat, field, !isOn)}
                  >
                    <ChatAvatar chat={chat} size="s" />
                    <Typography type="s-midi" color="inherit" truncate>
                      {chat.title}
                    </Typography>
                    {isOn && <IconCheck size={14} className={styles.check} aria-hidden />}
                  </button>
                )
              })}
            </div>
          </ScopeRow>
        ))}
        {children}
      </div>
      {preview && (
        // The example has buttons of its own, so the tile's button lies over it rather than around it.
        <div className={styles.tile}>
          <div className={styles.miniature} inert aria-hidden>
            {preview}
          </div>
          <button
            type="button"
            className={styles.openPreview}
            aria-label={t('settings.telegram_bot_page.open_preview', { message: title })}
            onClick={onOpenPreview}
          >
            <Typography type="xs-strong" color="accent">
              {t('settings.telegram_bot_page.example')}
            </Typography>
          </button>
        </div>
      )}
    </Card>
  )
}

/**
 * Puts the name of the scope in front of its content. The key is built from the scope, so "clan"
 * reads `group_clan`, and a new scope needs a matching translation.
 */
export function ScopeRow({ scope, children }: { scope: BindingScope; children: ReactNode }) {
  const { t } = useTranslation()
  return (
    <div className={styles.row}>
      <Typography type="s-body" color="tertiary" className={styles.rowLabel}>
        {t(`settings.telegram_bot_page.group_${scope}`)}
      </Typography>
      {children}
    </div>
  )
}
