/*
 * Exercises the assistant's chat panel, from a pasted screenshot to confirmed actions, ratings and
 * the daily limit. A test opens the panel with openPanel, asks through the helpers it returns, and
 * checks the page beside the requests recorded by the sandbox. Conversations are kept in
 * localStorage, which is why tests reload the page, copy the storage or open a second tab. Delayed
 * and failed answers bring out the states between a question and its reply.
 */
import type { Locator } from '@playwright/test'
import type { AssistantAskRequest } from '@/api/records/assistant'
import { assistantLimitsOf } from '../../sandbox/assistant/data'
import { expect, test } from '../support/test'
import { launcher, openPanel } from './panel'

const ASK = 'POST /ai-assistant/ask'
const CONFIRM = 'POST /ai-assistant/actions/confirm'

/**
 * Draws one PNG in the page, half as high as it is wide, and puts it on a made-up clipboard as
 * many times as asked. It has to run in the browser, where canvas, DataTransfer and ClipboardEvent
 * exist. The event bubbles, so a handler on the field or on an element around it receives it. With
 * the default width the picture is 60 by 30.
 */
function pastePictures(field: Locator, count: number, width = 60) {
  return field.evaluate(
    async (element, options) => {
      const canvas = new OffscreenCanvas(options.width, options.width / 2)
      canvas.getContext('2d')?.fillRect(0, 0, 40, 20)
      const file = new File([await canvas.convertToBlob()], 'shot.png', { type: 'image/png' })
      const clipboardData = new DataTransfer()
      for (let index = 0; index < options.count; index++) clipboardData.items.add(file)
      element.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }))
    },
    { count, width },
  )
}

test('a question with a screenshot gets a rich answer, and only the text is stored', async ({
  page,
  signIn,
  sandbox,
}) => {
  // As on a page served without TLS.
  await page.addInitScript(() => Reflect.deleteProperty(Crypto.prototype, 'randomUUID'))
  await signIn('leader', '/changelog?from=test')
  const { panel, composer, log, button } = await openPanel(page)
  // Four pictures are pasted where three may be attached, so one is turned away. The third is
  // removed before the first, which leaves the middle one.
  await pastePictures(composer, 4, 3000)
  await expect(panel.getByText('You can attach up to 3 screenshots')).toBeVisible()
  await button('Remove screenshot 3').click()
  await button('Remove screenshot 1').click()
  // No text was typed; the question expected below is the one put in for a lone screenshot.
  await composer.press('Enter')

  await expect(log.getByRole('table').getByRole('row')).toHaveCount(4)
  await expect(log.locator('ul ul li')).toHaveCount(2)
  await expect(log.getByText('Cardinal', { exact: true }).last().locator('img')).toBeVisible()
  await expect(log.getByRole('link')).toHaveText(['statistics page'])
  await expect(panel.getByText('99 of 100 questions left today')).toBeVisible()

  // The images are split off so that the rest of the body can be compared exactly, which would
  // reveal an extra field.
  const { images, ...body } = (sandbox.requests(ASK)[0]?.body ?? {}) as Partial<AssistantAskRequest>
  expect(body).toEqual({
    messages: [{ role: 'user', content: "What's on the screenshot?" }],
    language: 'EN',
    page: '/changelog?from=test',
  })
  // The pasted PNG is sent as WebP, so the page has encoded it anew.
  expect(images).toEqual([expect.stringMatching(/^data:image\/webp/)])
  const size = await page.evaluate(async (src) => {
    const picture = Object.assign(new Image(), { src })
    await picture.decode()
    return [picture.width, picture.height]
  }, images?.[0])
  // A picture of 3000 by 1500 is reduced to 1600 by 800: the width is capped and the proportions
  // stay.
  expect(size).toEqual([1600, 800])

  await page.reload()
  await openPanel(page)
  // After a reload the conversation still tells how many screenshots it had, while their data is
  // absent from the storage.
  await expect(log.getByText('1 screenshot')).toBeVisible()
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('data:image')
})

