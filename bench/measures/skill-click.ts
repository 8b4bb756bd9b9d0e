/*
 * Measures the time from a click on a skill to its countdown being drawn, for a party, a personal
 * and a clan skill in turn. One routine serves all three and needs only a page and a selector. The
 * lab is reset between the kinds, and the runner does so after the last.
 */
import type { Page } from '@playwright/test'
import { ROUTES } from '@/utils/routes'
import { mostlyWithin, repeat, type Measure } from '../support/results'
import { stockPartySkills } from '../support/skills'
import { timeReaction } from '../support/stopwatch'

const CLICKS = 40
const PAUSE_MS = 100
const COUNTDOWN = /\d:\d\d/

/** The wait for the display's next refresh is left out: at 60 Hz it alone can take the whole 16 ms. */
function timeClicks(page: Page, selector: string) {
  const skill = page.locator(selector)
  return repeat(CLICKS, async () => {
    const { outcome, refreshWait } = await timeReaction(page, selector, () => skill.click())
    await skill.getByText(COUNTDOWN).waitFor()
    await page.waitForTimeout(PAUSE_MS)
    // A right click ends the cooldown. Its countdown must be gone before the next try, or that try
    // would start with one already on display.
    await skill.click({ button: 'right' })
    await skill.getByText(COUNTDOWN).waitFor({ state: 'detached' })
    await page.waitForTimeout(PAUSE_MS)
    // If the countdown is drawn after 20 ms, 9 of them spent waiting for the refresh, 11 count.
    return outcome - refreshWait
  })
}

export const skillClick: Measure = async (lab) => {
  stockPartySkills(lab.sandbox.clan)
  const party = await lab.signIn('partyleader', ROUTES.PARTY_SKILLS_WINDOW)
  const partyClicks = await timeClicks(party, '[aria-label^="Skill 1:"]')
  await lab.reset()

  const personal = await lab.signIn('leader', '/km-window/1')
  const personalClicks = await timeClicks(personal, '[aria-label^="Battle Elixir:"]')
  await lab.reset()

  const clan = await lab.signIn('partyleader', '/km-window/1?view=pl')
  const clanClicks = await timeClicks(clan, 'tbody tr[tabindex]:nth-child(2)')
  return [
    mostlyWithin(16, 'click on a party skill to cooldown drawn', partyClicks),
    mostlyWithin(
      16,
      'click on a personal skill to cooldown drawn, which takes two answers of the server',
      personalClicks,
    ),
    mostlyWithin(16, 'click on a clan skill to cooldown drawn, which takes two answers of the server', clanClicks),
  ]
}
