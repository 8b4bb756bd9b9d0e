/*
 * Drives the sysadmin's feedback console in a browser against a sandbox whose data the tests read
 * and change directly. The checks set what is on screen against the id in the address and the
 * calls that the sandbox recorded. A missing or wrong id is replaced in the address by that of a
 * listed row, so the expected addresses also tell which row was picked.
 */
import { ratingsOf } from '../../sandbox/assistant/data'
import { byId, cycle, insert } from '../../sandbox/core/collections'
import { feedbackOf } from '../../sandbox/feedback/data'
import { button, choose } from '../support/controls'
import { expect, NARROW, test } from '../support/test'

test('a closed request stays on screen and shows in its thread', async ({ page, signIn, signInElsewhere, sandbox }) => {
  const { title = '', userLogin } = byId(feedbackOf(sandbox.world), 6) ?? {}
  await signIn('sysadmin', '/admin/feedback')
  await expect(page).toHaveURL('/admin/feedback?id=6')
  await page.getByText('Error Stack').click()
  await expect(page.locator('pre')).toBeVisible()

  await choose(page, 'Request status', 'Closed')
  await expect(page.getByRole('listbox', { name: 'Requests' }).getByRole('option')).toHaveCount(1)
  await expect(page.getByRole('heading', { name: title })).toBeVisible()
  await expect(page).toHaveURL('/admin/feedback?id=6')
  // Neither the redirect to request 6 nor its closing may fetch that request by itself.
  expect(sandbox.requests('GET /user-feedback/6')).toEqual([])

  const author = await signInElsewhere(userLogin ?? '', '/feedback')
  await author.getByRole('option', { name: title }).click()
  await expect(author.getByRole('main').locator('ol > li')).toHaveCount(2)
})

test('a link fetches one request alone, and a wrong one gives way to the first row', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('sysadmin', '/admin/feedback?id=2')
  await expect(page.getByRole('combobox', { name: 'Request status' })).toContainText('Closed')
  // With no row selected, the first one still has tabindex 0, which keeps the list reachable by
  // Tab.
  await expect(page.getByRole('option', { selected: true })).toHaveCount(0)
  await expect(page.getByRole('option').first()).toHaveAttribute('tabindex', '0')
  expect(sandbox.requests('GET /user-feedback/2')).toHaveLength(1)

  await page.goto('/admin/feedback?id=999')
  await expect(page).toHaveURL('/admin/feedback?id=6')
})

test('on a phone the list comes first, whatever the address names', async ({ page, signIn }) => {
  await page.setViewportSize(NARROW)
  await signIn('sysadmin', '/admin/feedback')
  await expect(page).toHaveURL('/admin/feedback?id=6')
  // The address names request 6 at this point, yet a row can be clicked after the reload, so the
  // list is what comes up.
  await page.reload()
  await page.getByRole('option').first().click()
  await button(page, 'Back').click()
  await expect(page.getByRole('listbox', { name: 'Requests' })).toBeVisible()
})

test('the ratings keep their rows while more are loading', async ({ page, signIn, sandbox }) => {
  const ratings = ratingsOf(sandbox.world)
  // Tops the ratings up to 24, so that a page of 20 leaves four for "Show more".
  while (ratings.length < 24) insert(ratings, cycle(ratings, ratings.length - 4))
  await signIn('sysadmin', '/admin/feedback?tab=ai&id=1')
  await expect(page).toHaveURL('/admin/feedback?tab=ai&id=24')
  await expect(page.getByText('75% of rated conversations went well')).toBeVisible()

  // Holding the answer back leaves time to see the 20 rows stay while the button is disabled.
  const release = sandbox.delayNext('GET /ai-assistant-ratings')
  await button(page, 'Show more').click()
  await expect(button(page, 'Show more')).toBeDisabled()
  await expect(page.getByRole('option')).toHaveCount(20)
  release()
  await expect(page.getByRole('option')).toHaveCount(24)

  await page.getByRole('tab', { name: 'Requests' }).click()
  // Rating 24's id must not be carried over to the other tab.
  await expect(page).toHaveURL('/admin/feedback?id=6')
})
