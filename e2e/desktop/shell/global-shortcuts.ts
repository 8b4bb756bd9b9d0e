/**
 * Stands in for the system-wide shortcut table. Each combination is reduced to one canonical
 * spelling, which is the key for registering, looking up and pressing, while the spelling first
 * given is kept for display.
 */
const MODIFIER = /^(control|ctrl|alt|shift|super|meta)$/
const KEYS = [
  /^[!-~]$/,
  /^f([1-9]|1\d|2[0-4])$/,
  /^num(\d|dec|add|sub|mult|div|lock)$/,
  /^(plus|space|tab|capslock|scrolllock|backspace|delete|insert|return|enter|esc|escape|printscreen)$/,
  /^(up|down|left|right|home|end|pageup|pagedown)$/,
  /^(volume(up|down|mute)|media(nexttrack|previoustrack|stop|playpause))$/,
]
const ALIASES: Record<string, string> = { ctrl: 'control', meta: 'super', esc: 'escape', return: 'enter' }

/** One spelling for every way of writing a combination. Throws on what Electron cannot parse. */
function parse(accelerator: string): string {
  const parts = accelerator.toLowerCase().split('+')
  const keys = parts.filter((part) => !MODIFIER.test(part))
  // Exactly one part must be a known key. "Ctrl++" splits into "ctrl" and two empty parts, so it
  // throws, and so does an empty string.
  if (keys.length !== 1 || !keys.every((key) => KEYS.some((pattern) => pattern.test(key)))) {
    throw new TypeError(`Error processing argument at index 0, conversion failure from ${accelerator}`)
  }
  // Sorting makes the order of parts irrelevant: "Shift+Ctrl+Q" and "Control+Shift+Q" both become
  // "control+q+shift".
  return parts
    .map((part) => ALIASES[part] ?? part)
    .toSorted()
    .join('+')
}

export class GlobalShortcuts {
  #held = new Map<string, { accelerator: string; onPress: () => void }>()

  register(accelerator: string, onPress: () => void) {
    const keys = parse(accelerator)
    // The first holder keeps a combination; a second claim gets false and changes nothing.
    if (this.#held.has(keys)) return false
    this.#held.set(keys, { accelerator, onPress })
    return true
  }

  unregister(accelerator: string) {
    this.#held.delete(parse(accelerator))
  }

  /** As they were written when registered. */
  get accelerators() {
    return [...this.#held.values()].map(({ accelerator }) => accelerator)
  }

  isRegistered(accelerator: string) {
    return this.#held.has(parse(accelerator))
  }

  press(accelerator: string) {
    this.#held.get(parse(accelerator))?.onPress()
  }
}
