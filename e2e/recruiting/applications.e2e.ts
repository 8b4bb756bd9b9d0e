/*
 * Follows recruiting applications from arrival to decision, with the chat and notes beside them,
 * and then the party posts and the statistics. Much of it is about timing: delayNext holds a
 * request open while the test types, switches or decides, and release lets the answer reach a page
 * that has moved on. The message box is the usual witness, since a late answer must neither erase
 * new text nor bring back old. Some data is put straight into the sandbox, to play a player, a bot
 * or another leader.
 */
import type { Page } from '@playwright/test'
import { recruitingBotOf } from '../../sandbox/recruiting/bot'
import { fileApplication } from '../../sandbox/recruiting/controls'
import { entriesOf } from '../../sandbox/recruiting/data'
import { choose, toast } from '../support/controls'
import { expect, test } from '../support/test'

const card = (page: Page, name: string) => page.getByRole('button', { name: `Open application: ${name}` })
const messageBox = (page: Page) => page.getByPlaceholder('Message to the player')

test('an application arrives, is opened from its notification and decided', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/recruiting')
  await expect(page.getByText('2 new applications waiting')).toBeVisible()
  // The page must be connected before the application is filed, or its live arrival could be
  // missed.
  await expect.poll(() => sandbox.connections()).toHaveLength(1)
  fileApplication(sandbox, { nickname: 'Pipit', class: ['TITAN'] })
  await expect(card(page, 'Pipit')).toBeVisible()

  await page.getByRole('button', { name: 'Notifications' }).click()
  await page
    .getByRole('dialog')
    .getByRole('listitem')
    .filter({ hasText: 'Pipit' })
    .getByRole('button', { name: 'Open application' })
    .click()
  // The name has to begin with "Pipit", which keeps this panel apart from the question "Reject
  // Pipit?" opened over it.
  const panel = page.getByRole('dialog', { name: /^Pipit/ })
  await expect(panel.getByText('Aldric marked it Viewed')).toBeVisible()

  await panel.getByRole('button', { name: 'Reject' }).click()
  await page.getByRole('dialog', { name: 'Reject Pipit?' }).getByRole('button', { name: 'Reject' }).click()
  await expect(panel.getByText(/^Rejected by Aldric/)).toBeVisible()
  await panel.getByRole('button', { name: 'Reopen' }).click()
  await expect(panel.getByRole('button', { name: 'Accept' })).toBeEnabled()

  // Opening the panel added a step to the browser's history, so going back closes it.
  await page.goBack()
  await expect(panel).toBeHidden()
  // Exactly one request, although the application was rejected and reopened in between.
  expect(sandbox.requests('POST /recruiting/*/viewed')).toHaveLength(1)
})

test('unsent texts are kept per tab and through a failure', async ({ page, signIn, sandbox }) => {
  await signIn('partyleader', '/recruiting?application=5')
  const panel = page.getByRole('tabpanel')
  // The spaces are part of the check: the draft must come back exactly as typed, while the message
  // finally sent is trimmed.
  await messageBox(page).fill(' Hello ')
  await expect(page.getByRole('group', { name: 'Decision' })).toBeHidden()
  await page.getByRole('tab', { name: "Leaders' notes" }).click()
  await page.getByPlaceholder('Note for leaders').fill('Ask about gear')
  await page.keyboard.press('Enter')
  await expect(panel.getByRole('listitem').last()).toContainText('Ask about gear')
  await expect(page.getByPlaceholder('Note for leaders')).toHaveValue('')

  await page.getByRole('tab', { name: 'Chat with the player' }).click()
  // Armed after the note was sent, because notes go to the same path and the note would have used
  // up the failure.
  sandbox.failNext('POST /recruiting/5/events', { status: 400, code: 'RECRUITING_MESSAGE_FAILED' })
  await messageBox(page).press('Enter')
  await expect(toast(page, 'danger')).toContainText('The player blocked the bot')
  // A refused message stays in the box, spaces included, so that it can be sent again.
  await expect(messageBox(page)).toHaveValue(' Hello ')
  // A double click sends it once.
  await panel.getByRole('button', { name: 'Send' }).dblclick()
  // Being in the viewport is more than being present: the list must have scrolled to the new
  // message.
  await expect(panel.getByText('Brannoc via the bot')).toBeInViewport()
  // Skips the first two requests, the note and the refused message. What remains must be a single
  // message in spite of the double click.
  const sent = sandbox.requests('POST /recruiting/5/events').slice(2)
  expect(sent.map(({ body }) => body)).toEqual([{ kind: 'MESSAGE_OUT', text: 'Hello' }])
})

