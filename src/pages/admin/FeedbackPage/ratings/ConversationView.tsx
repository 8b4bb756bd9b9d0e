/*
 * Shows a stored transcript as a conversation, parsing it again only when the text changes.
 */
import { useMemo } from 'react'
import { assistantStyles } from '@/pages/assistant/answer/assistantStyles'
import { AssistantText } from '@/pages/assistant/answer/AssistantText'
import { parseTranscript } from './parseTranscript'

export function ConversationView({ transcript }: { transcript: string }) {
  const messages = useMemo(() => parseTranscript(transcript), [transcript])
  // Questions are printed as plain text, while answers are rendered by AssistantText. The messages
  // have no ids, so their position in the transcript serves as the key.
  return (
    <div className={assistantStyles.conversationView}>
      {messages.map(({ role, content }, index) =>
        role === 'user' ? (
          <div key={index} className={assistantStyles.question}>
            {content}
          </div>
        ) : (
          <div key={index} className={assistantStyles.answer}>
            <AssistantText text={content} />
          </div>
        ),
      )}
    </div>
  )
}
