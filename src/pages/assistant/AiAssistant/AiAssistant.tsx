import { Feature } from '@tarnwick/common'
import { lazy, Suspense, useCallback, useEffect, useRef, useState } from 'react'
import { useLocation } from 'react-router'
import { useFeatureEnabled } from '@/hooks/useFeatureEnabled'
import { useIsLayoutHidden } from '@/hooks/useIsLayoutHidden'
import { assistantChatsKey } from '@/store/assistantChats'
import { ROUTES } from '@/utils/routes'
import { TourRunner } from '../tours/TourRunner'
import { Launcher } from './Launcher'

// The launcher is on every page; the chat behind it is fetched only for those who open it.
const AssistantChatWindow = lazy(async () => ({
  default: (await import('../chat/AssistantChatWindow')).AssistantChatWindow,
}))

const ASSISTANT_HIDDEN_PATHS = [
  ROUTES.KM_WINDOW.replace(/\/:.*/, ''),
  ROUTES.GENERAL_SKILLS_WINDOW,
  ROUTES.PARTY_SKILLS_WINDOW,
]

export function AiAssistant() {
  const { pathname } = useLocation()
  const isEnabled = useFeatureEnabled(Feature.AI_ASSISTANT)
  const isLayoutHidden = useIsLayoutHidden()
  const isShown = isEnabled && !isLayoutHidden && !ASSISTANT_HIDDEN_PATHS.some((path) => pathname.startsWith(path))

  const [panel, setPanel] = useState<'unused' | 'open' | 'closed'>('unused')
  const isOpen = isShown && panel === 'open'
  const launcherRef = useRef<HTMLButtonElement>(null)

  const open = () => setPanel('open')
  const close = useCallback(() => {
    setPanel('closed')
    launcherRef.current?.focus()
  }, [])

  useEffect(() => {
    if (!isOpen) return
    function handleKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return
      // A dialog over the panel takes the key for itself.
      if (!document.querySelector('[aria-modal="true"], dialog:modal')) close()
    }
    window.addEventListener('keydown', handleKeyDown)
    return () => window.removeEventListener('keydown', handleKeyDown)
  }, [isOpen, close])

  return (
    <>
      {isShown && <TourRunner onOpenChat={open} />}
      {panel !== 'unused' && (
        <Suspense>
          <AssistantChatWindow key={assistantChatsKey()} open={isOpen} onClose={close} />
        </Suspense>
      )}
      {isShown && <Launcher ref={launcherRef} isOpen={isOpen} onClick={isOpen ? close : open} />}
    </>
  )
}
