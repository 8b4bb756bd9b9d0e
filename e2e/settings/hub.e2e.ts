/*
 * Walks through the clan settings pages against a sandbox server, and checks both the screen and
 * the requests that the sandbox recorded. Tests change sandbox data directly, hold an answer with
 * delayNext or refuse one with failNext, and arm these before the action that sends the request.
 * The number of requests matters as much as the screen, since double clicks and untouched fields
 * must not send extra ones.
 */
import { toast } from '../support/controls'
import { PICTURE_PATH } from '../support/pictures'
import { expect, test } from '../support/test'

// The const assertion keeps each pair a tuple, so cards is a number; without it both parts would
// be typed as string or number.
for (const [login, cards] of [
  ['leader', 8],
  ['otherleader', 7],
  ['partyleader', 2],
  ['member', 1],
] as const) {
  test(`the hub shows ${login} ${cards} cards`, async ({ page, signIn }) => {
    await signIn(login, '/settings')
    await expect(page.getByRole('main').locator('h2')).toHaveCount(cards)
    // Pressed from the keyboard, so the card has to answer the space bar and not just a click.
    await page.getByRole('main').getByRole('button', { name: 'Shortcuts' }).press('Space')
    await expect(page).toHaveURL('/shortcuts')
  })
}

test('a square picture is cropped into the logo, and saving keeps unknown keys', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/settings')
  await page.getByRole('button', { name: 'Edit clan data' }).click()
  const form = page.getByRole('dialog', { name: 'Edit Clan Data' })
  const crop = page.getByRole('dialog', { name: 'Crop the logo' })
  const choose = () => form.getByLabel('Clan Logo').setInputFiles(PICTURE_PATH)
  await choose()
  await crop.getByRole('button', { name: 'Cancel' }).click()
  // Cancelling must leave the field ready for the same file: the second choice has to bring the
  // crop dialog back.
  await choose()

  const stage = crop.getByRole('application')
  // The picture starts half a stage above the top edge. The drag goes far past the bottom, yet the
  // top must stop at 0%, or an empty strip would open above the picture.
  await expect(stage.locator('img')).toHaveAttribute('style', /top: -50%/)
  await stage.hover()
  await page.mouse.down()
  await page.mouse.move(700, 2000)
  await page.mouse.up()
  await expect(stage.locator('img')).toHaveAttribute('style', /top: 0%/)
  await stage.press('+')
  await expect(crop.getByRole('slider')).toHaveValue('1.1')
  await crop.getByRole('slider').fill('2')
  await crop.getByRole('button', { name: 'Save logo' }).dblclick()
  // naturalWidth reads the pixels of the image itself, so 96 is the width of the saved logo and
  // not its size on the screen.
  await expect(form.getByRole('img', { name: 'Clan Logo' })).toHaveJSProperty('naturalWidth', 96)
  expect(sandbox.requests('POST /settings/clan-logo')).toHaveLength(1)

  const save = form.getByRole('button', { name: 'Save', exact: true })
  // Spaces alone must count as an empty name.
  await form.getByLabel('Clan Name').fill('  ')
  await save.click()
  await expect(form.getByText('Required field')).toBeVisible()
  await form.getByLabel('Clan Name').fill('Ember Court')
  await save.click()
  await expect(page.getByRole('main').getByRole('img', { name: 'Ember Court clan logo' })).toBeVisible()
  await expect(page.getByText('Ember Court')).toHaveCount(2)
  // Matching an array also fixes its length, so just one PUT went out and the blank name was not
  // sent. The form never touched motto or goldName, and both must still be in the body.
  expect(sandbox.requests('PUT /settings/*')).toMatchObject([
    { body: { meta: { motto: 'Hold the line', goldName: null } } },
  ])
})

