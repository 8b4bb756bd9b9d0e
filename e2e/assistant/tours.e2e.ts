/*
 * Plays the guided tours in a browser, started either by asking the assistant or by planting the
 * state in session storage. The tests follow the tour card while the user wanders off, reloads or
 * gives up on a form, and on narrow screens they measure whether the card, there a strip, covers
 * what the user needs. Positions are read from bounding boxes, so steps that move the layout are
 * awaited or retried first.
 */
import { expect, NARROW, test } from '../support/test'
import { openPanel, tourCard } from './panel'

test('the create-event tour leads from an event page to a saved event', async ({ page, signIn }) => {
  await signIn('leader', '/events/1')
  const { ask, button } = await openPanel(page)
  await ask('How do I create an event?')
  await button('Show me in the app').click()
  await expect(page).toHaveURL('/events')

  const currentStep = tourCard(page).locator('[aria-current=step]')
  const glow = page.locator('[data-tour-glow]')
  const create = page.locator('[data-tour=events-create]')
  const submit = page.locator('[data-tour=form-submit]')
  // The tour has to outlive a full reload and still point at the same button.
  await page.reload()
  await expect(currentStep).toHaveText('Press Create event')
  await expect(glow).toHaveCSS('opacity', '1')
  // The glow starts 4 pixels to the left of the button: with the button at 300 and the glow at 296
  // the result is 4. Polling waits out the movement, rounding absorbs fractions, and two missing
  // boxes give 0, which doesn't pass.
  await expect
    .poll(async () => Math.round(((await create.boundingBox())?.x ?? 0) - ((await glow.boundingBox())?.x ?? 0)))
    .toBe(4)

  // Neither a refused submit nor giving up on the form counts.
  await create.click()
  await submit.click()
  await page.keyboard.press('Escape')
  // With the form closed there is nothing to point at, so the glow fades, while the card stays at
  // the form step instead of moving on.
  await expect(glow).toHaveCSS('opacity', '0')
  await expect(currentStep).toContainText('Fill in the title')

  await create.click()
  await submit.click()
  await page.goBack()
  // Waits until the event page is back, so that the card's button is pressed from there.
  await expect(page.getByRole('list', { name: 'Divisions' })).toBeVisible()
  await tourCard(page).getByRole('button', { name: 'Go back' }).click()
  await expect(currentStep).toContainText('Fill in the title')

  await create.click()
  const form = page.getByRole('dialog')
  await form.getByRole('textbox', { name: 'Title' }).fill('Night raid')
  await form.getByRole('combobox', { name: 'Type' }).click()
  await page.getByRole('option').first().click()
  await form.getByLabel('Date').click()
  await page.getByRole('button', { name: 'Next month' }).click()
  // The pattern takes a whole label of day, month and year, and the 15th exists in whichever month
  // is shown.
  await page.getByRole('button', { name: /^15 \w+ \d{4}$/ }).click()
  await form.getByRole('combobox', { name: 'Time' }).fill('20:00')
  await form.getByLabel('Title').click()
  // Watched from inside the page: on a busy machine the card closes sooner than a query from here would come.
  await Promise.all([page.waitForFunction(() => document.body.textContent.includes('Done ✓')), submit.click()])
  await expect(tourCard(page)).toBeHidden()
})

test('on a phone the tour is a strip that offers the way back', async ({ page, signIn }) => {
  await page.setViewportSize(NARROW)
  await signIn('leader', '/changelog')
  const { ask, button } = await openPanel(page)
  await ask('How do I create a party?')
  await button('Show me in the app').click()
  await expect(tourCard(page)).toContainText('Step 2 of 3')

  // Starting the tour has led from the changelog to the parties, so going back leaves the page the
  // tour needs.
  await page.goBack()
  // The glow is gone from the document here, not merely transparent as after a closed form.
  await expect(page.locator('[data-tour-glow]')).toHaveCount(0)
  await tourCard(page).getByRole('button', { name: 'Go back' }).click()
  await expect(page).toHaveURL('/parties')
  await tourCard(page).getByRole('button', { name: 'Close the tour' }).click()
  await expect(tourCard(page)).toBeHidden()
})

test('a control pushed down by the loading page is brought above the strip', async ({ page, signIn, sandbox }) => {
  await page.setViewportSize({ ...NARROW, height: 620 })
  await signIn('leader', '/changelog')
  const { ask, button } = await openPanel(page)
  await ask('How do I create an event?')
  // Has to be set up before the tour opens the events page. The held answer lets the glow settle
  // on the button first, and releasing it then makes content appear that shifts the layout.
  const release = sandbox.delayNext('GET /clan-events/nearest')
  await button('Show me in the app').click()
  await expect(page.locator('[data-tour-glow]')).toHaveCSS('opacity', '1')
  release()

  await expect(page.getByRole('main').getByText('Enter event')).toBeVisible()
  // Both boxes are measured again at each attempt, since the page may still be scrolling. A
  // control at 400 that is 40 high ends at 440 and passes with the strip at 470. A missing control
  // gives null and a missing strip 0, and both fail the attempt.
  await expect(async () => {
    const control = await page.locator('[data-tour=events-create]').boundingBox()
    const strip = await tourCard(page).boundingBox()
    expect(control && control.y + control.height).toBeLessThan(strip?.y ?? 0)
  }).toPass({ timeout: 15_000 })
})

test("on a phone a form's last field can be scrolled out from under the strip", async ({ page, signIn }) => {
  await page.setViewportSize({ ...NARROW, height: 520 })
  await page.addInitScript(() => sessionStorage.setItem('vokra::tour', JSON.stringify({ tour: 'ADD_MEMBER', step: 0 })))
  await signIn('leader', '/members')
  await page.locator('[data-tour=members-create]').click()

  const lastField = page.getByRole('dialog').getByRole('combobox').last()
  // Asks for the field at the top of its scrolling area, which works only if there is enough room
  // below it. Without that room the field would stay low and end beneath the strip.
  await lastField.evaluate((field) => field.scrollIntoView({ block: 'start' }))
  const field = await lastField.boundingBox()
  const strip = await tourCard(page).boundingBox()
  expect(field && field.y + field.height).toBeLessThan(strip?.y ?? 0)
})

test('the chat opened during a form step lies over the form, which keeps its text', async ({ page, signIn }) => {
  await page.addInitScript(() => sessionStorage.setItem('vokra::tour', JSON.stringify({ tour: 'ADD_MEMBER', step: 0 })))
  await signIn('leader', '/members')
  const { panel, composer, log } = await openPanel(page)
  await expect(composer).toBeFocused()
  // The key goes straight to the button, so it works even where the open panel lies over it.
  await page.locator('[data-tour=members-create]').press('Enter')
  const nickname = page.getByRole('dialog', { name: 'Create Member' }).getByLabel('Nickname')
  await nickname.fill('Ragnar')

  await tourCard(page).getByRole('button', { name: 'Open the chat' }).click()
  await expect(composer).toBeFocused()
  // A real click and real key presses, unlike fill, land on whatever is on top and has the focus.
  // They would miss the composer if the form beneath held on to either.
  await composer.click()
  await page.keyboard.type('Who may invite?')
  await page.keyboard.press('Enter')
  await expect(log).toContainText('Who may invite?')

  // One Escape closes the chat alone: the form stays open, with its text, and gets the focus back.
  await page.keyboard.press('Escape')
  await expect(panel).toBeHidden()
  await expect(nickname).toBeFocused()
  await expect(nickname).toHaveValue('Ragnar')
})