test('a message that finishes late leaves the next application alone', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/recruiting?application=5')
  // Keeps the send pending while the panel is closed and another application is opened.
  const release = sandbox.delayNext('POST /recruiting/5/events')
  await messageBox(page).fill('Hello')
  await page.keyboard.press('Enter')
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  await card(page, 'Emberlyn').click()
  // The next application starts empty and does not inherit the text still being sent.
  await expect(messageBox(page)).toHaveValue('')
  await messageBox(page).fill('Hello again')
  release()
  await expect(toast(page, 'success')).toContainText('Message sent')
  // The late success would normally clear the sent text, but this box now belongs to another
  // application.
  await expect(messageBox(page)).toHaveValue('Hello again')
})

test('an application accepted before it has been read keeps its panel', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/recruiting')
  // The anchors limit the delay to reads of one application: "GET /recruiting/5" matches, while
  // the list at "GET /recruiting" is still answered and its cards can appear.
  const release = sandbox.delayNext(/^GET \/recruiting\/\d+$/, { times: Infinity })
  await card(page, 'Emberlyn').click()
  await messageBox(page).fill('Welcome')
  await page.getByRole('button', { name: 'Accept' }).click()
  await expect(toast(page, 'success')).toContainText('Application accepted')
  // Accepting takes the card out of the list, yet the panel and its draft must stay, although the
  // details have not been read yet.
  await expect(card(page, 'Emberlyn')).toHaveCount(0)
  await expect(messageBox(page)).toHaveValue('Welcome')
  release()
  await expect(page.getByText(/^Accepted by Aldric/)).toBeVisible()
  // Checked again after the release, since the details arriving now could have reset the box.
  await expect(messageBox(page)).toHaveValue('Welcome')
})

test('what is typed during a send survives it, also across the tabs', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/recruiting?application=5')
  const release = sandbox.delayNext('POST /recruiting/5/events')
  await messageBox(page).fill('Hello')
  await page.keyboard.press('Enter')
  await page.getByRole('tab', { name: "Leaders' notes" }).click()
  await page.getByRole('tab', { name: 'Chat with the player' }).click()
  // fill replaces the whole text, so the box holds the message being sent followed by new words.
  // On success just the sent "Hello" and the space after it are taken off, leaving "When can you
  // play?".
  await messageBox(page).fill('Hello When can you play?')
  release()
  await expect(messageBox(page)).toHaveValue('When can you play?')
})

test('a player without a chat gets notes only, and an unknown id says so', async ({ page, signIn }) => {
  await signIn('leader', '/recruiting?application=4')
  await expect(page.getByText("You can't write to this player here")).toBeVisible()
  await expect(messageBox(page)).toBeHidden()
  await page.getByRole('button', { name: 'Write a note' }).click()
  await expect(page.getByText('No notes yet')).toBeVisible()

  // An id with no application behind it must give a message and not an empty panel.
  await page.goto('/recruiting?application=999')
  await expect(page.getByText("This application doesn't exist or was deleted.")).toBeVisible()
})

