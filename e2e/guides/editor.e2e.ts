/*
 * Exercises the guide editor from the first line written to what the server receives and what
 * readers see drawn. Tests that need a known text place it in guide 1 through storeFirstGuide
 * before the editor reads it, then work on the sheet and compare the body of the content request
 * or the page. Two copies of a text run side by side: the one on the server, replaced by Save, and
 * the draft in local storage, which has to outlast reloads and failures but not a discard.
 */
import type { Page } from '@playwright/test'
import type { GuideNode } from '@/api/records/guide'
import { STORAGE_KEYS } from '@/store/storageKeys'
import { guidesOf } from '../../sandbox/guides/data'
import type { Sandbox } from '../../sandbox/server'
import { toast } from '../support/controls'
import { PICTURE_PATH } from '../support/pictures'
import { expect, NARROW, test } from '../support/test'

/**
 * The suffix is the guide's id. It has to agree with the key the app writes, or storedDraft would
 * give null and the checks for a removed draft would prove nothing.
 */
const DRAFT_KEY = `${STORAGE_KEYS.GUIDE_DRAFT}::1`

const sheet = (page: Page) => page.getByRole('textbox', { name: 'Guide Editor' })
/**
 * Exact, because names contain one another: Create would also find Create Guide.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const storedDraft = (page: Page) => page.evaluate((key) => localStorage.getItem(key), DRAFT_KEY)
const paragraph = (...content: GuideNode[]) => ({ type: 'paragraph', content })

/**
 * Replaces the whole document of the first guide, the one the tests open as /guides/1. The slice
 * makes it do nothing when there are no guides. Call it before the page reads the guide, or the
 * old text is shown.
 */
function storeFirstGuide(sandbox: Sandbox, ...content: GuideNode[]) {
  for (const guide of guidesOf(sandbox.clan).slice(0, 1)) guide.content = { type: 'doc', content }
}

test('a member creates, writes and publishes a guide', async ({ page, signIn, watchdog }) => {
  watchdog.allow(/youtube-nocookie/)
  // The player's address is answered with an empty page, so the test needs no network.
  await page.route(/youtube-nocookie/, (route) => route.fulfill({ body: '' }))
  await signIn('member', '/guides')
  await press(page, 'Create Guide')
  await page.getByLabel('Title').fill('Dagger basics')
  await page.getByLabel('Description').fill('Stay behind them')
  await page.getByRole('combobox', { name: 'Class' }).click()
  await page.getByRole('option', { name: 'Adventurer' }).click()
  // Stray commas and blanks belong to the input: creating the guide must cope with empty tags.
  await page.getByPlaceholder('comma-separated').fill('PvP, , Dagger,')
  await press(page, 'Generate cover')
  await expect(page.getByRole('textbox', { name: /Cover Image/ })).toHaveValue(/cover-/)
  await press(page, 'Create')
  await press(page, 'Start editing')

  await sheet(page).click()
  await press(page, 'Heading')
  // The line break ends the heading, so the second line becomes ordinary text. The address typed
  // without a scheme has to turn into an https link.
  await page.keyboard.type('Opening\nSee example.com first\n')
  await press(page, 'YouTube video')
  // Only the video's id may survive: the time in the address is gone from the frame's source
  // checked at the end.
  await page.getByPlaceholder('YouTube link').fill('https://youtu.be/abcdefghijk?t=4')
  await press(page, 'Insert')
  // The cursor goes back from the video to the paragraph, so that the tip block closes around the
  // text.
  await sheet(page).getByText('first').click()
  await press(page, 'Tip block')
  await press(page, 'Table')
  await press(page, 'Add row')
  await press(page, 'Icon')
  await press(page, 'Cardinal')
  const preview = page.getByRole('region', { name: 'Preview' })
  // A new table has three rows and one was added, all inside the tip block. The icon landing in a
  // th shows that the cursor waits in the header row after the insertion.
  await expect(preview.locator('[data-callout=tip] tr')).toHaveCount(4)
  await expect(preview.locator('th img[data-class=CARDINAL]')).toBeVisible()

  await press(page, 'Save')
  await press(page, 'Publish')
  await expect(page.getByText('This guide is a draft')).toBeHidden()
  await expect(page.getByRole('heading', { name: 'Opening' })).toBeVisible()
  await expect(page.getByRole('link', { name: 'example.com' })).toHaveAttribute('href', 'https://example.com')
  await expect(page.locator('iframe')).toHaveAttribute('src', 'https://www.youtube-nocookie.com/embed/abcdefghijk')
})

