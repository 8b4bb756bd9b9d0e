/*
 * Checks which release notes a user is offered after signing in, depending on the version kept in
 * local storage. An older version is planted before the page loads, or none at all.
 */
import { STORAGE_KEYS } from '@/store/storageKeys'
import { expect, test } from '../support/test'

const KEY = STORAGE_KEYS.LAST_SEEN_APP_VERSION

test('an update shows the releases missed, once', async ({ page, signIn }) => {
  await signIn('member', '/feedback', { storage: { [KEY]: '2.25.0' } })
  const dialog = page.getByRole('dialog', { name: "What's new" })
  // A list demands exactly these headings in this order: newest first, without 2.25.0 itself.
  await expect(dialog.getByRole('heading', { level: 3 })).toHaveText(['v2.27.0', 'v2.26.0'])
  await dialog.getByRole('button', { name: 'Full changelog (8)' }).click()
  await expect(page.getByRole('main').getByRole('heading', { level: 2 })).toHaveCount(57)

  await page.reload()
  await expect(page.getByRole('heading', { name: 'Changelog' })).toBeVisible()
  await expect(dialog).toBeHidden()
})

test('the administrator, who has no changelog, is offered none', async ({ page, signIn }) => {
  await signIn('sysadmin', '/admin/settings', { storage: { [KEY]: '2.25.0' } })
  const dialog = page.getByRole('dialog', { name: "What's new" })
  await expect(dialog.getByRole('button')).toHaveText(['Got it'])
})

test('a fresh installation only notes its version', async ({ page, signIn }) => {
  await signIn('member', '/changelog')
  await expect.poll(() => page.evaluate((key) => localStorage.getItem(key), KEY)).not.toBeNull()
  // Has meaning only after the poll above: before the version is noted, a dialog could still be on
  // its way.
  await expect(page.getByRole('dialog')).toBeHidden()
})
