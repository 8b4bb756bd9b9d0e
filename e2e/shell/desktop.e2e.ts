/*
 * Checks that the desktop host gives back what it holds for a user when that user goes, be it by
 * logging out, by leaving view-as or by an expired session. occupyHost fills the host and waits
 * until it holds everything, so that an empty host in expectReleasedHost means a release. The last
 * test feeds the updater's events by hand and follows the dialog.
 */
import type { Page } from '@playwright/test'
import type { Desktop } from '../desktop/desktop'
import { expect, test } from '../desktop/test'
import { logOut, submitSignIn, viewingAsMember } from './frame'

/** What a user can leave with the host: keys taken from the whole system, and overlays above the game. */
async function occupyHost(desktop: Desktop, main: Page) {
  await expect(main.getByRole('button', { name: 'Minimize' })).toBeVisible()
  // The optional calls do nothing if the bridge is absent; the waits below would then fail.
  await main.evaluate(() => {
    window.hostBridge?.registerClanSkillShortcuts([{ type: 'MASS_CLEANSE', accelerator: 'Ctrl+Q' }])
    window.hostBridge?.openGeneralSkillsWindow()
    window.hostBridge?.openPartySkillsWindow()
  })
  await desktop.page('general')
  await desktop.page('party')
  await expect.poll(() => desktop.holdsShortcut('Ctrl+Q')).toBe(true)
}

async function expectReleasedHost(desktop: Desktop) {
  await expect.poll(() => desktop.holdsShortcut('Ctrl+Q')).toBe(false)
  // Both are read in one poll, so the two overlays have to be gone at the same moment.
  await expect.poll(() => [desktop.state('general'), desktop.state('party')]).toEqual([undefined, undefined])
}

test('logging out takes the shortcuts and overlays of the user from the host', async ({ desktop }) => {
  const main = await desktop.signIn('partyleader', '/changelog')
  await occupyHost(desktop, main)
  await logOut(main)
  await expectReleasedHost(desktop)

  await submitSignIn(main, 'member')
  // Another user starts at the events page, not at the changelog that the previous one had open.
  await expect(main).toHaveURL(/#\/events$/)
})

test('leaving view-as takes those of the viewed user too', async ({ desktop, sandbox }) => {
  const main = await desktop.signIn('member', '/changelog', viewingAsMember(sandbox))
  await occupyHost(desktop, main)
  await main.getByRole('button', { name: 'Back to admin' }).click()
  await expect(main).toHaveURL(/#\/admin\/settings$/)
  await expectReleasedHost(desktop)
})

test('an expiry that an overlay notices leads the main window to sign-in and back', async ({ desktop, sandbox }) => {
  const main = await desktop.signIn('partyleader', '/changelog')
  await occupyHost(desktop, main)
  // The overlay must have its list before the tokens expire, so that the refusal meets a repeated
  // read and not the first one.
  await expect((await desktop.page('party')).getByRole('listitem').first()).toBeVisible()
  sandbox.expireTokens('partyleader')
  // Only the overlays read their skills again, and so meet the refusal.
  await main.evaluate(() => window.hostBridge?.broadcastSkillUsage())

  await expect(main).toHaveURL(/#\/sign-in$/)
  await expectReleasedHost(desktop)
  await submitSignIn(main, 'partyleader')
  // The user whose session ran out returns to the page they were on.
  await expect(main).toHaveURL(/#\/changelog$/)
})

test('an update shows its progress, and only a failed one can be dismissed', async ({ desktop }) => {
  const main = await desktop.signIn('member', '/changelog')
  await expect(main.getByRole('banner')).toBeVisible()
  const dialog = main.getByRole('dialog')
  const { updater } = desktop.shell

  // With 1,048,576 bytes to the megabyte, 5,242,880 of 10,485,760 reads as 5.0 MB / 10.0 MB, and
  // the speed as 1.0 MB/s.
  updater.emit('download-progress', {
    percent: 50,
    transferred: 5_242_880,
    total: 10_485_760,
    bytesPerSecond: 1_048_576,
  })
  await expect(dialog).toContainText('5.0 MB / 10.0 MB')
  // Escape must not close the dialog while the download runs; the next line still finds its text.
  await main.keyboard.press('Escape')
  await expect(dialog).toContainText('1.0 MB/s')

  updater.emit('error', new Error('feed unreachable'))
  await expect(dialog).toContainText('feed unreachable')
  await expect(dialog.getByRole('button', { name: 'Close' })).toBeVisible()
  await main.keyboard.press('Escape')
  await expect(dialog).toBeHidden()
})
