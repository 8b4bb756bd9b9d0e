import { useEffect, useEffectEvent } from 'react'

/** A spreadsheet or a text program puts a picture of the copied text beside it. */
function isTextForField({ target, clipboardData }: ClipboardEvent, files: File[]): boolean {
  const text = clipboardData?.getData('text/plain') ?? ''
  // A file that was copied in the system's file manager may bring its own name as text.
  const isOnlyName = files.some(({ name }) => text.includes(name))
  return text !== '' && !isOnlyName && target instanceof Element && target.matches(':read-write')
}

/** Takes the files of a paste anywhere on the page. Pasted text is left alone. */
export function usePastedFiles(onFiles: (files: File[]) => void, enabled = true) {
  const takeFiles = useEffectEvent((event: ClipboardEvent) => {
    const files = [...(event.clipboardData?.files ?? [])]
    // A screenshot pasted into the assistant's composer is meant for the assistant, which has taken it by now.
    if (!enabled || files.length === 0 || event.defaultPrevented || isTextForField(event, files)) return
    event.preventDefault()
    onFiles(files)
  })

  useEffect(() => {
    const listener = (event: ClipboardEvent) => takeFiles(event)
    document.addEventListener('paste', listener)
    return () => document.removeEventListener('paste', listener)
  }, [])
}
