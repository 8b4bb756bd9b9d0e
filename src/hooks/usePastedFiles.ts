import { useEffect, useEffectEvent } from 'react'

/** Takes the files of a paste anywhere on the page. Pasted text is left alone. */
export function usePastedFiles(onFiles: (files: File[]) => void, enabled = true) {
  const takeFiles = useEffectEvent((event: ClipboardEvent) => {
    const files = [...(event.clipboardData?.files ?? [])]
    // A screenshot pasted into the assistant's composer is meant for the assistant, which has taken it by now.
    if (!enabled || files.length === 0 || event.defaultPrevented) return
    event.preventDefault()
    onFiles(files)
  })

  useEffect(() => {
    const listener = (event: ClipboardEvent) => takeFiles(event)
    document.addEventListener('paste', listener)
    return () => document.removeEventListener('paste', listener)
  }, [])
}
