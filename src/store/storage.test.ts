import { afterEach, expect, test, vi } from 'vitest'
import { testSession } from '@/testing/sessions'
import { getAppScale } from './appScale'
import { assistantChatsKey, loadAssistantChats, saveAssistantChats } from './assistantChats'
import { desktopBridge } from './desktopBridge'
import { getOverlayWindowBounds, getOverlayWindowSize, mergeOverlayWindowBounds } from './overlayBounds'
import { getGeneralSkillsWindowConfig } from './overlaySettings'
import { saveRememberedCredentials } from './preferences'
import { startSession } from './session'
import {
  getOverlayEditShortcuts,
  registerStoredPartySkillShortcuts,
  setOverlayEditShortcut,
  setPartySkillShortcut,
} from './shortcuts'
import { readStoredValue } from './storage'
import { STORAGE_KEYS } from './storageKeys'

afterEach(() => vi.unstubAllGlobals())

test('unusable values give way to the defaults', () => {
  localStorage.setItem(STORAGE_KEYS.APP_SCALE, '0')
  localStorage.setItem('vokra::members', '"many"')
  localStorage.setItem(STORAGE_KEYS.GENERAL_SKILLS_WINDOW, '{"opacity":80,"bodyFontSize":null}')
  expect(getAppScale()).toBe(1)
  expect(readStoredValue('members', 10)).toBe(10)
  expect(getGeneralSkillsWindowConfig()).toMatchObject({ opacity: 80, bodyFontSize: '12' })
})

test('the password is never remembered', () => {
  const values = { login: 'leader', password: 'secret' }
  saveRememberedCredentials(values)
  expect(localStorage.getItem(STORAGE_KEYS.REMEMBERED_CREDENTIALS)).toBe('{"login":"leader"}')
})

test('a cleared overlay shortcut stays cleared while the others keep their defaults', () => {
  setOverlayEditShortcut('party', null)
  setOverlayEditShortcut('clan', 'F6')
  expect(getOverlayEditShortcuts()).toEqual({ clan: 'F6', general: 'Ctrl+Alt+3' })
})

test("the host gets the signed-in user's bindings only, and opacity as a fraction", () => {
  const host = { registerSkillShortcuts: vi.fn<() => void>(), setWindowOpacity: vi.fn<() => void>() }
  startSession(testSession('member', { id: 1 }))
  vi.stubGlobal('hostBridge', host)
  setPartySkillShortcut(1, 12, 'F1')
  setPartySkillShortcut(1, 7, 'F2')
  setPartySkillShortcut(1, 7, '')
  setPartySkillShortcut(2, 9, 'F3')

  registerStoredPartySkillShortcuts()
  desktopBridge.setWindowOpacity(80)
  expect(host.registerSkillShortcuts).toHaveBeenCalledWith([{ skillId: 12, accelerator: 'F1' }])
  expect(host.setWindowOpacity).toHaveBeenCalledWith(0.8)
})

test("an overlay's size and position are merged, apart from other overlays", () => {
  mergeOverlayWindowBounds('clan', { width: 300, height: 200 })
  mergeOverlayWindowBounds('clan', { x: 0, y: -40, width: undefined })
  expect(getOverlayWindowBounds('clan')).toEqual({ x: 0, y: -40, width: 300, height: 200 })
  expect(getOverlayWindowSize('party')).toStrictEqual({})
})

test("the newest chats are kept with their last messages, for their own clan's user", () => {
  const messages = Array.from({ length: 61 }, (_, index) => index)
  const chats = Array.from({ length: 31 }, (_, updatedAt) => ({ updatedAt, messages }))
  saveAssistantChats(chats)
  expect(localStorage).toHaveLength(0)

  startSession(testSession('member', { tenant: { slug: 'demo' } }))
  saveAssistantChats(chats)
  expect(assistantChatsKey()).toBe('vokra::ai-assistant-chats::demo::1')
  expect(loadAssistantChats()).toHaveLength(30)
  expect(loadAssistantChats()[0]).toEqual({ updatedAt: 30, messages: messages.slice(1) })
  expect(chats[0]).toEqual({ updatedAt: 0, messages })

  startSession(testSession('member', { tenant: { slug: 'other' } }))
  expect(loadAssistantChats()).toEqual([])
})
