import { type RefObject, useEffect } from 'react'

export function useOutsideClickClose(
  ref: RefObject<Element | null>,
  open: boolean,
  setOpen: (open: false) => void,
): void {
  useEffect(() => {
    if (!open) return undefined
    const closeIfOutside = ({ target }: MouseEvent) => {
      // A select's options open in a layer of their own, yet belong to the element.
      const isInside =
        target instanceof Element && (ref.current?.contains(target) || target.closest('[data-select-dropdown]'))
      if (!isInside) setOpen(false)
    }
    document.addEventListener('mousedown', closeIfOutside)
    return () => document.removeEventListener('mousedown', closeIfOutside)
  }, [ref, open, setOpen])
}
