import { useRef, useState } from 'react'

export type UpdateSettings<Settings> = (change: Partial<Settings>) => void

/** Reads a settings record once and writes all of it back after every change. */
export function useStoredSettings<Settings extends object>(
  read: () => Settings,
  save: (settings: Settings) => void,
): [Settings, UpdateSettings<Settings>] {
  const [settings, setSettings] = useState(read)
  const latest = useRef(settings)

  function update(change: Partial<Settings>) {
    latest.current = { ...latest.current, ...change }
    setSettings(latest.current)
    save(latest.current)
  }

  return [settings, update]
}
