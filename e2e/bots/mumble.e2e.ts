/*
 * Tests the Mumble settings page: its live tree, its form and who may open it. State reaches the
 * page in two ways, through one request at the start and then through pushes over an open
 * connection, which the sandbox can trigger. The form tests compare what was typed with what is
 * sent, also while a second session changes the same settings.
 */
import { pushMumbleState } from '../../sandbox/bots/controls'
import { button } from '../support/controls'
import { expect, test } from '../support/test'

const ROUTE = '/settings/mumble'

test('a pushed state redraws the tree without a request', async ({ page, signIn, sandbox }) => {
  await signIn('leader', ROUTE)
  await expect(page.getByText('17 online')).toBeVisible()
  // A push reaches only pages that are connected, so the connection must stand before the first
  // one.
  await expect.poll(() => sandbox.connections().length).toBe(1)

  // Keyed by user id: 7 sits in channel 0, and the same 7 in the talking list marks the name in
  // the tree.
  const users = { 7: { name: 'Nightjar', ch: 0, self_deaf: true } }
  pushMumbleState(sandbox, { status: 'Connected', channels: { 0: 'War room' }, users, talking: [7] })
  await expect(page.getByText('1 online')).toBeVisible()
  await expect(page.locator('[data-talking="true"]')).toHaveText('Nightjar')
  await expect(page.locator('[data-mark]')).toHaveCount(2)

  pushMumbleState(sandbox, { status: `Error: ${'the server refuses every connection '.repeat(5)}` })
  const reason = page.getByText(/^Error: the server/)
  // The repeated text is far wider than its place. A difference of 0 means that it wraps instead
  // of running over the edge.
  expect(await reason.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0)
  // The one request is the first load, so both redraws came from the pushes alone.
  expect(sandbox.requests('GET /mumble-bot/state')).toHaveLength(1)
})

test('the switch saves the whole form, edits included', async ({ page, signIn, sandbox }) => {
  await signIn('leader', ROUTE)
  await expect(page.getByLabel('Certificate (base64)')).toHaveCSS('-webkit-text-security', 'disc')
  await page.getByLabel('Port', { exact: true }).fill('')
  // Typed key by key into the emptied field, and the value must still go out as the number 7000,
  // not as text.
  await page.getByLabel('Port', { exact: true }).pressSequentially('7000')
  await page.getByLabel('Mumble Server Host').fill('talk.example.com')
  await page.getByText('Enable Bot', { exact: true }).click()
  await expect(page.getByText('Mumble bot settings saved')).toBeVisible()
  // Save was never pressed. Turning the switch off sends isActive as false together with the
  // edited host and port.
  expect(sandbox.requests('PUT /mumble-bot/setting')).toMatchObject([
    { body: { isActive: false, host: 'talk.example.com', port: 7000, password: '', certificate: expect.any(String) } },
  ])
})

test("what is typed outlasts another leader's change, and Save writes nothing over it", async ({
  page,
  signIn,
  signInElsewhere,
  sandbox,
}) => {
  await signIn('leader', ROUTE)
  await page.getByLabel('Mumble Server Host').fill('talk.example.com')
  const other = await signInElsewhere('leader', ROUTE)
  const saves = () => sandbox.requests('PUT /mumble-bot/setting')
  await other.getByLabel('Server Password').fill('nightfall')
  await button(other, 'Save').click()
  await expect.poll(saves).toHaveLength(1)

  // Pretends that the connection went and came back, upon which the page picks up the other
  // leader's password without a reload. The host typed here must survive that.
  await page.evaluate(() => ['offline', 'online'].forEach((type) => dispatchEvent(new Event(type))))
  await expect(page.getByLabel('Server Password')).toHaveValue('nightfall')
  await expect(page.getByLabel('Mumble Server Host')).toHaveValue('talk.example.com')

  // This second change is not announced to the first page, which still shows the earlier password
  // when it saves.
  await other.getByLabel('Server Password').fill('daybreak')
  await button(other, 'Save').click()
  await expect.poll(saves).toHaveLength(2)
  await button(page, 'Save').dblclick()
  await expect(page.getByText('Mumble bot settings saved')).toBeVisible()
  // Skips the two saves of the other session. One entry remains, so the double click saved once,
  // and it carries daybreak although the page last showed nightfall.
  expect(saves().slice(2)).toMatchObject([{ body: { host: 'talk.example.com', password: 'daybreak' } }])
})

test('a setting that failed to load does not pass for an empty one', async ({ page, signIn, sandbox }) => {
  sandbox.failNext('GET /mumble-bot/setting', { status: 500, times: Infinity })
  // Installed before the page loads, so that the page's timers run on the clock the test controls.
  await page.clock.install()
  await signIn('leader', ROUTE)
  // Each round jumps five seconds ahead to use up the waits between attempts, then looks only
  // briefly, so that the next jump comes soon.
  await expect(async () => {
    await page.clock.fastForward(5000)
    await expect(page.getByText('Could not load the bot settings.')).toBeVisible({ timeout: 200 })
  }).toPass()
})

for (const login of ['member', 'otherleader'])
  test(`${login} is sent to the settings`, async ({ page, signIn }) => {
    await signIn(login, ROUTE)
    // The pattern ends at settings, so staying on the Mumble page wouldn't match.
    await expect(page).toHaveURL(/\/settings$/)
  })
