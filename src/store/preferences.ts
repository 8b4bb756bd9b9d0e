/*
 * Remembers the language, the login and the last seen app version between visits. None of the keys
 * holds a user id, so whoever signs in here next shares these values.
 */
import { SUPPORTED_LANGUAGES, type Language } from '@/utils/languages'
import { readRecord, readText, removeKey, writeJson, writeText } from './storage'
import { STORAGE_KEYS } from './storageKeys'

/** A regional variant, such as "en-US", counts as its language. */
export function getStoredLanguage(): Language | undefined {
  const code = readText(STORAGE_KEYS.LANGUAGE)
  // The first supported language that the stored code starts with wins. With no code nothing
  // matches, and the answer is undefined.
  return SUPPORTED_LANGUAGES.find((language) => code?.startsWith(language))
}

export function saveLanguage(code: Language): void {
  writeText(STORAGE_KEYS.LANGUAGE, code)
}

export function getRememberedCredentials(): { login: string } | undefined {
  // The stored record is unchecked, so a login that is not text counts as none.
  const login = readRecord(STORAGE_KEYS.REMEMBERED_CREDENTIALS)?.login
  return typeof login === 'string' ? { login } : undefined
}

/** Takes the sign-in form's values and keeps the login alone. */
export function saveRememberedCredentials({ login }: { login: string }): void {
  writeJson(STORAGE_KEYS.REMEMBERED_CREDENTIALS, { login })
}

export function clearRememberedCredentials(): void {
  removeKey(STORAGE_KEYS.REMEMBERED_CREDENTIALS)
}

export function getLastSeenAppVersion(): string | undefined {
  return readText(STORAGE_KEYS.LAST_SEEN_APP_VERSION)
}

export function setLastSeenAppVersion(version: string): void {
  writeText(STORAGE_KEYS.LAST_SEEN_APP_VERSION, version)
}
