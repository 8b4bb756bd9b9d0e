/*
 * Checks the party statistics table and its filters. Sorting is read from aria-sort, while
 * filtering is judged by the queries the sandbox recorded, as these show both when the page asks
 * and what it asks for.
 */
import { button, choose } from '../support/controls'
import { expect, test } from '../support/test'

test('the table sorts in a cycle and groups by type, with the total last', async ({ page, signIn }) => {
  await signIn('member', '/parties/statistics')
  const rows = page.locator('tbody tr')
  await expect(rows.last()).toContainText('Total')
  // Three clicks on one header run through the cycle and end unsorted, with the total row last
  // after each.
  for (const order of ['descending', 'ascending', 'none']) {
    await button(page, 'Kills').click()
    await expect(page.getByRole('columnheader', { name: 'Kills' })).toHaveAttribute('aria-sort', order)
    await expect(rows.last()).toContainText('Total')
  }
  await button(page.getByRole('table'), 'Party').click()
  await expect(rows.filter({ hasText: 'No type' })).toContainText('Parties: 1')
  await expect(rows.last()).toContainText('Total')
})

test('a range filters once it has both ends, and drops the chosen events', async ({ page, signIn, sandbox }) => {
  await signIn('member', '/parties/statistics')
  const queries = () => sandbox.requests('GET /parties/statistics').map(({ query }) => query)
  await choose(page, 'All events', /Siege/)
  await page.keyboard.press('Escape')
  await expect(page.getByText('Events selected: 1')).toBeVisible()
  await expect.poll(() => queries().at(-1)).toMatchObject({ eventIds: [expect.any(String)] })

  await page.getByRole('combobox', { name: 'All time' }).click()
  await page
    .getByRole('button', { name: /^10 \w+ \d{4}$/ })
    .first()
    .click()
  // The first day alone already drops the chosen event, before the range is complete.
  await expect(page.getByText('Events selected: 1')).toBeHidden()
  await page.getByRole('button', { name: /^20 \w+ \d{4}$/ }).click()
  // Exactly one query may carry min_date. A request sent after the first day alone would add
  // another entry and fail the comparison.
  await expect
    .poll(() => queries().filter((query) => 'min_date' in query))
    .toEqual([{ min_date: expect.stringMatching(/-10$/), max_date: expect.stringMatching(/-20$/) }])
})