test('unsaved text survives a reload and a failed save', async ({ page, signIn, sandbox }) => {
  storeFirstGuide(sandbox, paragraph())
  // Reloading with unsaved changes makes the browser ask first. Once a page has a dialog listener,
  // the dialog must be answered, or the reload would hang.
  page.on('dialog', (dialog) => void dialog.accept())
  await signIn('leader', '/guides/1?edit=1')
  await sheet(page).fill('Hours of work')
  await expect(page.getByText('Unsaved changes')).toBeVisible()
  await page.reload()
  await press(page, 'Restore the draft')

  // Only the first save fails. Until one succeeds, the text has to remain both in the sheet and in
  // the stored draft.
  sandbox.failNext('PUT /guides/1/content', { status: 500 })
  await press(page, 'Save')
  await expect(page.getByText("Couldn't save the guide")).toBeVisible()
  await expect(sheet(page)).toHaveText('Hours of work')
  expect(await storedDraft(page)).toContain('Hours of work')

  await press(page, 'Save')
  await expect(page.getByRole('main')).toContainText('Hours of work')
  await expect.poll(() => storedDraft(page)).toBeNull()
})

test('the editor outlasts its guide', async ({ page, signIn, sandbox }) => {
  storeFirstGuide(sandbox, paragraph())
  await signIn('leader', '/guides/1?edit=1')
  await sheet(page).fill('Hours of work')

  // The pattern is matched against method and path, so it covers reading as well as saving guide
  // 1, and the word boundary keeps guide 10 out.
  sandbox.failNext(/ \/guides\/1\b/, { status: 404, times: Infinity })
  const reads = sandbox.requests('GET /guides/1').length
  // The browser events make the app read the guide again. Waiting for the count to rise ensures
  // that the 404 has been asked for while the editor is open.
  await page.evaluate(() => ['offline', 'online'].forEach((type) => window.dispatchEvent(new Event(type))))
  await expect.poll(() => sandbox.requests('GET /guides/1').length).toBeGreaterThan(reads)
  await press(page, 'Save')
  await expect(page.getByText("Couldn't save the guide")).toBeVisible()
  await expect(sheet(page)).toHaveText('Hours of work')

  await press(page, 'Cancel')
  await press(page, 'Discard')
  // The missing guide is reported only after the editor is left; before that, the message would
  // have cost the user their text.
  await expect(page.getByText('Guide not found')).toBeVisible()
})

test('a draft still on offer outlives a save, and the frame under the editor is out of reach', async ({
  page,
  signIn,
}) => {
  const draft = JSON.stringify({ type: 'doc', content: [paragraph({ type: 'text', text: 'Hours of work' })] })
  // A button that cannot take focus leaves document.activeElement where it was, so the comparison
  // tells whether the frame can be reached.
  const canFocusSidebar = () =>
    page
      .locator('nav button')
      .first()
      .evaluate((button) => {
        button.focus()
        return document.activeElement === button
      })
  await signIn('leader', '/guides/1')
  // Local storage belongs to the site's origin, so the draft is written after signing in, yet
  // before the editor opens and looks for one.
  await page.evaluate(({ key, text }) => localStorage.setItem(key, text), { key: DRAFT_KEY, text: draft })
  await press(page, 'Edit guide')
  await expect(page.getByText('You have an unsaved draft')).toBeVisible()
  expect(await canFocusSidebar()).toBe(false)

  await press(page, 'Save')
  await expect(page.getByText('Guide saved successfully')).toBeVisible()
  await expect.poll(canFocusSidebar).toBe(true)
  // The offer was neither taken nor refused, so saving must leave the draft as it was, character
  // for character.
  expect(await storedDraft(page)).toBe(draft)
})

test('a draft still on offer comes back after what was typed beside it', async ({ page, signIn }) => {
  const draft = JSON.stringify({ type: 'doc', content: [paragraph({ type: 'text', text: 'Hours of work' })] })
  await signIn('leader', '/guides/1')
  await page.evaluate(({ key, text }) => localStorage.setItem(key, text), { key: DRAFT_KEY, text: draft })
  // The second round also relies on the first: Cancel is tried only after the draft has come back
  // from Save.
  for (const end of ['Save', 'Cancel']) {
    await press(page, 'Edit guide')
    await sheet(page).fill(`Typed before ${end}`)
    // While typing, the new text takes the draft's place in storage. Waiting for that makes the
    // final comparison prove a return and not merely an untouched value.
    await expect.poll(() => storedDraft(page)).toContain('Typed')
    await expect(page.getByText('You have an unsaved draft')).toBeVisible()
    await press(page, end)
    if (end === 'Cancel') await press(page, 'Discard')
    await expect(sheet(page)).toBeHidden()
    await expect.poll(() => storedDraft(page)).toBe(draft)
  }
})

