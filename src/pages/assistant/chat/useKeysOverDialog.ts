import { type RefObject, useEffect, useEffectEvent } from 'react'
import { pushDialog, trapTab } from '@/components/Modal/dialogStack'

/**
 * While the panel lies over a form's dialog, Escape closes the panel and leaves the form alone. Tab stays in whichever
 * of the two has the focus.
 */
export function useKeysOverDialog(isOver: boolean, panelRef: RefObject<HTMLElement | null>, onClose: () => void) {
  const handleKeyDown = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Tab') {
      const layer = document.activeElement?.closest<HTMLElement>('[role="dialog"]') ?? panelRef.current
      const isFormOpen = document.querySelector('[aria-modal="true"]') !== null
      if (layer && isFormOpen) trapTab(event, layer)
    }
    if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return
    event.preventDefault()
    onClose()
  })
  useEffect(() => (isOver ? pushDialog((event) => handleKeyDown(event)) : undefined), [isOver])
}
