/*
 * Covers sessions in which an administrator looks at the application as a clan's user, and the
 * ways back to the console. The tests get there by a clock moved forward, by Log Out, and from
 * stored data that has already expired.
 */
import { STORAGE_KEYS } from '@/store/storageKeys'
import { toast } from '../support/controls'
import { expect, test } from '../support/test'
import { HOUR_MS, logOut, viewingAsMember } from './frame'

test('a read-only session warns on a write and ends by itself', async ({ page, signIn, sandbox }) => {
  // Installed before the page loads, so that the timer for the end of the session runs on the
  // clock that `fastForward` moves.
  await page.clock.install()
  await signIn('member', '/changelog', viewingAsMember(sandbox, HOUR_MS))
  await expect(page.getByRole('status').filter({ hasText: 'View only' })).toContainText('Member · Night Owls')

  await page.getByRole('button', { name: 'Notifications' }).click()
  await page.getByRole('button', { name: 'Mark all as read' }).click()
  await expect(toast(page, 'warning')).toContainText('changes are off in this session')

  await page.clock.fastForward(HOUR_MS + 1000)
  await expect(page).toHaveURL('/admin/settings')
})

test('a session longer than a timer can hold lasts until Log Out', async ({ page, signIn, sandbox }) => {
  // Thirty days are 2,592,000,000 ms, above the 2,147,483,647 that a browser timer can hold; a
  // longer delay overflows and fires at once.
  await signIn('member', '/changelog', viewingAsMember(sandbox, 30 * 24 * HOUR_MS))
  await expect.poll(() => sandbox.connections()).toHaveLength(1)
  await expect(page.getByRole('button', { name: 'Back to admin' })).toBeVisible()

  await logOut(page)
  await expect(page).toHaveURL('/admin/settings')
  await expect(page.getByRole('banner')).toContainText('Administrator')
})

test('the console comes back when another window has stored the viewed user again', async ({
  page,
  signIn,
  sandbox,
}) => {
  const viewed = sandbox.signIn('member', { readOnly: true, expiresAt: new Date(Date.now() - 1000).toISOString() })
  // The stored user ran out a second ago, while the sign-in itself belongs to the administrator.
  await signIn('sysadmin', '/admin/settings', { storage: { [STORAGE_KEYS.USER]: JSON.stringify(viewed) } })
  await expect(page.getByRole('banner')).toContainText('Administrator')
  // In a page that loads again and again the menu would not stay open for long enough.
  await logOut(page)
  await expect(page).toHaveURL('/sign-in')
})
