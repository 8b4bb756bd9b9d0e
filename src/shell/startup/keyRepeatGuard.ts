import { isActivationKey } from '@/utils/activationKeys'

const CONTROL = 'a, button, input, select, summary'
const NOT_TYPED_INTO = ['button', 'checkbox', 'color', 'file', 'image', 'radio', 'range', 'reset', 'submit']

/** Whether the key writes a space or a new line there. */
function writes({ key, target }: KeyboardEvent): boolean {
  if (target instanceof HTMLInputElement) return key === ' ' && !NOT_TYPED_INTO.includes(target.type)
  return target instanceof HTMLTextAreaElement || (target instanceof HTMLElement && target.isContentEditable)
}

/** On a link or a slider Space scrolls the page. */
const isPressedBy = ({ key, target }: KeyboardEvent) =>
  target instanceof Element && target.matches(CONTROL) && !(key === ' ' && target.matches('a, [type="range"]'))

/** Whether the key that is down began by pressing something. */
let hasPressed = false

function handleFirst(event: KeyboardEvent) {
  if (!isActivationKey(event)) return
  const wouldPress = !writes(event) && isPressedBy(event)
  if (!event.repeat) hasPressed = wouldPress
  else if (hasPressed || wouldPress) {
    event.preventDefault()
    event.stopImmediatePropagation()
  }
}

/** What is no real button, such as a table's row or the box that Enter sends, cancels the key that it takes. */
function handleLast({ target, key, repeat, defaultPrevented }: KeyboardEvent) {
  const isEditor = target instanceof HTMLElement && target.isContentEditable
  if (isActivationKey({ key }) && !repeat && defaultPrevented && !isEditor) hasPressed = true
}

/**
 * One press of Enter or Space presses one button once. The browser repeats a key that is held, and with the focus
 * moving on to the next question or record, a finger that rests on Enter would answer them all.
 */
export function installKeyRepeatGuard() {
  window.addEventListener('keydown', handleFirst, true)
  window.addEventListener('keydown', handleLast)
}
