/*
 * Checks the wording that buildNotificationText produces and the links that openTelegramContact
 * tries. The real translations are used, so a missing key or an unfilled placeholder in the
 * English texts fails here too.
 */
import { NotificationType } from '@tarnwick/common'
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import type { NotificationMetadata } from '@/api/records/notification'
import { i18n, switchLanguage } from '@/locales/i18n'
import { buildNotificationText } from './notificationContent'
import { openTelegramContact } from '@/store/openTelegramContact'

// The expected sentences are English, so the language is fixed before any test runs.
beforeAll(() => switchLanguage('en'))
afterEach(() => vi.unstubAllGlobals())

/**
 * The id and the empty createdAt only satisfy the type; the text is built from type and metadata.
 */
const textOf = (type: NotificationType, metadata?: NotificationMetadata) =>
  buildNotificationText({ id: 1, type, isRead: false, createdAt: '', metadata }, i18n.t)

test.each<[NotificationType, NotificationMetadata, string]>([
  ['MEMBER_ADDED', { memberName: 'Wren' }, 'Someone added Wren to a group'],
  ['ROLE_CHANGED', { role: 'PSL' }, 'Your role is now Party Sub-Leader'],
  [
    'RECRUITING_APPLICATION',
    { nickname: 'Wren', characterClass: ['TITAN', 'CARDINAL'] },
    'Wren applied: Titan, Cardinal',
  ],
  ['RECRUITING_APPLICATION', { username: '@wren', reason: 'message', text: 'Hi' }, '@wren: Hi'],
])('%s reads well', (type, metadata, message) => expect(textOf(type, metadata).message).toBe(message))

test('every type has a text without any metadata, and so has a type of a newer server', () => {
  for (const type of Object.values(NotificationType)) {
    // The pattern catches an unfilled placeholder, a raw key returned for a missing translation,
    // and a missing value printed as 'undefined'.
    expect(Object.values(textOf(type)).join()).not.toMatch(/{{|notifications\.|undefined/)
  }
  expect(textOf('SIEGE_WON' as NotificationType)).toEqual({ title: 'Notifications', message: '' })
})

test('a Telegram name cannot add to its links, and the web link stands in for a missing app', async () => {
  // Only the first call rejects, which stands for a system without a handler for the app link and
  // should lead to the web link.
  const openExternal = vi.fn<(url: string) => Promise<void>>().mockRejectedValueOnce(new Error('no handler'))
  vi.stubGlobal('hostBridge', { openExternal })

  openTelegramContact('@wren&start=x/y')

  // The second link is opened only after the rejection has been handled, hence the wait. Both
  // links must drop the '@' and encode '&', '=' and '/' as %26, %3D and %2F, so the whole name
  // stays one value.
  await vi.waitFor(() =>
    expect(openExternal.mock.calls).toEqual([
      ['tg://resolve?domain=wren%26start%3Dx%2Fy'],
      ['https://t.me/wren%26start%3Dx%2Fy'],
    ]),
  )
})
