/*
 * Checks how the frame leads to the pages: which entries a role sees, where addresses end up, what
 * shows while code or data is late, and how the layout follows the window. Lateness is made by
 * hand, with a promise that a route waits on or with delayNext, and is ended only after the state
 * in between has been seen.
 */
import { button } from '../support/controls'
import { expect, NARROW, test } from '../support/test'
import { sidebar, sidebarEntry } from './frame'

const SHARED = ['Drop Splitting', 'Drop split (NEW)', 'Budget', 'Guides', 'Locations', 'Settings']

const SIDEBARS = {
  leader: ['Events', 'My Party', 'Parties Management', 'Members', 'Recruiting', ...SHARED, 'Status', 'Tools'],
  coleader: ['Events', 'Parties Management', 'Members', 'Recruiting', ...SHARED, 'Status', 'Tools'],
  subleader: ['Events', 'My Party', 'All Parties', 'Recruiting', ...SHARED, 'Tools'],
  member: ['Events', 'My Party', 'All Parties', ...SHARED, 'Tools'],
}

for (const [login, entries] of Object.entries(SIDEBARS)) {
  test(`the sidebar of ${login}`, async ({ page, signIn }) => {
    await signIn(login, '/changelog')
    // Given an array, toHaveText wants exactly these buttons in this order, so a new entry has to
    // be added to the lists of the roles that see it.
    await expect(sidebar(page).getByRole('button')).toHaveText([...entries, 'Collapse'])
  })
}

test('a change of role reaches the sidebar without a reload', async ({ page, signIn, sandbox }) => {
  await signIn('member', '/changelog')
  // The connection has to be open before the push, or the message would reach nobody.
  await expect.poll(() => sandbox.connections()).toHaveLength(1)
  await expect(sidebar(page)).toContainText('Ashen Crown')

  sandbox.user('member').role = 'CCL'
  // The message carries no role, so the page has to fetch the new one, which is why the data is
  // changed first.
  sandbox.push('ROLE_CHANGED', {})
  await expect(sidebarEntry(page, 'Members')).toBeVisible()
})

test('a switched-off feature is locked, and its address says so', async ({ page, signIn }) => {
  await signIn('otherleader', '/guides/how-to-write')
  await expect(page.getByText('This section is turned off')).toBeVisible()

  const budget = sidebarEntry(page, 'Budget')
  await expect(budget).toHaveAttribute('title', 'Not available for your clan')
  // force skips the wait for an enabled target, so the press is really made on the locked entry.
  await budget.click({ force: true })
  await expect(page).toHaveURL('/guides/how-to-write')
})

test('addresses that lead elsewhere', async ({ page, signIn }) => {
  await signIn('leader', '/bots/mumble')
  await expect(page).toHaveURL('/settings/mumble')
  // For a clan leader both of these have to end at the events page.
  for (const address of ['/admin/tenants', '/boost-check/constructor']) {
    await page.goto(address)
    await expect(page).toHaveURL('/events')
  }
})

test('the chosen entry and a progress bar show while the next page loads', async ({ page, signIn }) => {
  // Holds the chunk until resolve is called, which keeps the page in the moment between the press
  // and the new content.
  const chunk = Promise.withResolvers<void>()
  await page.route('**/assets/SystemStatus-*.js', (route) => chunk.promise.then(() => route.continue()))
  await signIn('otherleader', '/guides')
  await expect(page.getByText('This section is turned off')).toBeVisible()

  await sidebarEntry(page, 'Status').click()
  const progress = page.getByRole('progressbar', { name: 'Loading page' })
  await expect(progress).toBeVisible()
  await expect(sidebarEntry(page, 'Status')).toHaveAttribute('aria-current', 'page')
  // The old page stays in view until the next one is ready, instead of giving way to an empty
  // area.
  await expect(page.getByText('This section is turned off')).toBeVisible()

  chunk.resolve()
  await expect(progress).toBeHidden()
  // Text in a status region is meant for screen readers and need not be visible, so it only has to
  // be attached.
  await expect(page.getByRole('status').getByText('Status', { exact: true })).toBeAttached()
  await expect(page.getByText('This section is turned off')).toBeHidden()
})

