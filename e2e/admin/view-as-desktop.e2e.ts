/*
 * Enters view-as from a tenant's roster in the desktop program and returns to the same tenant.
 */
import { expect, test } from '../desktop/test'
import { button } from '../support/controls'
import { actOn } from './console'

test('the desktop program enters and leaves view-as', async ({ desktop }) => {
  const main = await desktop.signIn('sysadmin', '/admin/tenants/demo')
  await actOn(main, 'Wren', 'View as')
  await button(main, 'Open').click()
  await expect(main.getByRole('status').filter({ hasText: 'View only' })).toContainText('Wren')
  // The desktop program keeps its route after the #, so the pattern is tied to the end of the
  // address.
  await expect(main).toHaveURL(/#\/events$/)

  await button(main, 'Back to admin').click()
  await expect(main.getByRole('heading', { name: 'Ashen Crown' })).toBeVisible()
  await expect(main).toHaveURL(/#\/admin\/tenants\/demo$/)
})
