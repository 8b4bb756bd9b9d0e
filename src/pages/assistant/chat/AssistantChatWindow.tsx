import { ChatPanel } from './ChatPanel'
import { useChatSession } from './useChatSession'

/** Stays mounted from the first opening on, so that an answer still arrives after the panel has been closed. */
export function AssistantChatWindow({ open, onClose }: { open: boolean; onClose: () => void }) {
  const session = useChatSession()
  return open && <ChatPanel session={session} onClose={onClose} />
}
