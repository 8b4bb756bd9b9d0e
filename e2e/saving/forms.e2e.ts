import type { Locator } from '@playwright/test'
import { button, choose } from '../support/controls'
import { expect, test } from '../support/test'
import { RECORD_FORMS, type FieldChange } from './recordForms'

async function enter(field: Locator, { value, isChoice }: FieldChange) {
  if (isChoice) await choose(field.page(), field, value)
  else await field.fill(value)
}

async function expectEntered(field: Locator, { value, isChoice }: FieldChange) {
  if (isChoice) await expect(field).toContainText(value)
  else await expect(field).toHaveValue(value)
}

for (const { name, login, route, open, write, reread, fields } of RECORD_FORMS) {
  test(`${name}: neither a late answer nor a late reread undoes anything`, async ({ page, signIn, sandbox }) => {
    await signIn(login, route)
    const panel = page.getByRole('dialog')
    const submit = panel.locator('[data-tour="form-submit"]')
    const [first, second] = fields
    const fieldOf = ({ label }: FieldChange) => panel.getByLabel(label, { exact: true })

    // The answer arrives when another record's form is open, and must leave it alone.
    const answer = sandbox.delayNext(write)
    await open(page, 0)
    await enter(fieldOf(first), first)
    await submit.click()
    await button(panel, 'Close').click()
    await expect(panel).toBeHidden()
    await open(page, 1)
    await enter(fieldOf(second), second)
    const rereading = sandbox.delayNext(reread, { times: Infinity })
    answer()
    await expect(page.locator('[data-toast="success"]')).toBeVisible()
    await expectEntered(fieldOf(second), second)
    await button(panel, 'Close').click()
    await expect(panel).toBeHidden()

    // Until the records are read again, the first one is known only as it was before the save.
    await open(page, 0)
    await enter(fieldOf(second), second)
    await expect(submit).toBeDisabled()
    rereading()
    await expectEntered(fieldOf(first), first)
    await submit.click()
    await expect(panel).toBeHidden()
    expect(sandbox.requests(write).at(-1)?.body).toMatchObject({ ...first.sent, ...second.sent })
  })
}

test('two leaders who have one event open keep each other’s changes', async ({
  page,
  signIn,
  signInElsewhere,
  sandbox,
}) => {
  const form = page.getByRole('dialog')
  const other = await signInElsewhere('coleader', '/events')
  await signIn('leader', '/events')
  for (const each of [page, other]) {
    await button(each.getByRole('list', { name: 'Events' }), 'Edit')
      .first()
      .click()
  }
  await other.getByLabel('Title').fill('Night raid')
  await button(other, 'Update Event').click()
  await expect(other.getByRole('dialog')).toBeHidden()

  await form.getByLabel('Time').fill('23:55')
  await button(form, 'Update Event').click()
  await expect(form).toBeHidden()
  expect(sandbox.requests('PUT /clan-events/*').at(-1)?.body).toMatchObject({ title: 'Night raid', time: '23:55' })
})