test('the editor never starts from a cached copy', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/guides/1')
  // Leaving by a link keeps the app running, so the guide it has already read stays in its memory
  // while the text changes on the server.
  await page.getByRole('main').getByRole('link', { name: 'Guides' }).click()
  await expect(page.getByRole('tab', { name: 'Saved' })).toBeVisible()
  storeFirstGuide(sandbox, paragraph({ type: 'text', text: 'Written since' }))

  // The bookmark cancels the read that would bring the new text.
  const releaseRead = sandbox.delayNext('GET /guides/1')
  const releaseBookmark = sandbox.delayNext('DELETE /guides/1/save')
  await page.goBack()
  await press(page, 'Remove from saved')
  await press(page, 'Edit guide')
  // Both answers are held until the editor has been asked for. An editor that opened from memory
  // would show the old text here.
  releaseRead()
  releaseBookmark()
  await expect(sheet(page)).toHaveText('Written since')
})

test('pictures follow one another, and the text goes after them', async ({ page, signIn, sandbox, watchdog }) => {
  watchdog.allow(/example\.com/)
  await page.route(/example\.com/, (route) => route.fulfill({ body: '' }))
  storeFirstGuide(sandbox, paragraph())
  await signIn('leader', '/guides/1?edit=1')
  await sheet(page).click()
  await press(page, 'Divider line')
  // Each insertion has to leave the cursor behind the new picture; if the picture stayed selected,
  // the next one would replace it.
  for (const name of ['first', 'second']) {
    await press(page, 'Image by link')
    await page.getByPlaceholder('Image address').fill(`https://example.com/${name}`)
    await press(page, 'Insert')
  }
  // A script cannot fill the real clipboard here, so the paste is dispatched by hand. It must
  // bubble to be heard further up, and be cancelable for the editor to keep the browser's own
  // handling out.
  await sheet(page).evaluate((element) => {
    const clipboardData = new DataTransfer()
    clipboardData.setData('text/html', '<img src="https://example.com/pasted">')
    element.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }))
  })
  await page.keyboard.type('Caption')
  await press(page, 'Save')
  // The list of requests is read once, without polling, so the save has to be finished first.
  await expect(toast(page, 'success')).toBeVisible()
  // Arrays must agree in length, so no empty paragraph may be left before, between or after the
  // pictures.
  expect(sandbox.requests('PUT /guides/1/content')).toMatchObject([
    {
      body: {
        content: {
          content: [
            { type: 'horizontalRule' },
            { attrs: { src: 'https://example.com/first' } },
            { attrs: { src: 'https://example.com/second' } },
            { attrs: { src: 'https://example.com/pasted' } },
            { type: 'paragraph', content: [{ text: 'Caption' }] },
          ],
        },
      },
    },
  ])
})

test('a picture inserted over a selected one takes its place, and a line goes behind it', async ({
  page,
  signIn,
  sandbox,
  watchdog,
}) => {
  watchdog.allow(/example\.com/)
  // A real picture is served because the test clicks on the images, which need a visible size.
  await page.route(/example\.com/, (route) => route.fulfill({ path: PICTURE_PATH }))
  const picture = (name: string) => ({ type: 'image', attrs: { src: `https://example.com/${name}` } })
  const text = paragraph({ type: 'text', text: 'Posts' })
  storeFirstGuide(sandbox, text, picture('first'), picture('second'))
  await signIn('leader', '/guides/1?edit=1')
  const drawn = (name: string) => sheet(page).locator(`img[src$=${name}]`)
  // The click selects the picture as a whole, and an insertion then replaces it. Text typed
  // afterwards goes into a new paragraph, not over the new picture.
  await drawn('first').click()
  await press(page, 'Image by link')
  await page.getByPlaceholder('Image address').fill('https://example.com/new')
  await press(page, 'Insert')
  await page.keyboard.type('Caption')
  // A divider behaves differently from a picture: it goes behind the selected image, which stays.
  // The empty paragraph after it leaves room to write on.
  await drawn('second').click()
  await press(page, 'Divider line')
  await press(page, 'Save')
  await expect(toast(page, 'success')).toBeVisible()
  const [request] = sandbox.requests('PUT /guides/1/content')
  expect(request?.body).toMatchObject({
    content: {
      content: [
        text,
        picture('new'),
        paragraph({ type: 'text', text: 'Caption' }),
        picture('second'),
        { type: 'horizontalRule' },
        { type: 'paragraph' },
      ],
    },
  })
})

