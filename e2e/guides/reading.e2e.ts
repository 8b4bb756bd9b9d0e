/*
 * Follows readers and authors through the guide pages: reading, rating, commenting, editing
 * details, deleting and undoing. Many steps first make the sandbox refuse a request and then
 * repeat the action, which shows that a failure leaves the page usable. Request counts complement
 * the visible checks where the page alone could not tell one call from two.
 */
import { expect, test } from '../support/test'

test('a reader bookmarks, rates, comments and jumps, but cannot edit', async ({ page, signIn, sandbox }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  // The address asks for the editor, yet a member must get the plain reading view.
  await signIn('member', '/guides/1?edit=1')

  sandbox.failNext('POST /guides/1/save', { status: 500 })
  await button('Save guide').click()
  await expect(page.getByText('Could not change your saved guides')).toBeVisible()
  await button('Save guide').click()
  await expect(button('Remove from saved')).toBeVisible()
  // Also passes when the button does not exist, so it comes after checks that prove the guide has
  // been drawn.
  await expect(button('Edit guide')).toBeHidden()

  const stars = page.getByRole('group', { name: 'Rating' })
  await stars.getByRole('button').nth(1).click()
  await expect(page.getByText('8 ratings')).toBeVisible()
  sandbox.failNext('POST /guides/1/rate', { status: 500 })
  await stars.getByRole('button').nth(4).click()
  // Two stars were pressed before the click as well, so the count below would prove little without
  // first waiting for the second request. After the refusal, five stars fall back to two.
  await expect.poll(() => sandbox.requests('POST /guides/1/rate')).toHaveLength(2)
  await expect(stars.getByRole('button', { pressed: true })).toHaveCount(2)

  await page.getByPlaceholder('Share your thoughts').fill('  See you there ')
  await page.keyboard.press('Enter')
  const comment = page.getByRole('listitem').filter({ hasText: 'See you there' })
  // A double click must leave one like: neither counted twice nor taken back by the second click.
  await comment.getByRole('button', { name: 'Like comment' }).dblclick()
  await expect(comment.getByRole('button', { pressed: true })).toHaveText('1')
  // Another comment on the page can be deleted too, hence the search inside this comment's own
  // list item.
  await expect(button('Delete comment')).toHaveCount(2)
  await comment.getByRole('button', { name: 'Delete comment' }).click()
  await expect(comment).toHaveCount(0)

  await button('Who stands where').click()
  await expect(page.getByRole('heading', { name: 'Who stands where', exact: true })).toBeInViewport()
  // Saving, rating and commenting must not count as further views.
  expect(sandbox.requests('POST /guides/1/view')).toHaveLength(1)
})

test('a half-written comment outlives a failed reread, and stays with its guide', async ({ page, signIn, sandbox }) => {
  const comment = page.getByPlaceholder('Share your thoughts')
  await signIn('member', '/guides/1')
  // Moves by links within the app, which leaves three history entries: guide 1, the list and the
  // second guide.
  await page.getByRole('main').getByRole('link', { name: 'Guides' }).click()
  await page.locator('h2 button').first().click()
  await comment.fill('I think that')
  // Anchored at both ends, so it matches reads of a single guide and not the list or the writes
  // below a guide.
  const read = /^GET \/guides\/\d+$/
  // Set only once the comment box of the second guide could be filled, so both first reads have
  // succeeded. From here on, every reread fails.
  sandbox.failNext(read, { status: 400, times: Infinity })
  const stars = page.getByRole('group', { name: 'Rating' }).getByRole('button')
  // Rating is what makes the page read the guide again.
  await stars.nth(2).click()
  // The two guides, then the reread and its three repetitions.
  await expect.poll(() => sandbox.requests(read).length).toBe(6)
  // Typed key by key at the end, because `fill` would replace the draft and hide its loss.
  await comment.press('End')
  await comment.pressSequentially(' the left gate')
  await expect(comment).toHaveValue('I think that the left gate')
  await expect(stars.and(page.locator('[aria-pressed=true]'))).toHaveCount(3)

  // Two steps back skip the list and land on guide 1, whose comment box must not show the other
  // guide's draft.
  await page.evaluate(() => history.go(-2))
  await expect(page).toHaveURL('/guides/1')
  await expect(comment).toHaveValue('')
})

test('details edited on the Saved tab show on the card', async ({ page, signIn }) => {
  await signIn('leader', '/guides')
  await page.getByRole('tab', { name: 'Saved' }).click()
  // The tag narrows the list to one card; a click on "More actions" with several matches would be
  // an error.
  await page.getByRole('button', { name: '#Healer' }).click()
  await page.getByRole('button', { name: 'More actions' }).click()
  await page.getByRole('menuitem', { name: 'Edit Details' }).click()
  await page.getByLabel('Title').fill('Healing under fire')
  await page.getByRole('button', { name: 'Save', exact: true }).click()
  await expect(page.getByRole('heading', { name: 'Healing under fire' })).toBeVisible()
})

test('a member deletes their own guide only, and a refusal keeps the question open', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('member', '/guides')
  // A card counts as the member's own when it offers "More actions".
  const ownCard = page.getByRole('listitem').filter({ has: page.getByRole('button', { name: 'More actions' }) })
  const draftCard = ownCard.filter({ hasText: 'Draft' })
  // Waits for the list to be drawn. The check for zero cards without "Wren" would pass at once on
  // an empty page.
  await expect(draftCard).toBeVisible()
  await expect(ownCard.filter({ hasNotText: 'Wren' })).toHaveCount(0)
  await draftCard.getByRole('button', { name: 'More actions' }).click()
  await page.getByRole('menuitem', { name: 'Delete' }).click()

  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Delete' })
  // Refuses the first deletion only. The dialog has to stay open for the same button to be clicked
  // again.
  sandbox.failNext('DELETE /guides/6', { status: 500 })
  await confirm.click()
  await expect(page.getByText('Failed to delete guide')).toBeVisible()
  await confirm.click()
  await expect(page.getByText('Guide deleted successfully')).toBeVisible()
  await expect(draftCard).toHaveCount(0)
})

test("the author undoes the assistant's change", async ({ page, signIn }) => {
  await signIn('partyleader', '/guides/3')
  await page.getByRole('button', { name: 'Undo changes' }).click()
  await expect(page.getByText('Notes from last week')).toBeVisible()
  await expect(page.getByText('The assistant changed this guide')).toBeHidden()
})

test('the how-to is built in, with its outline and pictures', async ({ page, signIn, sandbox }) => {
  await signIn('member', '/guides/how-to-write')
  await expect(page.getByRole('navigation', { name: 'In this guide' }).getByRole('button')).toHaveCount(11)
  await expect(page.getByRole('main').locator('img[src$=".webp"]')).toHaveCount(4)
  // The text is shown without asking the server for any guide.
  expect(sandbox.requests('GET /guides/*')).toEqual([])
})
