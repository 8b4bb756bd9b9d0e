/*
 * Walks through the targets of each tour on the running pages, clicking one to uncover the next.
 * The tour is planted in session storage before sign-in, so that the page finds it when it loads.
 */
import { TourId } from '@tarnwick/common'
import { FORM_SUBMIT, tourSteps } from '@/pages/assistant/tours/tourSteps'
import { expect, test } from '../support/test'

const PARTY_TOURS: TourId[] = [TourId.ADD_TO_PARTY, TourId.PARTY_ACTIVITY, TourId.PARTY_DROP_SPLIT, TourId.BOOST_CHECK]

// Pages carry their anchors without knowing of the tours, so nothing else would notice one going missing.
for (const tour of Object.values(TourId)) {
  test(`every anchor of ${tour} is on its page`, async ({ page, signIn }) => {
    await page.addInitScript((state) => sessionStorage.setItem('vokra::tour', state), JSON.stringify({ tour, step: 0 }))
    await signIn(PARTY_TOURS.includes(tour) ? 'partyleader' : 'leader', '/feedback')

    // Steps without a target drop out here, as flatMap flattens the empty array away.
    const targets = tourSteps[tour].flatMap((step) => step.target ?? [])
    for (const [index, target] of targets.entries()) {
      const anchor = page.locator(`[data-tour="${target}"]:visible`).first()
      await expect(anchor, target).toBeVisible()
      if (index === targets.length - 1) break
      // The form is closed rather than sent, and its anchor must be gone before the next target is
      // looked for.
      if (target === FORM_SUBMIT) {
        await page.keyboard.press('Escape')
        await expect(anchor).toBeHidden()
      } else {
        await anchor.click()
      }
    }
  })
}
