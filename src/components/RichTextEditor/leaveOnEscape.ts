import type { EditorView } from '@tiptap/pm/view'
import { focusSelfOrChild } from '@/utils/focus'

/**
 * For `handleKeyDown`. In lists and tables Tab changes the text or walks through it, so Escape is the keyboard's way
 * out. It leads to the nearest toolbar: the one for the selected table or picture, where there is one.
 */
export function leaveOnEscape({ dom }: EditorView, event: KeyboardEvent): boolean {
  if (event.key !== 'Escape' || event.isComposing) return false
  const toolbars = dom.closest(':has([role="toolbar"])')?.querySelectorAll<HTMLElement>('[role="toolbar"]')
  focusSelfOrChild([...(toolbars ?? [])].at(-1))
  return true
}
