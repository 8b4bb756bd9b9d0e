type KeyPress = Pick<KeyboardEvent, 'code' | 'key' | 'ctrlKey' | 'altKey' | 'shiftKey' | 'metaKey' | 'getModifierState'>

/** By what an English keyboard prints on them. Other layouts have letters there, such as Х, Ї, Ж, Є, Б, Ю and Ё. */
const PHYSICAL_KEYS = new Map([
  ['Backquote', '`'],
  ['Minus', '-'],
  ['Equal', '='],
  ['BracketLeft', '['],
  ['BracketRight', ']'],
  ['Backslash', '\\'],
  ['Semicolon', ';'],
  ['Quote', "'"],
  ['Comma', ','],
  ['Period', '.'],
  ['Slash', '/'],
  ['NumpadAdd', 'num+'],
  ['NumpadSubtract', 'num-'],
  ['NumpadMultiply', 'num*'],
  ['NumpadDivide', 'num/'],
  ['NumpadDecimal', 'num.'],
])

const NAMED_KEYS = [
  /^(Enter|Tab|Insert|Home|End|Page(Up|Down)|Arrow(Up|Down|Left|Right))$/,
  /^((Caps|Num|Scroll)Lock|PrintScreen)$/,
  /^(AudioVolume(Up|Down|Mute)|Media(PlayPause|Stop|Track(Next|Previous)))$/,
]

/** Only keys that the host can register. They go by their place, so a binding is the same on every keyboard layout. */
function keyName({ code, key }: KeyPress): string | undefined {
  if (/^(Digit\d|Key[A-Z])$/.test(code)) return code.slice(-1)
  if (/^(F\d{1,2}|Space)$/.test(code)) return code
  if (/^Numpad\d$/.test(code)) return `num${code.slice(-1)}`
  return PHYSICAL_KEYS.get(code) ?? (NAMED_KEYS.some((names) => names.test(key)) ? key : undefined)
}

/** A text such as "Ctrl+Alt+1", or nothing for a modifier pressed alone and for a key that could never fire. */
export function keyEventToAccelerator(event: KeyPress): string | undefined {
  const name = keyName(event)
  if (!name) return undefined
  // Windows sends AltGr as both, and a browser that took it for AltGr reports neither.
  const altGr = event.getModifierState('AltGraph')
  const modifiers = [
    (event.ctrlKey || altGr) && 'Ctrl',
    (event.altKey || altGr) && 'Alt',
    event.shiftKey && 'Shift',
    event.metaKey && 'Meta',
  ]
  return [...modifiers.filter(Boolean), name].join('+')
}