test('attributes that another program stored are kept, but not drawn', async ({ page, signIn, sandbox }) => {
  const heading = { type: 'heading', attrs: { level: 2, id: 'top', onclick: 'alert(1)' } }
  const link = { type: 'link', attrs: { href: 'https://example.com', source: 'wiki' } }
  const content = [{ ...heading, content: [{ type: 'text', text: 'Start', marks: [link] }] }, paragraph()]
  storeFirstGuide(sandbox, ...content)
  await signIn('leader', '/guides/1?edit=1')
  // Waits until the editor has closed, then takes the latest body, as the test saves twice.
  const save = async () => {
    await press(page, 'Save')
    await expect(sheet(page)).toBeHidden()
    return sandbox.requests('PUT /guides/1/content').at(-1)?.body
  }
  // Saving without an edit has to return the document unchanged, including id, onclick and source.
  expect(await save()).toEqual({ content: { type: 'doc', content } })

  await press(page, 'Edit guide')
  await expect(page.locator('#top, [onclick], [source]')).toHaveCount(0)
  await sheet(page).getByText('Start').click()
  await page.keyboard.press('End')
  await page.keyboard.type(' here\nText')
  // The text typed after the link must not carry its mark, and the line break must not copy the
  // heading's id to the new block, hence a single "top".
  const body = await save()
  expect(body).toMatchObject({ content: { content: [{ ...heading, content: [{ marks: [link] }, {}] }, {}, {}] } })
  expect(JSON.stringify(body).match(/"top"/g)).toHaveLength(1)
})

test('by keyboard, Escape leads out of a list or a table to its tools', async ({ page, signIn, sandbox }) => {
  const holding = (type: string, ...content: GuideNode[]) => ({ type, content })
  const line = (text: string) => paragraph({ type: 'text', text })
  const row = (text: string) => holding('tableRow', holding('tableCell', line(text)))
  const list = holding('bulletList', holding('listItem', line('Tank')), holding('listItem', line('Healer')))
  storeFirstGuide(sandbox, line('Posts'), holding('table', row('Gate'), row('Wall'), row('Yard')), list)
  await signIn('leader', '/guides/1?edit=1')
  // The table's tools appear between the two presses.
  await sheet(page).getByText('Wall').dblclick()
  // The selected word proves that the second press still hit the same cell although the tools had
  // appeared.
  expect(await page.evaluate(() => String(getSelection()))).toBe('Wall')
  await page.keyboard.press('Escape')
  await expect(page.getByRole('button', { name: 'Add row' })).toBeFocused()
  // Two steps from Add row lead to the button that removes the row. The row of the cell last
  // clicked, Wall, has to go even though the focus is in the tools.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await expect(sheet(page).getByRole('row')).toHaveText(['Gate', 'Yard'])

  await sheet(page).getByText('Healer').click()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('toolbar', { name: 'Formatting' }).getByRole('button').first()).toBeFocused()
  await expect(sheet(page).getByRole('listitem')).toHaveText(['Tank', 'Healer'])

  // The child selectors require the list to sit directly in the box with both its items, though
  // the cursor is in just one. The second press takes the box away and leaves the list whole.
  const boxed = sheet(page).locator('[data-callout] > ul > li')
  await press(page, 'Tip block')
  await expect(boxed).toHaveCount(2)
  await press(page, 'Tip block')
  await expect(boxed).toHaveCount(0)
  await expect(sheet(page).getByRole('listitem')).toHaveCount(2)
})

test('icons gathered by Ctrl-clicks are sized together', async ({ page, signIn, sandbox }) => {
  const icon = { type: 'icon', attrs: { characterClass: 'TITAN' } }
  const gap = { type: 'text', text: ' and ' }
  storeFirstGuide(sandbox, paragraph(icon, gap, icon, gap, icon, gap, icon))
  await signIn('leader', '/guides/1?edit=1')
  const icons = sheet(page).locator('[data-guide-icon]')
  await icons.nth(0).click()
  await icons.nth(1).click({ modifiers: ['Control'] })
  // The third icon is skipped on purpose: three of four resized shows that the gathered ones
  // change, not everything between the first and the last.
  await icons.nth(3).click({ modifiers: ['Control'] })
  await press(page, '32px')
  await expect(sheet(page).locator('[data-size="32"]')).toHaveCount(3)
  await expect(page.getByText('Size of 3 icons')).toBeVisible()
})

