import { useRef, useState, type ChangeEvent, type DragEvent } from 'react'

/** The two ways files arrive: a hidden file input, and a drop on an element. An empty hand-over is not reported. */
export function useFileIntake(onFiles: (files: File[]) => void, { locked = false } = {}) {
  const inputRef = useRef<HTMLInputElement>(null)
  const [isDragging, setDragging] = useState(false)

  function handOver(list: FileList | null) {
    if (!locked && list?.length) onFiles([...list])
  }

  // Unhandled, a dropped file would replace the page.
  function track(event: DragEvent, dragging: boolean) {
    event.preventDefault()
    event.stopPropagation()
    setDragging(dragging && !locked)
  }

  return {
    isDragging,
    openChooser: () => {
      if (!locked) inputRef.current?.click()
    },
    inputProps: {
      ref: inputRef,
      type: 'file',
      hidden: true,
      tabIndex: -1,
      onChange: ({ target }: ChangeEvent<HTMLInputElement>) => {
        handOver(target.files)
        // Otherwise choosing the same file again is no change.
        target.value = ''
      },
    },
    dropProps: {
      onDragEnter: (event: DragEvent) => track(event, true),
      onDragOver: (event: DragEvent) => track(event, true),
      onDragLeave: (event: DragEvent) => track(event, false),
      onDrop: (event: DragEvent) => {
        track(event, false)
        handOver(event.dataTransfer.files)
      },
    },
  }
}