test('Back finds a list where it was left, even if the list comes late', async ({ page, signIn, sandbox }) => {
  // The low window makes the list longer than its area, so that there is a scroll position to
  // lose.
  await page.setViewportSize({ width: 1440, height: 500 })
  await signIn('leader', '/parties')
  const party = page.getByRole('list', { name: 'All Parties' }).getByRole('button').last()
  await party.waitFor()
  await page.getByRole('main').evaluate((area) => area.scrollTo(0, area.scrollHeight))
  // The box is measured from the window's edge, so the same box after going back means the same
  // scroll position.
  const place = await party.boundingBox()
  await party.click()
  await button(page, 'Manage members').click()
  await expect(party).toBeHidden()

  // Armed before going back and for every later read, so the list is still missing when the page
  // returns. Restoring the position at once would find nothing to scroll.
  const release = sandbox.delayNext('GET /parties', { times: Infinity })
  await page.goBack()
  await expect(page.getByRole('main').locator('[aria-busy]')).toBeVisible()
  release()
  await expect.poll(() => party.boundingBox()).toEqual(place)
})

test('the sidebar collapses at medium widths and becomes a menu on a phone', async ({ page, signIn }) => {
  await signIn('leader', '/changelog')
  await expect(sidebarEntry(page, 'Collapse')).toBeVisible()
  await page.setViewportSize({ width: 1024, height: 800 })
  await sidebarEntry(page, 'Recruiting').click()
  await expect(sidebarEntry(page, 'Applications')).toBeVisible()
  await sidebarEntry(page, 'Collapse').click()
  await expect(sidebarEntry(page, 'Expand')).toBeVisible()

  await page.setViewportSize(NARROW)
  await expect(sidebar(page)).toBeHidden()
  await expect(page.getByRole('navigation', { name: 'Main navigation' }).getByRole('button')).toHaveCount(5)

  const menuButton = page.getByRole('button', { name: 'Menu', exact: true })
  await menuButton.click()
  await expect(sidebar(page)).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(sidebar(page)).toBeHidden()

  await menuButton.click()
  // Tools just unfolds and leaves the menu open; choosing the page below it navigates and closes
  // the menu.
  await sidebarEntry(page, 'Tools').click()
  await sidebarEntry(page, 'Vandrel').click()
  await expect(page).toHaveURL('/tools/vandrel')
  await expect(sidebar(page)).toBeHidden()
})

test('the layout follows the window where media queries change late', async ({ page, signIn }) => {
  // In Safari and Firefox a kept list has its old answer until it reports the change, after the window's "resize". Here
  // it learns nothing unless somebody listens, or the page might be drawn again by chance and hide a missed change.
  await page.addInitScript(() => {
    const matchMedia = window.matchMedia.bind(window)
    window.matchMedia = (query) => {
      const list = matchMedia(query)
      // A copy taken when the list is made. It stays as it is until a change event reaches a
      // listener added through the list.
      let { matches } = list
      const listen = list.addEventListener.bind(list)
      list.addEventListener = (...listener: Parameters<typeof listen>) => {
        // Registered ahead of the caller's listener, so that the copy is already new when the
        // caller reads it.
        listen('change', (change) => (matches = change.matches))
        listen(...listener)
      }
      // A property on the list itself hides the live getter of its prototype.
      return Object.defineProperty(list, 'matches', { get: () => matches })
    }
  })
  await signIn('leader', '/changelog')
  await expect(sidebar(page)).toBeVisible()
  await page.setViewportSize(NARROW)
  await expect(page.getByRole('button', { name: 'Menu', exact: true })).toBeVisible()
})

test('the start address shows the loading state until the events page is there', async ({ page, signIn }) => {
  const chunk = Promise.withResolvers<void>()
  await page.route('**/assets/Events-*.js', (route) => chunk.promise.then(() => route.continue()))
  await signIn('member', '/')
  // The address changes while the chunk is still held, so the redirect must not wait for the
  // page's code.
  await expect(page).toHaveURL('/events')
  await expect(page.getByRole('main')).toHaveText('Loading...')
  chunk.resolve()
  await expect(page.getByRole('main')).toContainText('Castle Siege')
})
