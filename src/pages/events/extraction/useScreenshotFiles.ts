import { type ChangeEvent, type DragEvent, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useToast } from '@/components/Toast/useToast'
import { SCREENSHOT_MIME_TYPES } from '../activity/screenshotTypes'

interface Screenshot {
  file: File
  digest: string
}

async function withDigest(file: File): Promise<Screenshot> {
  const content = await file.arrayBuffer()
  // A page served over plain http cannot hash. There the content itself, a character per byte, tells files apart.
  if (!crypto.subtle) return { file, digest: new TextDecoder('latin1').decode(content) }
  const bytes = new Uint8Array(await crypto.subtle.digest('SHA-256', content))
  return { file, digest: Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('') }
}

type Addresses = ReadonlyMap<Screenshot, string>

/** A screenshot keeps its address until it is removed: under a new one the browser would decode the picture again. */
function updateAddresses(before: Addresses, screenshots: readonly Screenshot[]): Addresses {
  const after = new Map(screenshots.map((item) => [item, before.get(item) ?? URL.createObjectURL(item.file)]))
  for (const [item, url] of before) if (!after.has(item)) URL.revokeObjectURL(url)
  return after
}

function usePreviewUrls(screenshots: readonly Screenshot[]): string[] {
  const [urls, setUrls] = useState<string[]>([])
  const addresses = useRef<Addresses>(new Map())
  // Before the paint, so that no frame pairs the new list with the old addresses.
  useLayoutEffect(() => {
    addresses.current = updateAddresses(addresses.current, screenshots)
    // oxlint-disable-next-line react/set-state-in-effect
    setUrls([...addresses.current.values()])
  }, [screenshots])
  useLayoutEffect(() => {
    return () => {
      addresses.current = updateAddresses(addresses.current, [])
    }
  }, [])
  return urls
}

/** The batch of screenshots. Results name them by position, so while `isLocked` nothing is added or removed. */
export function useScreenshotFiles(limit: number, onChange: () => void, isLocked: boolean) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const [screenshots, setScreenshots] = useState<readonly Screenshot[]>([])
  const previewUrls = usePreviewUrls(screenshots)

  // Reading files takes a while. Additions wait for each other, and each judges by how things stand when it is done.
  const queue = useRef(Promise.resolve())
  const held = useRef(screenshots)
  const latest = useRef({ limit, onChange, isLocked })
  useEffect(() => {
    latest.current = { limit, onChange, isLocked }
  })

  function hold(next: readonly Screenshot[]) {
    held.current = next
    setScreenshots(next)
  }

  function append(arrivals: Screenshot[]) {
    if (latest.current.isLocked) return
    const fresh: Screenshot[] = []
    for (const arrival of arrivals) {
      if (![...held.current, ...fresh].some(({ digest }) => digest === arrival.digest)) fresh.push(arrival)
    }
    if (fresh.length === 0) return showToast('info', t('event_detail.extract_activity.duplicate_screenshot'))

    const room = latest.current.limit - held.current.length
    if (room <= 0) return
    hold([...held.current, ...fresh.slice(0, room)])
    latest.current.onChange()
  }

  function addFiles(files: readonly File[]) {
    if (isLocked) return
    const refuse = () => showToast('danger', t('event_detail.extract_activity.unsupported_screenshot'))
    const pictures = files.filter(({ type }) => SCREENSHOT_MIME_TYPES.includes(type))
    if (pictures.length < files.length) refuse()
    if (pictures.length === 0) return
    queue.current = queue.current.then(() => Promise.all(pictures.map(withDigest))).then(append, refuse)
  }

  return {
    files: screenshots.map(({ file }) => file),
    previewUrls,
    addFiles,
    handleFileInput: ({ target }: ChangeEvent<HTMLInputElement>) => {
      addFiles([...(target.files ?? [])])
      // Or choosing the same file again would raise no change.
      target.value = ''
    },
    handleDrop: (event: DragEvent) => {
      event.preventDefault()
      addFiles([...event.dataTransfer.files])
    },
    removeFile: (position: number) => {
      if (isLocked) return
      hold(held.current.toSpliced(position, 1))
      onChange()
    },
    clearFiles: () => hold([]),
  }
}