test('an early Enter waits for the pasted screenshot', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/changelog')
  const { composer, button } = await openPanel(page)
  // Replaces createImageBitmap with one that waits for release, which keeps the picture in
  // preparation for as long as the test needs. A handle is used because a function can't be passed
  // out of the page as a value.
  const picture = await page.evaluateHandle(() => {
    const read = window.createImageBitmap
    let release = () => {}
    const released = new Promise<void>((resolve) => (release = resolve))
    window.createImageBitmap = (async (file: Blob) => released.then(() => read(file))) as typeof read
    return { release }
  })
  await composer.fill('What is this?')
  await pastePictures(composer, 1)
  await composer.press('Enter')
  // The early Enter is dropped, not queued: the text stays in the field and Enter has to be
  // pressed again once the picture is ready.
  await expect(composer).toHaveValue('What is this?')
  await expect(button('Send')).toBeDisabled()

  await picture.evaluate(({ release }) => release())
  await expect(button('Send')).toBeEnabled()
  await composer.press('Enter')
  await expect
    .poll(() => sandbox.requests(ASK))
    .toMatchObject([{ body: { messages: [{ content: 'What is this?' }], images: [expect.any(String)] } }])
})

test('an answer lands where it was asked, and a failure stays out of the history sent', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('member', '/changelog')
  const { log, ask, button } = await openPanel(page)
  await ask('please fail')
  await expect(log.getByText('Could not get an answer. Try again.')).toBeVisible()

  // The second answer is held while the user starts a new conversation and closes the panel, so it
  // arrives with another conversation current.
  const release = sandbox.delayNext(ASK)
  await ask('top kills')
  await expect(log.getByText('Thinking…')).toBeVisible()
  await button('New conversation').click()
  await expect(button('How many events did I miss this month?')).toBeVisible()
  await button('Conversations').click()
  await expect(button('Delete conversation')).toBeDisabled()
  await button('Close').click()
  release()

  await openPanel(page)
  await button('Conversations').click()
  // Four messages are two questions, the failure notice and the late answer, which proves that the
  // answer joined the conversation it belongs to.
  await button(/please fail.*4 messages/).click()
  await expect(log.getByRole('table')).toBeVisible()
  // This is the second question's body. Both questions are in it, but not the failure notice
  // between them.
  expect(sandbox.requests(ASK)[1]?.body).toMatchObject({
    messages: [{ content: 'please fail' }, { content: 'top kills' }],
  })
})

test('a card is confirmed by its token, once, and the page beneath shows the result', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/events')
  const { panel, ask, button } = await openPanel(page)
  await ask('Plan a rehearsal')
  await expect(button('Confirm')).toBeVisible()
  // A copy of the storage while the card still awaits its confirmation; it is put back further
  // down.
  const unconfirmed = await page.evaluate(() => ({ ...localStorage }))

  sandbox.failNext(CONFIRM, { status: 500 })
  await button('Confirm').click()
  await expect(panel.getByText('Could not do it.')).toBeVisible()
  await button('Confirm').dblclick()
  await expect(panel.getByRole('link', { name: 'Open' })).toHaveAttribute('href', /^\/events\/\d+$/)
  await expect(page.getByRole('list', { name: 'Events' })).toContainText('Siege rehearsal')
  // The first confirmation is the one made to fail, so it is skipped. One entry must remain,
  // although the button was clicked twice.
  expect(sandbox.requests(CONFIRM).slice(1)).toMatchObject([{ body: { token: expect.any(String) } }])

  await page.reload()
  await openPanel(page)
  await expect(panel.getByText('Done.', { exact: true })).toBeVisible()

  // With the older storage back, the card offers its button again after the reload. Confirming it
  // a second time gets "Already done." instead of another event.
  await page.evaluate((stored) => void Object.assign(localStorage, stored), unconfirmed)
  await page.reload()
  await openPanel(page)
  await button('Confirm').click()
  await expect(panel.getByText('Already done.')).toBeVisible()
})

test("a result's link to another site is not offered", async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/changelog')
  const { panel, ask, button } = await openPanel(page)
  await ask('Remind them')
  // The link starts with a slash like a path within the site, but a browser takes what follows the
  // two slashes for a host.
  sandbox.answerNext(CONFIRM, { kind: 'SEND_REMINDER', link: '//evil.example' })
  await button('Confirm').click()
  await expect(panel.getByText('Sent to 0 people.')).toBeVisible()
  await expect(panel.getByRole('link')).toHaveCount(0)
})

