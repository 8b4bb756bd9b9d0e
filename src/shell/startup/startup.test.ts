/*
 * Checks the startup guards and the idle prefetch by what they leave behind: the address, an
 * event's default action, the number of loads. Only stubbed globals are undone after each test;
 * the side button guard's listeners stay on the window for the tests that follow.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { lazyUnit } from '@/hooks/lazyUnit'
import { startIdlePrefetch } from '@/utils/idlePrefetch'
import { lazyPage } from '../routes/lazyPage'
import { claimChunkReload } from './chunkReloadGuard'
import { installFileDropGuard } from './fileDropGuard'
import { rewriteHashRoute } from './hashRoute'
import { installSideButtonGuard } from './sideButtonGuard'

afterEach(() => vi.unstubAllGlobals())

// A route in the fragment replaces the whole address, so the old path and its query go too. The
// last three fragments do not match and leave the address as it was.
test.each([
  ['/old?x=1#/events?tab=1', '/events?tab=1'],
  ['/old#/', '/'],
  ['/old#//evil.example', '/old#//evil.example'],
  ['/old#/\\evil.example', '/old#/\\evil.example'],
  ['/guides/1#comments', '/guides/1#comments'],
])('the address %s becomes %s', (address, rewritten) => {
  history.replaceState(null, '', address)
  rewriteHashRoute()
  expect(location.pathname + location.search + location.hash).toBe(rewritten)
})

test('a window reloads for a failed chunk at most once in ten seconds', () => {
  // A stored value that is no time must not block the first reload. After the one granted at 100
  // s, 104 s is too soon and 111 s is late enough.
  sessionStorage.setItem('chunk-reload-at', 'not a time')
  expect([100_000, 104_000, 111_000].map((now) => claimChunkReload(now))).toEqual([true, false, true])
})

test('only the side buttons of the mouse are cancelled', () => {
  installSideButtonGuard()
  // `dispatchEvent` returns false once a cancelable event has been cancelled, so the filter keeps
  // the buttons that the guard lets by.
  const passes = (button: number) =>
    document.body.dispatchEvent(new MouseEvent('mouseup', { button, cancelable: true }))
  expect([0, 1, 2, 3, 4].filter(passes)).toEqual([0, 1, 2])
})

test.each(['dragover', 'drop'])('at %s, files that no field takes are refused', (type) => {
  installFileDropGuard()
  // This element cancels the event itself, as a field that takes files does.
  const field = document.body.appendChild(document.createElement('div'))
  field.addEventListener(type, (event) => event.preventDefault())
  const textField = document.body.appendChild(document.createElement('input'))
  const effectAt = (target: Element, ...types: string[]) => {
    const dataTransfer = { types, dropEffect: 'copy' }
    const event = Object.assign(new Event(type, { bubbles: true, cancelable: true }), { dataTransfer })
    target.dispatchEvent(event)
    return [event.defaultPrevented, dataTransfer.dropEffect]
  }
  expect(effectAt(document.body, 'Files')).toEqual([true, 'none'])
  expect(effectAt(document.body, 'text/plain')).toEqual([false, 'copy'])
  // Here the cancelling is the field's own; the untouched `copy` shows that the guard stayed out
  // of it.
  expect(effectAt(field, 'Files')).toEqual([true, 'copy'])
  expect(effectAt(textField, 'Files')).toEqual([true, 'none'])
  // A picture from another page: the field takes its address.
  expect(effectAt(textField, 'text/html', 'Files')).toEqual([false, 'copy'])
})

test('the prefetch runs once, one file at a time, goes on after a failure, and takes in the parts of pages', async () => {
  // Idle time comes at once, so only the pending loads can hold up the order.
  vi.stubGlobal('requestIdleCallback', (task: () => void) => task())
  const unit = { Page: () => null }
  const firstLoad = Promise.withResolvers<typeof unit>()
  const first = vi.fn<() => Promise<typeof unit>>(() => firstLoad.promise)
  const part = vi.fn<() => Promise<typeof unit>>(async () => unit)
  const second = vi.fn<() => Promise<typeof unit>>(async () => {
    // The part becomes known only while its page loads, so the prefetch must also take in what is
    // added during its run.
    lazyUnit(part)
    return unit
  })
  // `second` is registered twice and still expected to load once.
  for (const load of [first, second, second]) lazyPage(load, 'Page')

  startIdlePrefetch()
  startIdlePrefetch()
  expect(second).not.toHaveBeenCalled()

  // The first load has been pending until now, which is why the second had not begun.
  firstLoad.reject(new Error('offline'))
  await vi.waitFor(() => expect(part).toHaveBeenCalled())
  expect([first, second, part].map((load) => load.mock.calls.length)).toEqual([1, 1, 1])
})
