import { isRecord } from '@/utils/validators'
import { STORAGE_PREFIX } from './storageKeys'

// Reading never fails: a broken value counts as absent. Neither does writing: what a full storage refuses is kept for
// as long as the page lives, or nobody could sign in.

/** Each refused text, with what the storage held at the time: it stands in until another window changes that. */
const refused = new Map<string, { text: string; insteadOf?: string }>()

function readStorage(key: string): string | undefined {
  try {
    return localStorage.getItem(key) ?? undefined
  } catch {
    return undefined
  }
}

export function readText(key: string): string | undefined {
  const stored = readStorage(key)
  const standIn = refused.get(key)
  return standIn && standIn.insteadOf === stored ? standIn.text : stored
}

export function writeText(key: string, text: string): void {
  try {
    localStorage.setItem(key, text)
    refused.delete(key)
  } catch (error) {
    refused.set(key, { text, insteadOf: readStorage(key) })
    console.warn(`Could not store ${key}`, error)
  }
}

export function removeKey(key: string): void {
  refused.delete(key)
  try {
    localStorage.removeItem(key)
  } catch {
    // A storage that cannot be reached holds nothing to remove.
  }
}

export function readJson(key: string): unknown {
  const text = readText(key)
  try {
    return text === undefined ? undefined : JSON.parse(text)
  } catch {
    return undefined
  }
}

export function writeJson(key: string, value: unknown): void {
  if (value === undefined) removeKey(key)
  else writeText(key, JSON.stringify(value))
}

export function readRecord(key: string): Record<string, unknown> | undefined {
  const value = readJson(key)
  return isRecord(value) ? value : undefined
}

/** Reads one entry of the record under `key`: a user's, an overlay's. */
export function readEntry(key: string, name: string | number): unknown {
  return readRecord(key)?.[name]
}

export function writeEntry(key: string, name: string | number, value: unknown): void {
  writeJson(key, { ...readRecord(key), [name]: value })
}

/** The defaults, overlaid with those stored fields that are of the same type. */
export function withDefaults<Settings extends object>(stored: unknown, defaults: Settings): Settings {
  if (!isRecord(stored)) return { ...defaults }
  const usable = Object.entries(defaults).flatMap(([name, fallback]) =>
    typeof stored[name] === typeof fallback ? [[name, stored[name]]] : [],
  )
  return { ...defaults, ...Object.fromEntries(usable) }
}

/** A page's own small preference, by bare name. */
export function readStoredValue<Value>(name: string, fallback: Value): Value {
  const value = readJson(STORAGE_PREFIX + name)
  if (value === undefined) return fallback
  const isOtherType = fallback !== null && fallback !== undefined && value !== null && typeof value !== typeof fallback
  return isOtherType ? fallback : (value as Value)
}

export function writeStoredValue(name: string, value: unknown): void {
  writeJson(STORAGE_PREFIX + name, value)
}
