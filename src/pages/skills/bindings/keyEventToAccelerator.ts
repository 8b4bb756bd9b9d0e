type KeyPress = Pick<KeyboardEvent, 'code' | 'key' | 'ctrlKey' | 'altKey' | 'shiftKey' | 'metaKey'>

const MODIFIER_KEYS = new Set(['Control', 'Alt', 'Shift', 'Meta'])

/** Letters and digits go by the physical key, so a binding is the same on every keyboard layout. */
function keyName({ code, key }: KeyPress): string {
  if (/^(Digit\d|Key[A-Z])$/.test(code)) return code.slice(-1)
  if (/^(F\d{1,2}|Space)$/.test(code)) return code
  if (/^Numpad\d$/.test(code)) return `num${code.slice(-1)}`
  return key.length === 1 ? key.toUpperCase() : key
}

/** A text such as "Ctrl+Alt+1", or nothing for a modifier pressed alone. */
export function keyEventToAccelerator(event: KeyPress): string | undefined {
  const name = keyName(event)
  if (!name || MODIFIER_KEYS.has(event.key)) return undefined
  const modifiers = [event.ctrlKey && 'Ctrl', event.altKey && 'Alt', event.shiftKey && 'Shift', event.metaKey && 'Meta']
  return [...modifiers.filter(Boolean), name].join('+')
}