test('an empty list explains itself', async ({ page, signIn, sandbox }) => {
  await signIn('otherleader', '/recruiting')
  await expect(page.getByText('Connect your recruiting bot')).toBeVisible()
  await page.getByRole('tab', { name: 'Rejected' }).click()
  await expect(page.getByText('No rejected applications')).toBeVisible()
  await page.getByRole('searchbox').fill('nobody')
  await page.getByRole('button', { name: 'Clear filters' }).click()
  await expect(page.getByRole('searchbox')).toHaveValue('')

  // The bot has to be set on the clan of the account that is signed in, which need not be
  // sandbox.clan.
  const clan = sandbox.world.findAccount('otherleader')?.clan ?? sandbox.clan
  recruitingBotOf(clan).botUsername = 'dawn_bot'
  // The bot was changed directly in the data, so the page is loaded again to read it.
  await page.reload()
  await expect(page.getByRole('button', { name: 'Copy @dawn_bot' })).toBeVisible()
  await page.getByRole('button', { name: 'Recruiting bot settings: Not running' }).click()
  await expect(page).toHaveURL('/telegram-bot-settings#recruiting')
})

/**
 * Fills the shortest possible post and submits it. The locator it returns is looked up only when
 * used, so a caller may hold it before the post exists, as when the form is refused.
 */
async function startPost(page: Page, tab: string) {
  await page.getByRole('main').getByRole('tab', { name: tab }).click()
  await page.getByRole('button', { name: 'Create Post' }).click()
  await choose(page, 'Character Classes', 'Maestro')
  // A click outside the class list dismisses it before the button is pressed.
  await page.getByRole('heading', { name: 'Create Party Post' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Create Post' }).click()
  return page.getByRole('listitem', { name: 'Party post: Maestro' })
}

test('a party leader posts for their own party', async ({ page, signIn, sandbox }) => {
  await signIn('partyleader', '/recruiting')
  await expect(await startPost(page, 'My Requests')).toContainText('Night Owls')
  // The body names no party; the page expects the party leader's own, which the post above already
  // shows as Night Owls.
  expect(sandbox.requests('POST /recruiting').map(({ body }) => body)).toEqual([
    { class: ['MAESTRO'], primeTime: 'EVENING', withMumble: false, isMain: true, comment: '' },
  ])
})

test('a clan leader must choose the party, and an edit keeps it, with what another has changed', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/recruiting')
  const post = await startPost(page, 'Parties')
  const party = page.getByRole('combobox', { name: 'Party' })
  // The first submit was refused because a clan leader has no party filled in. The form stays
  // open, so choosing one and submitting again is enough.
  await expect(party).toHaveAttribute('aria-invalid', 'true')
  await choose(page, 'Party', 'Iron Vanguard')
  await page.getByRole('dialog').getByRole('button', { name: 'Create Post' }).click()

  await choose(page, 'Character class', 'Maestro')
  await page.keyboard.press('Escape')
  await post.getByRole('button', { name: 'Edit post' }).click()
  await expect(party).toBeDisabled()
  // The class filter no longer finds the post.
  Object.assign(entriesOf(sandbox.clan).at(-1) ?? {}, { class: ['TITAN'] })
  // The stored class is TITAN by now, though the form was opened with Maestro. Saving the
  // description must send the new class, together with the party from the locked field.
  await page.getByLabel('Description').fill('Crafter wanted')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByRole('dialog')).toBeHidden()
  expect(sandbox.requests('PUT /recruiting/*')).toMatchObject([
    { body: { partyId: 2, class: ['TITAN'], comment: 'Crafter wanted' } },
  ])
})

test('the statistics follow the applications', async ({ page, signIn }) => {
  await signIn('leader', '/recruiting/statistics')
  // The text is matched on the list as a whole, so its two items run together without a space.
  await expect(page.getByRole('list', { name: 'All Forms' })).toHaveText('Filled (78%)Abandoned (22%)')
  await expect(page.getByRole('progressbar').first()).toHaveAccessibleName('Cardinal')
})
