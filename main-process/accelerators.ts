import { globalShortcut } from 'electron'

// The page captures physical keys, so these name exactly those keys rather than "CommandOrControl".
const HOST_KEY_NAMES = new Map([
  ['Ctrl', 'Control'],
  ['Meta', 'Super'],
])

export function toHostAccelerator(displayAccelerator: string | null | undefined): string | undefined {
  if (!displayAccelerator) return undefined
  return displayAccelerator
    .split('+')
    .map((key) => HOST_KEY_NAMES.get(key) ?? key)
    .join('+')
}

/** Global shortcuts that are given up together. It only ever releases keys that it was granted itself. */
export function createShortcutGroup() {
  let registered: string[] = []

  return {
    /** An accelerator that is held elsewhere, or that the shell cannot parse, is skipped. */
    register(accelerator: string, onPress: () => void) {
      try {
        if (globalShortcut.register(accelerator, onPress)) registered.push(accelerator)
      } catch {
        // One bad binding must not cost the user the others.
      }
    },

    unregisterAll() {
      for (const accelerator of registered) {
        try {
          globalShortcut.unregister(accelerator)
        } catch {
          // The remaining keys still have to be released.
        }
      }
      registered = []
    },
  }
}
