/*
 * Poisons the server's answers with hostile text and walks through pages, dialogs and the
 * assistant at a wide and a narrow width. The extended `walk` fixture sets up the poisoning before
 * the test body opens its first page. Each view then gets the same inspection of text, layout and
 * pictures, plus a search for damage done by the text. A script that manages to open a dialog is
 * noted as well.
 */
import type { Page } from '@playwright/test'
import { ROUTES } from '@/utils/routes'
import { openPanel } from '../assistant/panel'
import { expect, NARROW } from '../support/test'
import { findDamage, LONG_WORD, poisonAnswers } from './poison'
import { FULLEST_LEGS } from './stops'
import { onEveryTab } from './tabs'
import { test as walkTest, WIDE, type Walk } from './walk'

/** The dialogs that show the most of what people typed, each by the button that opens it. */
const DIALOGS: [path: string, button: RegExp, onlyAt?: typeof WIDE][] = [
  ['/events/1', /^Edit$/],
  [ROUTES.PARTIES, /^Night Owls/],
  [ROUTES.RECRUITING, /^Open application: Frostbloom/],
  [ROUTES.DROP_SPLIT_NEW, /^Night Owls.*: [\d.]+$/, WIDE],
  ['/locations/1', /^Schedule and statistics/],
  [ROUTES.CHANGELOG, /^Notifications/],
]

/** Between them they bring a table, lists and every kind of action card. */
const QUESTIONS = ['Who plays best?', 'Plan a siege', 'Book a spot', 'Remind them', 'I found a bug']

const test = walkTest.extend({
  walk: async ({ page, walk, watchdog }, use) => {
    // A dialog with a listener stays open until it is handled and blocks the page meanwhile, hence
    // the dismissal.
    page.on('dialog', (dialog) => {
      walk.note('a script ran')
      void dialog.dismiss()
    })
    walk.expectFailedRequests()
    // Here these two refusals are the wanted outcome, as the policy stops the planted scripts. Any
    // other refusal still fails the test.
    watchdog.allow(/^Refusal: (Executing inline event handler|Loading the image 'javascript:)/)
    await poisonAnswers(page)
    await use(walk)
    // Answers may still be on their way through the rewriting when the test ends; their errors
    // must not count against it.
    await page.unrouteAll({ behavior: 'ignoreErrors' })
  },
})

async function inspect(page: Page, walk: Walk) {
  await walk.inspect('text', 'layout', 'pictures')
  walk.note(...(await findDamage(page)))
}

for (const viewport of [WIDE, NARROW]) {
  test.describe(`with hostile text, ${viewport.width} px`, () => {
    test.use({ viewport })

    for (const { name, login, stops } of FULLEST_LEGS) {
      test(name, async ({ page, signIn, walk }) => {
        // A leg without stops gives undefined here, and `signIn` falls back to "/events".
        await signIn(login, stops[0]?.path)
        await walk.settle()

        let hasShownHostileText = false
        for (const { path } of stops) {
          await walk.open(path)
          await walk.settle()
          hasShownHostileText ||= (await page.locator('main', { hasText: LONG_WORD }).count()) > 0
          await onEveryTab(page.getByRole('main'), walk, () => inspect(page, walk))
        }
        // Guards against an empty success: had no page shown the long word, clean inspections
        // would prove nothing.
        expect(hasShownHostileText, 'the hostile text reaches the pages').toBe(true)
      })
    }

    test('dialogs', async ({ page, signIn, walk }) => {
      const dialog = page.getByRole('dialog')
      await signIn('leader', ROUTES.CHANGELOG)
      await walk.settle()

      // A row without a width takes the current one and so runs at both. The drop split row names
      // WIDE and is skipped at the narrow width.
      for (const [path, name, onlyAt = viewport] of DIALOGS) {
        if (onlyAt !== viewport) continue
        await walk.open(path)
        await walk.settle()
        await walk.press(page.getByRole('button', { name }).first(), name.source)
        await expect(dialog).toBeVisible()
        await walk.settle()
        await onEveryTab(dialog, walk, () => inspect(page, walk))
        if (viewport === WIDE) await walk.inspect('accessibility')
        await page.keyboard.press('Escape')
        // The dialog must be gone before the next one opens, because the locator matches any
        // dialog and has to find just one.
        await expect(dialog).toBeHidden()
      }
    })

    test('the assistant', async ({ page, signIn, walk }) => {
      await signIn('leader', ROUTES.CHANGELOG)
      const { log, ask } = await openPanel(page)
      for (const question of QUESTIONS) {
        await ask(`${question} ${LONG_WORD}`)
        await walk.settle()
      }
      await expect(log).toContainText('I can pass that on.')
      await inspect(page, walk)
      await walk.inspect('accessibility')
    })
  })
}
