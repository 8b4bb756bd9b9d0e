/*
 * Covers a clan member's own feedback page: writing a request, attaching files, and moving between
 * the form and the list. Several tests hold back or replace an answer of the sandbox, so that it
 * arrives after the user has gone on to something else. What they guard is the draft: it outlasts
 * a visit to another request and late answers, and is emptied once it has been sent unchanged. On
 * a narrow screen the list and the form take turns, joined by a Back button.
 */
import { writeFile } from 'node:fs/promises'
import { picture } from '../support/pictures'
import { expect, NARROW, test } from '../support/test'

const UPLOAD = 'POST /user-feedback/attachments'

test('a request is sent with the files that made it, and listed first', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/feedback')
  await page.getByRole('button', { name: 'New request' }).click()
  const chooser = page.locator('input[type=file]')
  const submit = page.getByRole('button', { name: 'Submit Feedback' })
  await page.getByRole('textbox', { name: 'Title' }).fill('  The map is blank ')
  await page.getByRole('textbox', { name: 'Description' }).fill('Since this morning.')

  // The wait for the file chooser begins before the click that opens it, or the event could be
  // missed.
  const opened = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'choose files' }).click()
  await (await opened).setFiles({ name: 'log.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') })
  await expect(page.getByText("log.pdf: this file type isn't supported")).toBeVisible()
  const tooLarge = test.info().outputPath('huge.png')
  // Six MiB of zero bytes under a picture's name are enough to get the message about size.
  await writeFile(tooLarge, Buffer.alloc(6 * 1024 * 1024))
  await chooser.setInputFiles(tooLarge)
  await expect(page.getByText('huge.png: the file is too large')).toBeVisible()

  const release = sandbox.delayNext(UPLOAD)
  await chooser.setInputFiles(picture('stuck.png'))
  // The upload must have reached the sandbox before the file is removed, so that the removal
  // aborts a request under way. The failed request is awaited before the held answer is let go.
  await expect.poll(() => sandbox.requests(UPLOAD)).toHaveLength(1)
  await expect(submit).toBeDisabled()
  const aborted = page.waitForEvent('requestfailed')
  await page.getByRole('button', { name: 'Remove stuck.png' }).click()
  await aborted
  release()

  // One upload fails, and "Upload again" succeeds with the same file without choosing it anew.
  sandbox.failNext(UPLOAD, { status: 500 })
  await chooser.setInputFiles(picture('map.png'))
  await page.getByRole('button', { name: 'Upload again' }).click()
  await expect(page.getByText(/^\d+ KB$/)).toBeVisible()
  await submit.dblclick()

  await expect(page.getByRole('option').first()).toContainText('The map is blank')
  // One request is recorded despite the double click. Its title is trimmed, and map.png is its
  // sole attachment, without the two refused files and the removed one.
  expect(sandbox.requests('POST /user-feedback')).toMatchObject([
    { body: { type: 'BUG', title: 'The map is blank', attachments: [{ kind: 'IMAGE', name: 'map.png' }] } },
  ])
  const tile = page.getByRole('button', { name: 'Enlarge map.png' })
  await tile.click()
  await page.getByRole('dialog', { name: 'map.png' }).click()
  await expect(page.getByRole('dialog')).toBeHidden()
  // Closing the enlarged picture returns the focus to the tile that opened it.
  await expect(tile).toBeFocused()
})

test('a late answer takes the user neither from another request nor from what was typed since', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/feedback')
  const create = page.getByRole('button', { name: 'New request' })
  const title = page.getByRole('textbox', { name: 'Title' })
  const rows = page.getByRole('option')
  // Fills in the open form and submits it with the answer held back. The caller gets the function
  // that lets the answer through and can act in between.
  async function sendHeld(text: string) {
    await title.fill(text)
    await page.getByRole('textbox', { name: 'Description' }).fill('Since this morning.')
    const answer = sandbox.delayNext('POST /user-feedback')
    await page.getByRole('button', { name: 'Submit Feedback' }).click()
    return answer
  }

  await create.click()
  const answerFirst = await sendHeld('The map is blank')
  await rows.last().click()
  await create.click()
  // The sent text doesn't come back in a new form, even though its answer is still pending.
  await expect(title).toHaveValue('')
  await title.fill('Another')
  answerFirst()
  await expect(rows.first()).toContainText('The map is blank')
  await expect(title).toHaveValue('Another')

  const answerSecond = await sendHeld('The clock is late')
  // The title is changed after sending, so it no longer equals what was sent, and the answer must
  // leave it in the field.
  await title.fill('The clock is late, and')
  answerSecond()
  await expect(rows.first()).toContainText('The clock is late')
  await expect(title).toHaveValue('The clock is late, and')
})

