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
