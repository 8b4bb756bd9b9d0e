import { Feature } from '@tarnwick/common'
import { useCallback, useEffect, useRef, useState } from 'react'
import { useLocation } from 'react-router'
import { lazyUnit } from '@/hooks/lazyUnit'
import { useFeatureEnabled } from '@/hooks/useFeatureEnabled'
import { useIsLayoutHidden } from '@/hooks/useIsLayoutHidden'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { assistantChatsKey } from '@/store/assistantChats'
import { isOverlayPath } from '@/utils/routes'
import type { AssistantChatWindowProps } from '../chat/AssistantChatWindow'
import { TourRunner } from '../tours/TourRunner'
import { Launcher } from './Launcher'

// The launcher is on every page; the chat behind it is fetched only for those who open it.
const useChatUnit = lazyUnit(() => import('../chat/AssistantChatWindow'))

function ChatWindow(props: AssistantChatWindowProps) {
  const unit = useChatUnit()
  return unit && <unit.AssistantChatWindow {...props} />
}

const isDialogOpen = () => document.querySelector('[aria-modal="true"], dialog:modal') !== null

export function AiAssistant() {
  const { pathname } = useLocation()
  const isEnabled = useFeatureEnabled(Feature.AI_ASSISTANT)
  const isLayoutHidden = useIsLayoutHidden()
  const isShown = isEnabled && !isLayoutHidden && !isOverlayPath(pathname)

  const [panel, setPanel] = useState<'unused' | 'open' | 'closed'>('unused')
  const isOpen = isShown && panel === 'open'
  const launcherRef = useRef<HTMLButtonElement>(null)

  // Counts how often the panel was called over a dialog, since yet another may have covered it. 0: it is on the page.
  const [raised, setRaised] = useState(0)

  // On a phone the panel would go on covering whatever page the user has turned to.
  const isMobile = useIsMobileLayout()
  const [lastPath, setLastPath] = useState(pathname)
  if (lastPath !== pathname) {
    setLastPath(pathname)
    if (isMobile && panel === 'open') setPanel('closed')
  }

  const open = () => setPanel('open')
  const close = useCallback(() => {
    setPanel('closed')
    setRaised(0)
    // Under a dialog the launcher is out of reach, and the focus returns to the form.
    if (!isDialogOpen()) launcherRef.current?.focus()
  }, [])

  function openFromTour() {
    if (isDialogOpen()) setRaised(raised + 1)
    open()
  }

  useEffect(() => {
    if (!isOpen) return
    function handleKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return
      // A dialog over the panel takes the key for itself.
      if (!isDialogOpen()) close()
    }
    window.addEventListener('keydown', handleKeyDown)
    return () => window.removeEventListener('keydown', handleKeyDown)
  }, [isOpen, close])

  return (
    <>
      {isShown && <TourRunner onOpenChat={openFromTour} />}
      {panel !== 'unused' && <ChatWindow key={assistantChatsKey()} open={isOpen} raised={raised} onClose={close} />}
      {isShown && <Launcher ref={launcherRef} isOpen={isOpen} onClick={isOpen ? close : open} />}
    </>
  )
}
