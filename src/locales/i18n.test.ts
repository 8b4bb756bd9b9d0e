/*
 * Runs the translation layer against real and mocked catalogues: switching languages, the late
 * fetch of English, overlapping downloads, a failed load and a translator for a second language.
 * Each test gets fresh modules from openPage, and a mock of the Russian catalogue has to be
 * registered before that catalogue is first imported. Ukrainian and English come from the actual
 * catalogue files.
 */
import { renderHook, waitFor } from '@testing-library/react'
import { useTranslation } from 'react-i18next'
import { afterEach, expect, test, vi } from 'vitest'

const SAVE = 'common.actions.save'
const catalogueSaying = (save: string) => ({ translation: { common: { actions: { save } } } })

/** The translation layer as a newly opened page has it, with nothing loaded. */
async function openPage() {
  // The layer keeps the wanted language and the failure flag in module variables, so without a
  // reset one test's choice would leak into the next.
  vi.resetModules()
  return {
    ...(await import('./i18n')),
    ...(await import('./translationLoadState')),
    ...(await import('./useTranslator')),
  }
}

// A mock outlives a module reset, so the next test would still import this one's Russian
// catalogue.
afterEach(() => vi.doUnmock('./ru/translation'))

test('a start loads its own language only', async () => {
  const { i18n, switchLanguage } = await openPage()
  expect(i18n.resolvedLanguage).toBeUndefined()

  await switchLanguage('uk')

  expect([i18n.t(SAVE), i18n.resolvedLanguage, document.documentElement.lang]).toEqual(['Зберегти', 'uk', 'uk'])
  expect(i18n.hasResourceBundle('en', 'translation')).toBe(false)
})

test('a missing text shows its key until English arrives', async () => {
  vi.doMock('./ru/translation', () => catalogueSaying('Сохранить'))
  const { switchLanguage } = await openPage()
  await switchLanguage('ru')

  // The mocked catalogue has only the save text, so this lookup misses, which starts the English
  // download; the hook renders again once that bundle is added.
  const { result } = renderHook(() => useTranslation().t('common.actions.cancel'))

  expect(result.current).toBe('common.actions.cancel')
  await waitFor(() => expect(result.current).toBe('Cancel'), { timeout: 10_000 })
})

test('a slow catalogue does not undo a later choice', async () => {
  const download = Promise.withResolvers<object>()
  vi.doMock('./ru/translation', () => download.promise)
  const { i18n, switchLanguage } = await openPage()

  // Not awaited, because it hangs until the download is resolved below, after the Ukrainian switch
  // has finished.
  const first = switchLanguage('ru')
  await switchLanguage('uk')
  download.resolve(catalogueSaying('Сохранить'))
  await first

  expect(i18n.resolvedLanguage).toBe('uk')
})

test('a failed load raises the flag for the interface language, but not for a preview', async () => {
  vi.doMock('./ru/translation', () => Promise.reject(new Error('offline')))
  const { loadTranslator, switchLanguage, translationLoadState } = await openPage()
  const listener = vi.fn<() => void>()
  translationLoadState.subscribe(listener)

  // loadTranslator hands the rejection to its caller and leaves the flag alone; only
  // switchLanguage reports.
  await expect(loadTranslator('ru')).rejects.toBeInstanceOf(Error)
  expect(translationLoadState.getSnapshot()).toBe(false)

  await switchLanguage('ru')
  expect(translationLoadState.getSnapshot()).toBe(true)
  expect(listener).toHaveBeenCalledOnce()
})

test('a named language is loaded without switching the interface', async () => {
  vi.doMock('./ru/translation', () => catalogueSaying('Сохранить'))
  const { i18n, switchLanguage, useTranslator } = await openPage()
  await switchLanguage('uk')

  const { result } = renderHook(() => useTranslator('ru')(SAVE))

  await waitFor(() => expect(result.current).toBe('Сохранить'))
  expect(i18n.t(SAVE)).toBe('Зберегти')
})