test('what is typed outlasts a look at another request, until it is sent', async ({ page, signIn }) => {
  await signIn('leader', '/feedback')
  const create = page.getByRole('button', { name: 'New request' })
  const title = page.getByRole('textbox', { name: 'Title' })
  const description = page.getByRole('textbox', { name: 'Description' })
  const type = page.getByRole('combobox', { name: 'Type' })
  await create.click()
  await title.fill('The map is blank')
  await description.fill('Since this morning.')
  await type.click()
  // The choices of the type and the rows of the list share the role option, hence the exact name.
  // Once the choice is made, the last option is a row again.
  await page.getByRole('option', { name: 'Idea', exact: true }).click()

  await page.getByRole('option').last().click()
  await create.click()
  await expect(title).toHaveValue('The map is blank')
  await expect(description).toHaveValue('Since this morning.')
  await expect(type).toContainText('Idea')

  await page.getByRole('button', { name: 'Submit Feedback' }).click()
  await expect(page.getByRole('heading', { name: 'The map is blank' })).toBeVisible()
  await create.click()
  // Sending ends the draft, so the next form starts empty.
  await expect(title).toHaveValue('')
})

test('the arrow keys walk through the requests and their history', async ({ page, signIn }) => {
  await signIn('leader', '/feedback')
  // Pressing a key on a locator focuses it first; the arrow then moves both selection and focus to
  // the next row.
  await page.getByRole('option').first().press('ArrowDown')
  await expect(page.getByRole('option', { selected: true })).toBeFocused()
  await expect(page.getByRole('heading', { name: 'The siege reminder came an hour late' })).toBeVisible()
  await expect(page.getByRole('main').getByRole('listitem')).toContainText([
    'You',
    'Request taken up',
    'Request closed',
  ])
})

test('a phone shows one side at a time', async ({ page, signIn }) => {
  await page.setViewportSize(NARROW)
  await signIn('leader', '/feedback')
  const list = page.getByRole('listbox', { name: 'My requests' })
  // Both ways off the list are tried in turn, an existing request and the empty form, and Back has
  // to return from either.
  for (const opener of [list.getByRole('option').last(), page.getByRole('button', { name: 'New request' })]) {
    await opener.click()
    await expect(list).toBeHidden()
    await page.getByRole('button', { name: 'Back', exact: true }).click()
    await expect(list).toBeVisible()
  }
})

test('somebody without requests starts on the form, which on a phone leads back nowhere', async ({ page, signIn }) => {
  await signIn('member', '/feedback')
  // The heading and the button carry the same name, so the role tells them apart.
  const form = page.getByRole('heading', { name: 'New request' })
  await expect(form).toBeVisible()
  await expect(page.getByRole('button', { name: 'New request' })).toBeDisabled()
  await page.setViewportSize(NARROW)
  await expect(page.getByRole('button', { name: 'New request' })).toBeHidden()
  await expect(form).toBeVisible()
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toHaveCount(0)
})

test('a half-written request survives the list arriving late', async ({ page, signIn, sandbox }) => {
  // The first answer is an empty list, so the page opens on the form as it does for somebody
  // without requests.
  sandbox.answerNext('GET /user-feedback/mine', { data: [] })
  await signIn('leader', '/feedback')
  const title = page.getByRole('textbox', { name: 'Title' })
  await title.fill('The map is blank')
  // The made-up loss and return of the connection make the page fetch the list again, and this
  // time the rows arrive.
  await page.evaluate(() => ['offline', 'online'].forEach((type) => dispatchEvent(new Event(type))))
  await expect(page.getByRole('option').first()).toBeVisible()
  await expect(title).toHaveValue('The map is blank')
})