test('leaving a conversation offers its rating once', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/changelog')
  const { log, ask, button } = await openPanel(page)
  await ask('Book a spot')
  await expect(log.getByText('Lower hall (Sunken Temple)')).toBeVisible()
  await button('New conversation').click()
  await button('Bad conversation').click()
  await expect
    .poll(() => sandbox.requests('POST /ai-assistant/ratings'))
    .toMatchObject([{ body: { rating: 'DOWN', transcript: 'Q: Book a spot\n\nA: This spot is free tonight.' } }])

  // The same conversation is opened and left a second time, now that it has been rated.
  await button('Conversations').click()
  await button(/Book a spot/).click()
  await button('New conversation').click()
  // The greeting has to appear first; checked too early, a missing button would prove nothing.
  await expect(log.getByText('I answer questions about your clan')).toBeVisible()
  await expect(button('Bad conversation')).toBeHidden()
})

test('a conversation is renamed by keyboard, and Escape gives the focus back', async ({ page, signIn }) => {
  await signIn('leader', '/changelog')
  const { panel, composer, ask, button } = await openPanel(page)
  await expect(composer).toBeFocused()
  await ask('First')
  await button('Conversations').click()
  await button('Rename conversation').focus()

  // Each row gives the text typed, the key that ends the typing and the title expected afterwards.
  // Escape and a blank name both keep "First", and " Second " is trimmed. The new text replaces
  // the old title rather than adding to it.
  for (const [typed, key, title] of [
    ['Dropped', 'Escape', 'First'],
    ['  ', 'Enter', 'First'],
    [' Second ', 'Enter', 'Second'],
  ] as const) {
    await page.keyboard.press('Enter')
    await page.keyboard.type(typed)
    await page.keyboard.press(key)
    await expect(panel.getByText(title, { exact: true })).toBeVisible()
    // The next round depends on this focus, because its Enter presses the button again.
    await expect(button('Rename conversation')).toBeFocused()
  }
  // During a rename Escape ends just the rename; with none under way it closes the panel.
  await page.keyboard.press('Escape')
  await expect(panel).toBeHidden()
  await expect(launcher(page)).toBeFocused()
})

test("two tabs keep each other's conversations", async ({ page, signIn, context }) => {
  await signIn('leader', '/changelog')
  // A page of the same context shares localStorage with the first one, as two tabs of a browser
  // do.
  const otherPage = await context.newPage()
  await otherPage.goto(page.url())
  const first = await openPanel(page)
  const second = await openPanel(otherPage)
  await second.button('Conversations').click()

  await first.ask('From the first tab')
  // The other tab's open list picks up the new conversation without a reload.
  await expect(second.button(/From the first tab.*2 messages/)).toBeVisible()
  await second.ask('From the second tab')
  await expect(second.log.getByRole('table')).toBeVisible()

  await page.reload()
  await openPanel(page)
  // The helpers from before the reload still work, since locators look their elements up at each
  // use.
  await first.button('Conversations').click()
  await expect(first.button(/From the/)).toHaveCount(2)
})

test('the daily limit is counted and explained', async ({ page, signIn, sandbox }) => {
  // With a limit of one, the first question leaves 0 of 1 and the second meets the explanation.
  assistantLimitsOf(sandbox.clan).member = 1
  await signIn('member', '/changelog')
  const { panel, ask, button } = await openPanel(page)
  await ask('Hello')
  await expect(panel.getByText('0 of 1 questions left today')).toHaveCSS('color', 'rgb(255, 191, 0)')
  await button('Which reports are not checked yet?').click()
  await expect(panel.getByText("You have used all of today's questions.")).toBeVisible()
})

test('a split draft is handed to the settings page', async ({ page, signIn }) => {
  await signIn('leader', '/changelog')
  const { panel, ask, button } = await openPanel(page)
  await ask('Tune the split')
  await button('Open the settings with these changes').click()
  await expect(page).toHaveURL('/drop-split-new/settings')
  await expect(panel).toBeHidden()
  await expect(page.getByRole('textbox', { name: 'Own damage weight' })).toHaveValue('80')
  // The draft's values are filled in but not yet saved, so the button is enabled.
  await expect(page.getByRole('button', { name: 'Save settings' })).toBeEnabled()
})

test('a clan without the service has no launcher', async ({ page, signIn }) => {
  await signIn('otherleader', '/changelog')
  // The heading shows that the page has been drawn; on an empty page the launcher would count as
  // hidden at once.
  await expect(page.getByRole('heading', { name: 'Changelog' })).toBeVisible()
  await expect(launcher(page)).toBeHidden()
})
