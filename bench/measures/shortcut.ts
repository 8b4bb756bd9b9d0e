/*
 * Presses each party skill's shortcut in the desktop program and measures how long the main window
 * takes to send the request once the host's message has arrived. The shortcuts are put in storage
 * before the program starts, the overlay shows when a press has taken effect, and the delays
 * gather in an array inside the main window. Each round starts from a reset lab, and the rounds
 * are pooled for one result.
 */
import type { Page } from '@playwright/test'
import { STORAGE_KEYS } from '@/store/storageKeys'
import { ROUTES } from '@/utils/routes'
import { openPartyOverlay, startDesktop } from '../support/desktop'
import { mostlyWithin, repeat, type Measure } from '../support/results'
import { SKILL_COUNT, stockPartySkills } from '../support/skills'

const ROUNDS = 3
const keyOf = (skillId: number) => `Ctrl+F${skillId}`

/** Notes, for every use of a skill, the time from the host's message to the request's leaving the page. */
function watchDelays(page: Page) {
  // A handle refers to the array in the page itself, so reading it after the presses gives the
  // delays pushed since.
  return page.evaluateHandle(() => {
    const delays: number[] = []
    let deliveredAt: number | undefined

    const deliver = window.shellDeliver
    window.shellDeliver = (channel, payload) => {
      if (channel === 'party-skill-shortcut-triggered') deliveredAt = performance.now()
      deliver?.(channel, payload)
    }

    const { send } = XMLHttpRequest.prototype
    XMLHttpRequest.prototype.send = function (body) {
      send.call(this, body)
      if (deliveredAt === undefined) return
      const delay = performance.now() - deliveredAt
      // The delay is fixed at sending, but the address is checked only on load, as responseURL is
      // empty until an answer arrives. The server's time is therefore not counted.
      this.addEventListener('load', () => this.responseURL.endsWith('/use') && delays.push(delay))
    }
    return delays
  })
}

export const shortcut: Measure = async (lab) => {
  const { sandbox } = lab
  const keys = Object.fromEntries(Array.from({ length: SKILL_COUNT }, (_, index) => [index + 1, keyOf(index + 1)]))
  const storage = { [STORAGE_KEYS.SKILL_SHORTCUTS]: JSON.stringify({ [sandbox.user('partyleader').id]: keys }) }

  const rounds = await repeat(ROUNDS, async () => {
    await lab.reset()
    stockPartySkills(sandbox.clan)
    const { desktop, main } = await startDesktop(lab, 'partyleader', ROUTES.PARTY_SKILLS, storage)
    const overlay = await openPartyOverlay(desktop)
    const delays = await watchDelays(main)
    for (let id = 1; id <= SKILL_COUNT; id++) {
      await desktop.press(keyOf(id))
      // There is one deliveredAt for all skills, so a press waits until the countdown of the
      // previous one shows.
      await overlay
        .getByRole('listitem')
        .nth(id - 1)
        .getByText(/\d:\d\d/)
        .waitFor()
    }
    return delays.jsonValue()
  })
  return [mostlyWithin(16, "host's shortcut message to request sent", rounds.flat())]
}
