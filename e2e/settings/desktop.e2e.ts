/*
 * Drives the desktop program through a signed-in window and checks what reaches the host shell: an
 * installer has to end up among its downloads, and a link without a handler has to end in an error
 * message.
 */
import { expect, test } from '../desktop/test'

test('the companion installer is downloaded inside the program', async ({ desktop }) => {
  const main = await desktop.signIn('member', '/tools/vandrel')
  await main.getByRole('button', { name: 'Download', exact: true }).click()
  await expect.poll(() => desktop.shell.downloads).toEqual([expect.stringMatching(/\.exe$/)])
  expect(desktop.shell.openedLinks).toEqual([])
})

test('a link to the bot that no program opens is not said to be open', async ({ desktop }) => {
  // Set before signing in, so the press already meets a host that cannot open http links.
  desktop.shell.unhandledProtocols = ['http:']
  const main = await desktop.signIn('member', '/profile-settings?tab=connections')
  await main.getByRole('button', { name: 'Link Telegram' }).click()
  await expect(main.locator('[data-toast]')).toHaveText(/That didn’t work\. Try again\./)
})
