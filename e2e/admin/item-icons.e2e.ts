/*
 * Takes one item through the icon console, from a refused duplicate to its deletion, and then
 * opens the list with categories named in the address. What a form saved is read from the sandbox,
 * because trimmed names and a cleared grade show there exactly. The category test follows the same
 * choice from a wide screen to a narrow one.
 */
import { itemIconsOf } from '../../sandbox/item-icons/data'
import { button, choose, dialog, toast } from '../support/controls'
import { PICTURE_PATH } from '../support/pictures'
import { expect, NARROW, test } from '../support/test'

test('an item is refused as a duplicate, added, edited without a new file and deleted', async ({
  page,
  signIn,
  sandbox,
}) => {
  // Searches afresh at each call, so that polling can wait for the save; until then it gives
  // undefined.
  const saved = () => itemIconsOf(sandbox.world).find(({ name }) => name === 'Elven Bow')
  await signIn('sysadmin', '/admin/item-icons')
  await button(page, 'Add item').click()
  await page.getByPlaceholder('Mithril Ore', { exact: true }).fill('Mithril Ore')
  await button(page, 'Add').click()
  await expect(page.getByText('Upload an icon or paste a link')).toBeVisible()

  const link = page.getByPlaceholder('or paste an image link')
  const file = page.locator('input[type=file]')
  // A file and a link displace each other: after the link is typed the button offers an upload
  // again, and the second file empties the link field.
  await file.setInputFiles(PICTURE_PATH)
  await link.fill(`${sandbox.url}/favicon.png`)
  await expect(button(page, 'Upload a file')).toBeVisible()
  await file.setInputFiles(PICTURE_PATH)
  await expect(link).toHaveValue('')
  await button(page, 'Add').click()
  await expect(toast(page, 'danger')).toContainText('An item with this name already exists')

  await page.getByPlaceholder('Mithril Ore', { exact: true }).fill(' Elven Bow ')
  // The commas cut this into four pieces, two of them blank; the other two are saved, trimmed.
  await page.getByRole('textbox', { name: 'Other names' }).fill(' Лук , , Ельфійський,')
  await choose(page, 'Category', /^Bow$/)
  await choose(page, 'Grade', /^D$/)
  await button(page, 'Add').click()
  await expect.poll(saved).toMatchObject({ aliases: ['Лук', 'Ельфійський'], category: 'bow', grade: 'D' })
  const iconUrl = saved()?.iconUrl

  await button(page, 'Edit: Elven Bow').click()
  await choose(page, 'Category', 'Resource')
  await button(page, 'Save').click()
  // Moving from Bow to Resource clears grade D, while the icon stays without a new upload.
  await expect.poll(saved).toMatchObject({ category: 'resource', grade: null, iconUrl })

  await button(page, 'Delete: Elven Bow').click()
  await dialog(page, 'Delete item').getByRole('button', { name: 'Delete' }).click()
  await expect(page.getByRole('row', { name: 'Elven Bow' })).toBeHidden()
})

test('categories come from the address, and become chips on a phone', async ({ page, signIn }) => {
  // The unknown name is dropped, the repeated bow counts once, and Sword comes before Bow despite
  // the order given here.
  await signIn('sysadmin', '/admin/item-icons?category=bow,unknown,sword,bow')
  await expect(page.getByRole('navigation', { name: 'Categories' }).locator('[aria-current]')).toHaveText([
    'Sword2',
    'Bow1',
  ])

  await page.setViewportSize(NARROW)
  await expect(page.getByText('Weapons · Sword')).toBeVisible()
  await button(page, 'Remove').first().click()
  await expect(page).toHaveURL('/admin/item-icons?category=bow')
})