test('allowances are sent when switched, typed and stepped', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/ai-extract-access')
  const row = page.getByRole('group', { name: 'Isolde' })
  const limit = row.getByLabel('Weekly limit')
  const toggle = () => row.getByText('Granted').click()

  await toggle()
  await expect(limit).toHaveValue('10')
  // Leaving the field without an edit must send nothing: the list at the end has no second 10 at
  // this place.
  await limit.focus()
  await limit.blur()
  await limit.fill('4')
  await limit.blur()
  await expect(row).toContainText('0 / 4')
  await row.getByRole('button').first().click()
  await expect(row).toContainText('0 / 5')
  // Switching off sends null, and switching on again starts from 10, not from the last limit of 5.
  await toggle()
  await expect(limit).toBeDisabled()
  await toggle()
  await expect(limit).toHaveValue('10')

  // The second press means what the switch shows by then.
  const answer = sandbox.delayNext('PUT /ai-extract/permissions/*')
  await toggle()
  await expect(row.getByRole('switch')).not.toBeChecked()
  // Pressed while the answer to the first press is still held. It has to send 10, because the
  // switch already shows off.
  await toggle()
  answer()
  await expect.poll(() => sandbox.requests('PUT /ai-extract/permissions/*')).toHaveLength(7)
  // In order: switched on 10, typed 4, stepped 5, off null, on 10, then the two quick presses null
  // and 10.
  expect(sandbox.requests('PUT /ai-extract/permissions/*')).toMatchObject(
    [10, 4, 5, null, 10, null, 10].map((weeklyLimit) => ({ body: { weeklyLimit } })),
  )
})

test("a refused limit outlives a search, and a retyped one does not hide another leader's change", async ({
  page,
  signIn,
  sandbox,
}) => {
  const isolde = sandbox.user('subleader')
  isolde.aiExtractWeeklyLimit = 7
  await signIn('leader', '/ai-extract-access')
  const limit = page.getByRole('group', { name: 'Isolde' }).getByLabel('Weekly limit')
  sandbox.failNext('PUT /ai-extract/permissions/*', { status: 500 })
  await limit.fill('4')
  // Moving to the search box takes the focus from the limit, which sends the 4 that is refused;
  // the search then hides the row.
  await page.getByRole('searchbox').fill('Brannoc')
  await expect(toast(page, 'danger')).toBeVisible()
  await expect(limit).toBeHidden()
  await page.getByRole('searchbox').clear()
  // A row that started afresh from the server's value would show 7 here.
  await expect(limit).toHaveValue('4')

  await limit.fill('7')
  await limit.blur()
  // Written straight into the sandbox, as another leader's change would be. The page can learn of
  // it only after the change to Brannoc below, and must then show 20 instead of the retyped 7.
  isolde.aiExtractWeeklyLimit = 20
  await page.getByRole('group', { name: 'Brannoc' }).getByText('Granted').click()
  await expect(limit).toHaveValue('20')
})

test('a leader requests a service', async ({ page, signIn }) => {
  await signIn('otherleader', '/services')
  await page.getByRole('button', { name: 'Connect', exact: true }).click()
  // Matches just the first digit of the date, so the day of the run does not matter.
  await expect(page.getByText(/Request sent on \d/)).toBeVisible()
  await expect(page.getByRole('button', { name: 'Connect', exact: true })).toBeHidden()
})

test('the status is read again after Reregister and every 30 seconds', async ({ page, signIn, sandbox }) => {
  // Installed before the page loads, so that its timers run on the clock which is moved below.
  await page.clock.install()
  await signIn('leader', '/system-status')
  const reads = () => sandbox.requests('GET /healthcheck').length
  await page.getByRole('button', { name: 'Reregister' }).first().dblclick()
  await expect(toast(page, 'success')).toContainText('Bot reregistered successfully')
  // One read on opening and one after Reregister make 2, and the thirty seconds add the third. The
  // double click must still post once.
  await expect.poll(reads).toBe(2)
  expect(sandbox.requests(/^POST .*reregister$/)).toHaveLength(1)
  await expect(page.getByRole('button', { name: 'Refresh' })).toBeEnabled()
  await page.clock.fastForward(30_000)
  await expect.poll(reads).toBe(3)
})