test('a hostile document is drawn inert, and one not read whole is not saved', async ({ page, signIn, sandbox }) => {
  // Each block carries something that must not reach the page: a script link, a path as video id,
  // a local file with styling in its width, and an unknown type. Their readable text has to
  // remain.
  storeFirstGuide(
    sandbox,
    paragraph({ type: 'text', text: 'Trap', marks: [{ type: 'link', attrs: { href: 'javascript:alert(1)' } }] }),
    { type: 'youtube', attrs: { videoId: '../../evil' } },
    { type: 'image', attrs: { src: 'file:///secret', width: '1px; position: fixed' } },
    { type: 'spoiler', content: [paragraph({ type: 'text', text: 'Still readable' })] },
  )
  await signIn('leader', '/guides/1')
  const body = page.getByRole('main').getByRole('document')
  await expect(body).toContainText('Still readable')
  await expect(body.locator('[href], img[src], img[style]')).toHaveCount(0)
  await expect(body.locator('iframe')).toHaveAttribute('src', 'about:blank')

  await press(page, 'Edit guide')
  await press(page, 'Save')
  await expect(toast(page, 'danger')).toContainText('Saving is blocked')
  // The editor could not take in the whole document, so a save would replace the stored one with a
  // reduced version. No request may go out.
  expect(sandbox.requests('PUT /guides/1/content')).toEqual([])
})

test('on a phone, an item can be undone after a look at the preview', async ({ page, signIn, sandbox }) => {
  storeFirstGuide(sandbox, paragraph())
  // The width is set before the page loads; on a narrow one, editor and preview are tabs shown in
  // turn.
  await page.setViewportSize(NARROW)
  await signIn('leader', '/guides/1?edit=1')
  await press(page, 'Icon')
  await page.getByRole('tab', { name: 'Items' }).click()
  await page.getByRole('button', { name: 'Mithril Ore' }).click()
  await page.getByRole('tab', { name: 'Preview' }).click()
  await expect(page.getByRole('region', { name: 'Preview' })).toContainText('Mithril Ore')
  await page.getByRole('tab', { name: 'Edit' }).click()
  // Going to the preview and back must not lose the history, so a single undo removes the item and
  // leaves the sheet empty.
  await press(page, 'Undo (Ctrl+Z)')
  await expect(sheet(page)).toHaveText('')
})

test('the preview follows the scroll, and discarding removes the draft', async ({ page, signIn }) => {
  await signIn('leader', '/guides/1?edit=1')
  await sheet(page).getByText('A dead damage dealer').click()
  await expect(page.getByRole('region', { name: 'Preview' }).getByText('After the siege')).toBeInViewport()
  await page.keyboard.type('!')
  // Waits for the draft to be written first, or its absence at the end would not prove that
  // discarding removed it.
  await expect.poll(() => storedDraft(page)).not.toBeNull()
  await press(page, 'How to write a guide')
  await expect(page.getByRole('dialog')).toContainText('Good to know')
  await page.keyboard.press('Escape')
  await press(page, 'Cancel')
  await press(page, 'Discard')
  await expect(sheet(page)).toBeHidden()
  expect(await storedDraft(page)).toBeNull()
})

test('a list that fails behind the details form leaves what was typed', async ({ page, signIn, sandbox }) => {
  // The clock is replaced before the page starts, so that the waits between repeated reads can be
  // skipped.
  await page.clock.install()
  await signIn('member', '/guides')
  // The first read is held until the form has been filled in, and from then on each read fails, so
  // the list gives up behind the open form.
  const release = sandbox.delayNext('GET /guides/saved')
  sandbox.failNext('GET /guides/saved', { status: 500, times: Infinity })
  await page.getByRole('tab', { name: 'Saved' }).click()
  await press(page, 'Create Guide')
  await page.getByLabel('Title').fill('Dagger basics')
  release()

  // Each round moves the clock five seconds on, until the list has stopped loading. The form must
  // survive that change of the page beneath it.
  await expect(async () => {
    await page.clock.fastForward(5000)
    expect(await page.locator('#guides-tabpanel').getByText('Loading...').count()).toBe(0)
  }).toPass({ intervals: [100] })
  await expect(page.getByLabel('Title')).toHaveValue('Dagger basics')
})
