import { ChatPanel } from './ChatPanel'
import { useChatSession } from './useChatSession'

export interface AssistantChatWindowProps {
  open: boolean
  /** Above 0 the panel lies over the open dialogs, and each new number brings it to the front again. */
  raised: number
  onClose: () => void
}

/** Stays mounted from the first opening on, so that an answer still arrives after the panel has been closed. */
export function AssistantChatWindow({ open, raised, onClose }: AssistantChatWindowProps) {
  const session = useChatSession()
  return open && <ChatPanel key={raised} isRaised={raised > 0} session={session} onClose={onClose} />
}
