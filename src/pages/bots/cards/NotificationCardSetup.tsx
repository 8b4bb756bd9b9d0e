import type { BotLanguage } from '@tarnwick/common'
import { useState, type ReactNode } from 'react'
import { scopeLanguage, type BindingScope } from '../chats/chatList'
import { MessageCard, type MessageCardProps } from './MessageCard'
import { MessagePreviewPanel } from './MessagePreviewPanel'

interface NotificationCardSetupProps extends Omit<MessageCardProps, 'preview' | 'onOpenPreview'> {
  render: (scope: BindingScope, language: BotLanguage) => ReactNode
}

/** A card whose post has an example: small on the card, full size in a panel. Nothing without a scope to serve. */
export function NotificationCardSetup({ render, ...card }: NotificationCardSetupProps) {
  const [isOpen, setOpen] = useState(false)
  const { chats, title, scopes } = card
  const [firstScope] = scopes
  if (!firstScope) return null

  const example = (scope: BindingScope) => render(scope, scopeLanguage(chats.chats, scope))
  return (
    <>
      <MessageCard {...card} preview={example(firstScope)} onOpenPreview={() => setOpen(true)} />
      <MessagePreviewPanel
        open={isOpen}
        onClose={() => setOpen(false)}
        title={title}
        scopes={scopes}
        render={example}
      />
    </>
  )
}
