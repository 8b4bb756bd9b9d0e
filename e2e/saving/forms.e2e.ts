/*
 * Runs the same save checks over the forms described in recordForms, plus one closer look at the
 * event form. Each entry supplies the way to open a form and two field changes, and the tests
 * compare the logged request bodies with what those changes should send. Held or failed answers
 * from the sandbox fix the order in which a save, a read and a second form or session meet.
 */
import type { Locator } from '@playwright/test'
import { button, choose } from '../support/controls'
import { expect, test } from '../support/test'
import { RECORD_FORMS, SHARED_FORMS, type FieldChange } from './recordForms'

async function enter(field: Locator, { value, isChoice }: FieldChange) {
  if (isChoice) await choose(field.page(), field, value)
  else await field.fill(value)
}

/**
 * A choice shows its value as text, while an input holds it as its value, so the two need
 * different assertions.
 */
async function expectEntered(field: Locator, { value, isChoice }: FieldChange) {
  if (isChoice) await expect(field).toContainText(value)
  else await expect(field).toHaveValue(value)
}

for (const { name, login, route, open, write, reread, fields } of RECORD_FORMS) {
  test(`${name}: a save keeps to its own record and undoes nothing`, async ({ page, signIn, sandbox }) => {
    await signIn(login, route)
    const panel = page.getByRole('dialog')
    const submit = panel.locator('[data-tour="form-submit"]')
    const [first, second] = fields
    // Exact matching keeps a short label such as Title from also finding longer ones that contain
    // it.
    const fieldOf = ({ label }: FieldChange) => panel.getByLabel(label, { exact: true })

    // The first form is closed during its save, whose answer finds the second one open.
    const answer = sandbox.delayNext(write)
    await open(page, 0)
    await enter(fieldOf(first), first)
    await submit.click()
    await expect(submit).toBeDisabled()
    await page.keyboard.press('Escape')
    // This click needs the panel to be still there, so Escape must not have closed it during the
    // save.
    await button(panel, 'Close').click()
    await expect(panel).toBeHidden()
    await open(page, 1)
    await enter(fieldOf(second), second)
    // The hold is set before the save is answered, because the rereads follow that answer. It
    // covers every repeat, so the page keeps its old records until released.
    const rereading = sandbox.delayNext(reread, { times: Infinity })
    answer()
    await expect(page.locator('[data-toast="success"]')).toBeVisible()
    await expect(submit).toBeEnabled()
    await expectEntered(fieldOf(second), second)
    await button(panel, 'Close').click()
    await expect(panel).toBeHidden()

    // The page knows the first record only as it was before that save.
    await open(page, 0)
    await enter(fieldOf(second), second)
    await submit.click()
    rereading()
    await expect(panel).toBeHidden()
    const [once, again] = sandbox.requests(write)
    expect(once?.body).toMatchObject(first.sent)
    // The same path means the same record. For the event form, the second body must hold the title
    // Night raid from the first save beside the new time 23:55, though the form was opened with
    // the old title.
    expect(again).toMatchObject({ path: once?.path, body: { ...first.sent, ...second.sent } })
  })
}

test('what a save sends is fixed at the press, and an outage of its read leaves the form as it is', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/events')
  const form = page.getByRole('dialog')
  const [save, title, time] = [button(form, 'Update Event'), form.getByLabel('Title'), form.getByLabel('Time')]
  await button(page.getByRole('list', { name: 'Events' }), 'Edit')
    .first()
    .click()
  await title.fill('Night raid')

  // The save reads the event before it writes. When that read fails, no PUT may follow and the
  // typed title must stay.
  sandbox.failNext('GET /clan-events/2')
  await save.click()
  await expect(page.locator('[data-toast="danger"]')).toHaveText(/Failed to update event/)
  await expect(title).toHaveValue('Night raid')
  expect(sandbox.requests('PUT /clan-events/*')).toEqual([])

  const reading = sandbox.delayNext('GET /clan-events/2')
  await save.click()
  // Typed after the press while the read is still pending, so it must not reach the body.
  await time.fill('23:55')
  await expect(button(form, 'Cancel')).toBeDisabled()
  reading()
  await expect(form).toBeHidden()
  const [sent, ...others] = sandbox.requests('PUT /clan-events/*')
  expect(sent?.body).toMatchObject({ title: 'Night raid' })
  expect(sent?.body).not.toMatchObject({ time: '23:55' })
  expect(others).toEqual([])
})

for (const { name, route, open, write, fields } of SHARED_FORMS) {
  test(`${name}: two leaders who have it open keep each other’s changes`, async ({
    page,
    signIn,
    signInElsewhere,
    sandbox,
  }) => {
    const other = await signInElsewhere('coleader', route)
    await signIn('leader', route)
    // Both forms open before either is saved, so the leader, who saves second, starts from data
    // that lacks the coleader's change.
    for (const each of [page, other]) await open(each, 0)
    for (const [each, field] of [
      [other, fields[0]],
      [page, fields[1]],
    ] as const) {
      const panel = each.getByRole('dialog')
      await enter(panel.getByLabel(field.label, { exact: true }), field)
      await panel.locator('[data-tour="form-submit"]').click()
      await expect(panel).toBeHidden()
    }
    // Each part is checked separately because two parts may share a key. The clan data changes
    // both sit under meta, and spreading them into one object would lose the first.
    for (const { sent } of fields) expect(sandbox.requests(write).at(-1)?.body).toMatchObject(sent)
  })
}
