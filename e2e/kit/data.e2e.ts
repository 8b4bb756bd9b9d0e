/*
 * Checks the table and tree demos of the showcase page through what a user sees. The table steps
 * build on each other: the sort order reached on the wide screen is still expected after the
 * window has been narrowed. The tree test reads its result from the browser alerts the demo
 * raises.
 */
import { allDrawn, demo, SHOWCASE } from '../showcase/helpers'
import { button } from '../support/controls'
import { expect, test } from '../support/test'

test('tables sort, select and page, and become labelled cards on a narrow screen', async ({ page, signIn }) => {
  await signIn('leader', SHOWCASE)
  await allDrawn(page)
  const sortable = demo(page, 'Table', 'Sortable Columns')
  // Given a list, the check needs exactly one row per score, in this order.
  const expectScores = (...scores: string[]) => expect(sortable.locator('tbody tr')).toContainText(scores)
  await button(sortable, 'Score').click()
  await expectScores('87', '92', '95')
  await button(sortable, 'Score').click()
  await expectScores('95', '92', '87')

  const selectable = demo(page, 'Table', 'Selectable Rows')
  // Row 2 was selected already, and row 1 is added behind it: the text follows the order of
  // selection.
  await selectable.locator('tbody').getByRole('checkbox').first().check()
  await expect(selectable).toContainText('Selected: 2, 1')
  await selectable.locator('thead').getByRole('checkbox').check()
  await selectable.locator('thead').getByRole('checkbox').uncheck()
  await expect(selectable).toContainText('Selected: None')

  const paged = demo(page, 'Table', 'With Pagination')
  await paged.getByRole('button').filter({ hasText: '5' }).click()
  // User 25 and a disabled "Next page" together show that page 5 is the last.
  await expect(paged).toContainText('user25@example.com')
  await expect(button(paged, 'Next page')).toBeDisabled()

  await page.setViewportSize({ width: 700, height: 900 })
  await expect(sortable.locator('thead')).toHaveCount(0)
  // Without a header, each row has to name its own values. The first is still 95, so the sort has
  // survived the resize.
  await expect(sortable.locator('tbody tr').first()).toMatchAriaSnapshot('- row /Score.*95/')
  // The third click on Score ends the sorting and restores the original order.
  await button(sortable, 'Score').click()
  await expectScores('95', '87', '92')
})

test('a tree reports a move, but not of a parent onto its child', async ({ page, signIn }) => {
  const alerts: string[] = []
  // With a listener in place, Playwright leaves each dialog open until it is answered, which would
  // block the page.
  page.on('dialog', (dialog) => {
    alerts.push(dialog.message())
    void dialog.accept()
  })
  await signIn('leader', SHOWCASE)
  await allDrawn(page)
  const tree = demo(page, 'Tree', 'Draggable')
  const node = (name: string) => tree.getByRole('treeitem', { name, exact: true })
  await tree.scrollIntoViewIfNeeded()
  // The forbidden move goes first, so an alert from it would stand ahead of the one expected.
  await node('Category A').dragTo(node('Item 2'))
  await node('Item 1').dragTo(node('Category B'))
  await expect.poll(() => alerts).toEqual(['Moved "1-1" to position "inside" of "2"'])
})
