/*
 * Tests the showcase's form fields where layout, caret and input rules meet: floating layers near
 * the screen edges, typing in the middle of a text, and values given in the wrong order or form.
 * Most tests sign in, wait until every demo is drawn and then work inside one demo card. Positions
 * are polled rather than read once, since a layer may settle a moment after it opens.
 */
import type { Locator } from '@playwright/test'
import { allDrawn, demo, edgesOf, section, SHOWCASE } from '../showcase/helpers'
import { button } from '../support/controls'
import { STORAGE_KEYS } from '@/store/storageKeys'
import { expect, NARROW, test } from '../support/test'

test('floating layers stay on screen and with their anchors', async ({ page, signIn }) => {
  await signIn('leader', SHOWCASE)
  await allDrawn(page)
  const card = demo(page, 'SelectField', 'Single Select')
  const field = card.getByRole('combobox')
  const list = page.locator('[role="listbox"]')
  // Puts the card at the bottom edge, so the list has no room below the field and must open above
  // it.
  await card.evaluate((element) => element.scrollIntoView({ block: 'end', behavior: 'instant' }))
  await field.click()
  // The gap between list and field, negative when they overlap: a field top of 700 and a list
  // bottom of 690 give 10.
  const spaceAboveField = async () => (await edgesOf(field)).top - (await edgesOf(list)).bottom
  await expect.poll(spaceAboveField).toBeGreaterThanOrEqual(0)
  const { width } = await edgesOf(card)
  // A precision of -1 allows a difference of less than 5 pixels.
  await expect.poll(async () => (await edgesOf(list)).width).toBeCloseTo(width, -1)

  // Scrolls the container while the list is open; the list has to move along without covering its
  // field.
  await card.evaluate((element) => element.closest('section')?.offsetParent?.scrollBy({ top: 30, behavior: 'instant' }))
  await expect.poll(spaceAboveField).toBeGreaterThanOrEqual(0)
  await page.keyboard.press('Escape')

  await page.setViewportSize({ width: 320, height: 800 })
  // At a width of 320 there is little room to the left of the button, and still the whole tooltip
  // must be visible.
  await button(demo(page, 'Tooltip', 'Positions'), 'Left').hover()
  const tooltip = page.locator('[role="tooltip"]')
  await expect(tooltip).toHaveText('Left tooltip')
  await expect(tooltip).toBeInViewport({ ratio: 1 })
})

test('on a phone with a large interface the calendar keeps all its days and buttons', async ({ page, signIn }) => {
  await page.setViewportSize(NARROW)
  // The scale is stored before the app starts, so the page is drawn at one and a half times its
  // size from the beginning.
  await signIn('leader', SHOWCASE, { storage: { [STORAGE_KEYS.APP_SCALE]: '1.5' } })
  await allDrawn(page)
  await demo(page, 'DatepickerField', 'Single Date').getByRole('combobox').click()
  const calendar = page.getByRole('dialog')
  await expect(button(calendar, 'Next month')).toBeInViewport({ ratio: 1 })
  await expect(calendar.getByText('Sa', { exact: true })).toBeInViewport({ ratio: 1 })
})

test('the caret stays where the typing goes on', async ({ page, signIn }) => {
  /** Types the keys at `caret`, and looks where they leave it: shown as "|". */
  async function expectTyping(field: Locator, text: string, caret: number, keys: string[], shown: string) {
    await field.fill(text)
    // `fill` leaves the caret at the end, so it is placed afterwards. The position is passed as an
    // argument because the function runs in the browser.
    await field.evaluate((input: HTMLInputElement, place) => input.setSelectionRange(place, place), caret)
    for (const key of keys) await page.keyboard.press(key)
    const written = field.evaluate((input: HTMLInputElement) => {
      const place = input.selectionStart ?? 0
      return `${input.value.slice(0, place)}|${input.value.slice(place)}`
    })
    expect(await written).toBe(shown)
  }

  await signIn('leader', '/events')
  await button(page, 'Create Event').click()
  const title = page.getByRole('dialog').getByLabel('Title')
  // Position 6 is just before "of". The "@" is refused and must not move the caret, so "x" lands
  // in the same place.
  await expectTyping(title, 'Siege of Giran', 6, ['@', 'x'], 'Siege x|of Giran')

  await page.goto(SHOWCASE)
  await allDrawn(page)
  const amount = section(page, 'CombinedSelect').locator('input[inputmode="numeric"]').first()
  // The field shows 1 234 567. Of the two presses one is spent on the gap between the groups and
  // one removes the 2, leaving 134 567.
  await expectTyping(amount, '1234567', 1, ['Delete', 'Delete'], '1|34 567')
  // Position 6 lies behind the second gap. One Backspace crosses it and the other removes the 4.
  await expectTyping(amount, '1234567', 6, ['Backspace', 'Backspace'], '123| 567')
})

test('dates, times and dropped files are put in order or refused', async ({ page, signIn }) => {
  // Months count from zero, so this is 15 March 2025 at noon. It is set before the page loads, so
  // that the calendar opens on the month whose days are clicked below.
  await page.clock.setFixedTime(new Date(2025, 2, 15, 12))
  await signIn('leader', SHOWCASE)
  await allDrawn(page)

  await test.step('a later day and then an earlier one', async () => {
    const range = demo(page, 'DatepickerField', 'Date Range').getByLabel('Date Range')
    await range.click()
    await page.locator('[aria-label="20 March 2025"]').click()
    await page.locator('[aria-label="5 March 2025"]').click()
    await expect(range).toHaveValue('05/03/2025 - 20/03/2025')
  })

  await test.step('typed times', async () => {
    const time = demo(page, 'TimeField', 'Minute Step 15').getByRole('combobox')
    await time.pressSequentially('0930')
    await expect(time).toHaveValue('09:30')
    // There is no hour 25, so leaving the field brings back the last valid time.
    await time.fill('25:00')
    await time.press('Tab')
    await expect(time).toHaveValue('09:30')
  })

  await test.step('a good, a large and a foreign file', async () => {
    const uploader = demo(page, 'FileUploader', 'Default')
    // A DataTransfer can only be made in the browser; the handle lets the drop event carry that
    // very object.
    const dataTransfer = await page.evaluateHandle(() => {
      const transfer = new DataTransfer()
      transfer.items.add(new File(['%PDF'], 'roster.pdf', { type: 'application/pdf' }))
      // One byte over 5 MiB, the smallest size that breaks the limit.
      transfer.items.add(new File([new Uint8Array(5 * 1024 * 1024 + 1)], 'siege.png', { type: 'image/png' }))
      transfer.items.add(new File(['hello'], 'notes.txt', { type: 'text/plain' }))
      return transfer
    })
    await uploader.getByText('Drag & drop files here').dispatchEvent('drop', { dataTransfer })
    await expect(uploader).toContainText('Files exceed maximum size of 5')
    // Exactly one entry may remain, so the text file is refused as well as the large picture.
    await expect(uploader.getByRole('listitem')).toHaveText([/roster\.pdf/])
  })
})
