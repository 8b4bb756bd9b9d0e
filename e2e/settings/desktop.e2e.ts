import { expect, test } from '../desktop/test'

test('the companion installer is downloaded inside the program', async ({ desktop }) => {
  const main = await desktop.signIn('member', '/tools/vandrel')
  await main.getByRole('button', { name: 'Download', exact: true }).click()
  await expect.poll(() => JSON.stringify(desktop.shell.downloads)).toContain('/Vandrel-Setup.exe')
  expect(desktop.shell.openedLinks).toEqual([])
})
