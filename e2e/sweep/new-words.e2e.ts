/*
 * Plays a server that differs from the sandbox by rewriting its JSON answers on their way to the
 * page. One group of tests swaps a known word for an unknown one, the other sets optional fields
 * to null. Each row of the two tables becomes a test: rewrite, sign in, take a further step if the
 * row has one, and expect a text that shows the page still works.
 */
import type { Page } from '@playwright/test'
import { chooseLatestPeriod } from '../drop-splitting/clanSplit'
import { button } from '../support/controls'
import { expect, test } from '../support/test'

const LATER_STATUS = 'Request moved back to new'
const MESSAGE = 'Sure, this was Sunday.'

/**
 * `word` is replaced as plain text in the raw answer, so it must match the JSON to the character,
 * with no space after the colon.
 */
const PLACES = [
  { login: 'leader', path: '/feedback', word: '"status":"IN_PROGRESS"', shown: LATER_STATUS },
  { login: 'sysadmin', path: '/admin/feedback?id=2', word: '"status":"RESOLVED"', shown: LATER_STATUS },
  { login: 'leader', path: '/drop-split-new/settings', word: '"metric":"PVP_DAMAGE"', shown: 'Night Owls' },
  { login: 'leader', path: '/recruiting', opener: /Emberlyn/, word: '"kind":"STATUS"', shown: MESSAGE },
]

/** What a server may give as null where its database has nothing. */
const OPTIONAL_FIELDS = new Set([
  'class',
  'activities',
  'language',
  'allowedEditorRoles',
  'attachments',
  'disabledFeatures',
  'partyMembers',
  'borrowedMembers',
  'lentMembers',
  'manualCoefficient',
  'partyTypeMultiplier',
  'damageMultiplier',
  'explanation',
])

const switchSection = (page: Page) => page.getByRole('switch').first().click()

/**
 * `act` is the step that some pages need before the expected text can appear, such as choosing a
 * period.
 */
const PLACES_WITH_GAPS = [
  { login: 'member', path: '/my-party', shown: 'Total activities' },
  { login: 'leader', path: '/activities', shown: 'Iron Vanguard • Melee' },
  { login: 'leader', path: '/feedback', shown: 'Request taken up' },
  { login: 'sysadmin', path: '/admin/feedback?id=2', shown: 'Request taken up' },
  { login: 'member', path: '/boost-check', shown: 'Brannoc' },
  { login: 'leader', path: '/telegram-bot-settings', shown: 'Officers' },
  { login: 'leader', path: '/drop-split-new/settings', shown: 'Night Owls' },
  { login: 'member', path: '/drop-split-new', act: chooseLatestPeriod, shown: '1x' },
  { login: 'member', path: '/drop-splitting', act: chooseLatestPeriod, shown: '1x' },
  { login: 'sysadmin', path: '/admin/tenants/demo?tab=sections', act: switchSection, shown: 'Sections saved' },
]

/** Makes another server's answers out of the sandbox's. */
const rewriteAnswers = (page: Page, rewrite: (json: string) => string) =>
  page.route('**/api/v1/**', async (route) => {
    // The sandbox answers first; its status and headers are kept and only a JSON body is replaced.
    // Anything else passes through as it came.
    const response = await route.fetch()
    const isData = response.headers()['content-type']?.includes('json')
    await route.fulfill(isData ? { response, body: rewrite(await response.text()) } : { response })
  })

for (const { login, path, opener, word, shown } of PLACES) {
  test(`${path} bears a word that only a newer server knows in place of ${word}`, async ({ page, signIn }) => {
    // Only the value at the end changes, as the pattern is tied to the closing quote:
    // `"status":"IN_PROGRESS"` becomes `"status":"BRAND_NEW"`.
    await rewriteAnswers(page, (json) => json.replaceAll(word, word.replace(/\w+"$/, 'BRAND_NEW"')))
    // The rewriting has to be in place before this, so that the very first answers are already
    // changed.
    await signIn(login, path)
    if (opener) await button(page, opener).first().click()
    await expect(page.getByText(shown).first()).toBeVisible()
    await page.unrouteAll({ behavior: 'ignoreErrors' })
  })
}

for (const { login, path, act, shown } of PLACES_WITH_GAPS) {
  test(`${path} stands while optional fields are null`, async ({ page, signIn }) => {
    // `JSON.parse` calls this for every property at any depth. Array items come under their index,
    // such as "0", and so are kept.
    const withGaps = (name: string, value: unknown) => (OPTIONAL_FIELDS.has(name) ? null : value)
    await rewriteAnswers(page, (json) => JSON.stringify(JSON.parse(json, withGaps)))
    await signIn(login, path)
    await act?.(page)
    await expect(page.getByText(shown).first()).toBeVisible()
    // Answers still being rewritten when the test ends would otherwise raise errors.
    await page.unrouteAll({ behavior: 'ignoreErrors' })
  })
}
