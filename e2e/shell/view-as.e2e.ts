import { STORAGE_KEYS } from '@/store/storageKeys'
import { toast } from '../support/controls'
import { expect, test } from '../support/test'
import { HOUR_MS, logOut, viewingAsMember } from './frame'

test('a read-only session warns on a write and ends by itself', async ({ page, signIn, sandbox }) => {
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
  const storage = { [STORAGE_KEYS.USER]: JSON.stringify(sandbox.signIn('member')) }
  await signIn('sysadmin', '/admin/settings', { storage })
  await expect(page.getByRole('banner')).toContainText('Administrator')
})
