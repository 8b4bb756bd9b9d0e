import { useMutation } from '@tanstack/react-query'
import { useEffect, useRef, useState, type KeyboardEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { mediaLibraryApi } from '@/api/mediaLibrary'
import type { MediaImage } from '@/api/records/media'
import { TextField } from '@/components/TextField/TextField'
import { useToast } from '@/components/Toast/useToast'

interface CaptionEditorProps {
  image: MediaImage
  onRenamed: () => void
  onEnd: () => void
}

/** Enter or leaving the field commits; Escape, or a blank text, ends without a request. */
export function CaptionEditor({ image, onRenamed, onEnd }: CaptionEditorProps) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const inputRef = useRef<HTMLInputElement>(null)
  const [text, setText] = useState(image.caption ?? '')
  // Disabling or removing the focused field blurs it, which must not commit a second time.
  const isCommitted = useRef(false)

  const { mutate: rename, isPending } = useMutation({
    mutationFn: (caption: string) => mediaLibraryApi.updateImage({ params: { id: image.id }, body: { caption } }),
    onSuccess: () => {
      onRenamed()
      onEnd()
    },
    onError: () => {
      isCommitted.current = false
      showToast('danger', t('media_library_access.image_rename_error'))
    },
  })

  useEffect(() => inputRef.current?.focus(), [])

  function commit(caption: string) {
    if (isCommitted.current) return
    isCommitted.current = true
    if (caption) rename(caption)
    else onEnd()
  }

  function handleKeyDown({ key, nativeEvent }: KeyboardEvent) {
    if (nativeEvent.isComposing) return
    if (key === 'Enter') commit(text.trim())
    if (key === 'Escape') commit('')
  }

  return (
    <TextField
      ref={inputRef}
      size="s"
      aria-label={t('media_library.image_name_placeholder')}
      value={text}
      disabled={isPending}
      onChange={setText}
      onKeyDown={handleKeyDown}
      // The browser blurs a disabled field only with its next frame, by when a quick refusal may have come back.
      onBlur={({ currentTarget }) => currentTarget.disabled || commit(text.trim())}
    />
  )
}
