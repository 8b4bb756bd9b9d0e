import { expect, test } from '../desktop/test'
import { logOut, submitSignIn } from './frame'

test('logging out takes the shortcuts and overlays of the user from the host', async ({ desktop }) => {
  const main = await desktop.signIn('partyleader', '/changelog')
  await expect(main.getByRole('button', { name: 'Minimize' })).toBeVisible()
  await main.evaluate(() => {
    window.hostBridge?.registerClanSkillShortcuts([{ type: 'MASS_CLEANSE', accelerator: 'Ctrl+Q' }])
    window.hostBridge?.openGeneralSkillsWindow({})
  })
  await desktop.page('general')
  await expect.poll(() => desktop.holdsShortcut('Ctrl+Q')).toBe(true)

  await logOut(main)
  await expect.poll(() => desktop.holdsShortcut('Ctrl+Q')).toBe(false)
  await expect.poll(() => desktop.state('general')).toBeUndefined()

  await submitSignIn(main, 'member')
  await expect(main).toHaveURL(/#\/events$/)
})

test('an update shows its progress, and only a failed one can be dismissed', async ({ desktop }) => {
  const main = await desktop.signIn('member', '/changelog')
  await expect(main.getByRole('banner')).toBeVisible()
  const dialog = main.getByRole('dialog')
  const { updater } = desktop.shell

  updater.emit('download-progress', {
    percent: 50,
    transferred: 5_242_880,
    total: 10_485_760,
    bytesPerSecond: 1_048_576,
  })
  await expect(dialog).toContainText('5.0 MB / 10.0 MB')
  await main.keyboard.press('Escape')
  await expect(dialog).toContainText('1.0 MB/s')

  updater.emit('error', new Error('feed unreachable'))
  await expect(dialog).toContainText('feed unreachable')
  await expect(dialog.getByRole('button', { name: 'Close' })).toBeVisible()
  await main.keyboard.press('Escape')
  await expect(dialog).toBeHidden()
})
