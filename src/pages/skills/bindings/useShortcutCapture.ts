import { useEffect, useEffectEvent, useState } from 'react'
import { desktopBridge, isDesktopApp } from '@/store/desktopBridge'
import { announceShortcuts, readShortcuts, saveShortcut, type Binding } from './bindings'
import { keyEventToAccelerator } from './keyEventToAccelerator'

/** Ends the capture that is running. One press binds one thing, so a window has at most one. */
let endRunningCapture: (() => void) | undefined

/** Binds the next key combination pressed. Escape gives up; Backspace or Delete removes the binding. */
export function useShortcutCapture(binding: Binding, onSaved?: (accelerator: string | undefined) => void) {
  const { kind } = binding
  const [accelerator, setAccelerator] = useState(() => readShortcuts(kind)[binding.refId])
  const [isCapturing, setCapturing] = useState(false)

  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape') return setCapturing(false)
    event.preventDefault()
    event.stopImmediatePropagation()

    const removes = event.key === 'Backspace' || event.key === 'Delete'
    const pressed = removes ? undefined : keyEventToAccelerator(event)
    // A repeat is the Enter that started the capture, still held down.
    if (event.repeat || (!removes && !pressed)) return
    saveShortcut(binding, pressed)
    setAccelerator(pressed)
    setCapturing(false)
    onSaved?.(pressed)
  })

  useEffect(() => {
    if (!isCapturing) return
    endRunningCapture = () => setCapturing(false)
    window.addEventListener('keydown', handleKey, true)

    // A combination that is already bound would otherwise use its skill and never reach the page. But a player who
    // goes back to the game needs the keys there, even with the capture left open.
    const suspend = () => desktopBridge.setSkillShortcutsSuspended(true)
    const resume = () => desktopBridge.setSkillShortcutsSuspended(false)
    suspend()
    window.addEventListener('focus', suspend)
    window.addEventListener('blur', resume)

    return () => {
      endRunningCapture = undefined
      window.removeEventListener('keydown', handleKey, true)
      window.removeEventListener('focus', suspend)
      window.removeEventListener('blur', resume)
      resume()
      if (isDesktopApp()) announceShortcuts(kind)
    }
  }, [isCapturing, kind])

  function toggle() {
    endRunningCapture?.()
    setCapturing(!isCapturing)
  }

  return { accelerator, isCapturing, toggle }
}
