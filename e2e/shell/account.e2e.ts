/*
 * Covers the password and two-factor settings of an account, from the forced change of a temporary
 * password to a sign-in with a recovery code. The dialogs are worked through by their labels, and
 * the user stored in the sandbox tells whether a password has really changed. Steps build on each
 * other within a test: codes read from a dialog are used again after logging out.
 */
import { readFile } from 'node:fs/promises'
import { PASSWORD, TWO_FACTOR_CODE } from '../../sandbox/accounts'
import { toast } from '../support/controls'
import { expect, test } from '../support/test'
import { logOut, submitSignIn } from './frame'

test('a temporary password must be changed before anything else', async ({ page, signIn, sandbox }) => {
  await signIn('temporary', '/changelog')
  const dialog = page.getByRole('dialog', { name: 'Change Your Password' })
  const submit = dialog.getByRole('button', { name: 'Change Password' })
  await expect(submit).toBeDisabled()
  // Neither Escape nor a click in the corner may close the dialog; the fields below could not be
  // filled if one did.
  await page.keyboard.press('Escape')
  await page.mouse.click(5, 5)

  await dialog.getByLabel('Current Password').fill('wrong')
  await dialog.getByLabel('New Password').fill('fresh123')
  await dialog.getByLabel('Confirm Password').fill('fresh123')
  await submit.click()
  await expect(toast(page, 'danger')).toContainText('The current password is wrong.')

  // Reading the user fails from here on, so the dialog has to close on the strength of the
  // accepted change alone.
  sandbox.failNext('GET /users/me', { times: Infinity })
  await dialog.getByLabel('Current Password').fill(PASSWORD)
  await submit.click()
  await expect(dialog).toBeHidden()
  expect(sandbox.user('temporary').password).toBe('fresh123')
})

test('two-factor sign-in is switched on, and a downloaded code signs in', async ({ page, signIn, sandbox }) => {
  await signIn('member', '/profile-settings?tab=security')
  await page.getByRole('button', { name: 'Turn on' }).click()
  const dialog = page.getByRole('dialog')
  await expect(dialog.getByRole('img', { name: 'QR code' })).toBeVisible()
  await dialog.getByLabel('Enter the 6-digit code').fill(TWO_FACTOR_CODE)
  const answer = sandbox.delayNext('POST /users/me/2fa/enable')
  await dialog.getByRole('button', { name: 'Turn on' }).click()
  // Closed while the answer is held. Once it arrives the dialog has to be open again with the
  // recovery codes, or two-factor would be on without the user having seen them.
  await dialog.getByRole('button', { name: 'Close' }).click()
  await expect(dialog).toBeHidden()
  answer()

  const downloading = page.waitForEvent('download')
  await dialog.getByRole('button', { name: 'Download .txt' }).click()
  const download = await downloading
  const codes = await dialog.getByRole('listitem').allTextContents()
  expect(download.suggestedFilename()).toBe('tarnwick-recovery-codes.txt')
  // The file holds the name, an empty line, then one code per line in the order of the dialog,
  // with a line break after the last.
  expect(await readFile(await download.path(), 'utf8')).toBe(`Tarnwick\n\n${codes.join('\n')}\n`)
  await dialog.getByRole('button', { name: 'I saved them' }).click()

  await logOut(page)
  await submitSignIn(page, 'member')
  await page.getByRole('button', { name: 'Use a recovery code' }).click()
  // Taken from the dialog before logging out, so this shows that the codes on display are the ones
  // the server accepts.
  await page.getByLabel('Code', { exact: true }).fill(codes[0] ?? '')
  await page.getByRole('button', { name: 'Verify' }).click()
  await expect(page).toHaveURL('/events')
})

test('recovery codes are renewed and shown once, then two-factor is switched off', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('twofactor', '/profile-settings?tab=security')
  const dialog = page.getByRole('dialog')
  const renew = page.getByRole('button', { name: 'New recovery codes' })

  await renew.click()
  await dialog.getByLabel('Code from the app').fill(TWO_FACTOR_CODE)
  await dialog.getByRole('button', { name: 'Create new codes' }).dblclick()
  await dialog.getByRole('button', { name: 'I saved them' }).click()
  // A second set would have voided the one on show.
  expect(sandbox.requests('POST /users/me/2fa/recovery-codes')).toHaveLength(1)
  await renew.click()
  // Reopening has to start at the empty form, with neither the earlier code nor the earlier set on
  // show.
  await expect(dialog.getByLabel('Code from the app')).toHaveValue('')
  await dialog.getByRole('button', { name: 'Cancel' }).click()
  await expect(dialog).toBeHidden()

  await page.getByRole('button', { name: 'Turn off' }).click()
  const confirm = dialog.getByRole('button', { name: 'Turn off' })
  await dialog.getByLabel('Code or recovery code').fill(TWO_FACTOR_CODE)
  // A valid code is not enough: the button stays disabled until the password is filled in too.
  await expect(confirm).toBeDisabled()
  await dialog.getByLabel('Password', { exact: true }).fill('wrong')
  await confirm.click()
  await expect(toast(page, 'danger')).toContainText('Wrong password')
  // Only the password is filled in again, so the code must have stayed in its field after the
  // refusal.
  await dialog.getByLabel('Password', { exact: true }).fill(PASSWORD)
  await confirm.click()
  await expect(page.getByRole('button', { name: 'Turn on' })).toBeVisible()
})

test('a member changes their password', async ({ page, signIn, sandbox }) => {
  await signIn('member', '/profile-settings?tab=security')
  // The same locator first unfolds the form and then submits it. It is looked up at each click, so
  // just one button may bear this name at either moment.
  const change = page.getByRole('button', { name: 'Change Password' })
  await change.click()
  await page.getByLabel('Current Password').fill(PASSWORD)
  await page.getByLabel('New Password').fill('fresh123')
  await page.getByLabel('Confirm Password').fill('fresh123')
  await change.click()

  // The emptied field shows that the change was accepted, so the stored password can be read
  // without polling.
  await expect(page.getByLabel('New Password')).toHaveValue('')
  expect(sandbox.user('member').password).toBe('fresh123')
})
