import { globalShortcut } from 'electron'

/** Where Electron's name for a key is not the page's. They name exactly the captured keys: no "CommandOrControl". */
const HOST_KEY_NAMES = new Map([
  ['Ctrl', 'Control'],
  ['Meta', 'Super'],
  ['ArrowUp', 'Up'],
  ['ArrowDown', 'Down'],
  ['ArrowLeft', 'Left'],
  ['ArrowRight', 'Right'],
  ['+', 'Plus'],
  ['num+', 'numadd'],
  ['num-', 'numsub'],
  ['num*', 'nummult'],
  ['num/', 'numdiv'],
  ['num.', 'numdec'],
  ['AudioVolumeUp', 'VolumeUp'],
  ['AudioVolumeDown', 'VolumeDown'],
  ['AudioVolumeMute', 'VolumeMute'],
  ['MediaTrackNext', 'MediaNextTrack'],
  ['MediaTrackPrevious', 'MediaPreviousTrack'],
])

/** A plus sign at the very end is a key, or part of one. */
const SEPARATOR = /\+(?=.)/

export function toHostAccelerator(displayAccelerator: string | null | undefined): string | undefined {
  if (!displayAccelerator) return undefined
  return displayAccelerator
    .split(SEPARATOR)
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
