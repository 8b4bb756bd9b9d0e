/*
 * Drives the notifications dialog against a sandbox server that can hold back, replace and push
 * answers. One test walks the list from its loading state through the filters to a followed link;
 * the other pushes a notification to an open page.
 */
import { notify } from '../../sandbox/notifications/data'
import { toast } from '../support/controls'
import { expect, test } from '../support/test'

test('notifications are filtered, marked as read and followed', async ({ page, signIn, sandbox }) => {
  // Held before the sign-in, so that the first read cannot finish before the loading state is
  // looked at.
  const answer = sandbox.delayNext('GET /notifications')
  await signIn('leader', '/changelog')
  await page.getByRole('button', { name: 'Notifications' }).click()
  const panel = page.getByRole('dialog', { name: 'Notifications' })
  const cards = panel.getByRole('listitem')
  await expect(panel.getByRole('status')).toBeVisible()
  await expect(panel.getByText('No notifications')).toBeHidden()
  answer()
  await expect(cards).toHaveCount(6)

  await cards.last().getByRole('button', { name: 'Mark as read' }).click()
  await expect(cards).toHaveCount(5)
  await panel.getByText('Show read').click()
  // Five unread ones were left, so nine means that four read ones joined them.
  await expect(cards).toHaveCount(9)
  await panel.getByRole('tab', { name: 'Recruiting' }).click()
  await expect(cards).toHaveCount(2)

  await panel.getByRole('button', { name: 'Open application' }).click()
  await expect(page).toHaveURL('/recruiting?application=1')
  await expect(panel).toBeHidden()
  await expect.poll(() => sandbox.requests('POST /notifications/1/mark-as-read')).toHaveLength(1)
})

test('a pushed notification shows a toast and raises the badge', async ({ page, signIn, sandbox }) => {
  await signIn('member', '/changelog')
  await expect(page.getByRole('banner').getByText('6', { exact: true })).toBeVisible()
  await expect.poll(() => sandbox.connections()).toHaveLength(1)

  // Set before the push, because the count is read again in answer to it; 100 then shows as 99+.
  sandbox.answerNext('GET /notifications/unread-count', { count: 100 })
  notify(sandbox, [sandbox.user('member')], 'ACTIVITY_REJECTED', { partyName: 'Night Owls' })
  await expect(toast(page, 'danger')).toContainText('Night Owls')
  await expect(page.getByRole('banner').getByText('99+')).toBeVisible()
})
