/*
 * Tests the schema list and the constructor, where a leader edits a tree of sections, attributes
 * and options. Most steps pick a node, change its form and confirm, and then compare the tree with
 * the body of the request that was sent. The later tests hold requests back or change the
 * sandbox's data in between, to show that late answers and other people's changes neither disturb
 * an open form nor get overwritten. The drag tests enlarge the window first and drop near the top
 * edge of a node.
 */
import { readFile } from 'node:fs/promises'
import type { Page } from '@playwright/test'
import { boostDataOf } from '../../sandbox/boost-check/data'
import { button, toast } from '../support/controls'
import { expect, NARROW, test } from '../support/test'

/**
 * Three pixels below the upper edge of the target, which puts the dragged node before it.
 */
const TOP_EDGE = { targetPosition: { x: 120, y: 3 } }

/**
 * Exact, since a partial match would also find nodes whose names merely contain this one.
 */
const node = (page: Page, name: string) => page.getByRole('treeitem', { name, exact: true })

async function schemaAction(page: Page, schema: string, action: string) {
  await page.getByRole('listitem').filter({ hasText: schema }).getByRole('button', { name: 'More actions' }).click()
  await page.getByRole('menuitem', { name: action }).click()
}

/**
 * Adds a child through the parent's own button. The field type is left out for nodes that have
 * none or keep the preset one. The closing wait for the empty form keeps a following call from
 * typing into the form of this one.
 */
async function addNode(page: Page, parent: string, title: string, fieldType?: string) {
  await node(page, parent).getByRole('button', { name: 'Actions' }).click()
  await page.getByLabel('Title').fill(title)
  if (fieldType) {
    await page.getByRole('combobox', { name: 'Field Type' }).click()
    await page.getByRole('option', { name: fieldType }).click()
  }
  await button(page, 'Confirm').click()
  await expect(page.getByText('No item selected')).toBeVisible()
}

test('a leader builds, publishes and activates a schema', async ({ page, signIn, sandbox }) => {
  // Triples the time limit, as this test builds a whole schema by hand.
  test.slow()
  await signIn('leader', '/boost-check/schemas')
  await button(page, 'Create Schema').click()
  await page.getByLabel('Name').fill('Raids')
  await button(page, 'Save').click()
  await button(page, 'Raids').click()

  await addNode(page, 'Raids', 'Gear')
  // From the keyboard the focus has to move on into the new form.
  await node(page, 'Gear').getByRole('button', { name: 'Actions' }).press('Enter')
  await expect(page.getByLabel('Title')).toBeFocused()
  await addNode(page, 'Gear', 'Mount')
  // Opens the section, so that Runes can be found as a node of the tree when it is given an option
  // below.
  await node(page, 'Gear').getByRole('button', { name: 'Expand' }).click()
  for (const [title, type] of Object.entries({ Dyes: 'All From', Pet: 'Any From', Runes: 'Range' }))
    await addNode(page, 'Gear', title, type)
  await addNode(page, 'Runes', 'Fire')
  const [option] = sandbox.requests('POST /boost-check/attributes/*/options')
  // Compares the whole body: the one title typed is stored for both languages, and what was left
  // untouched is sent as empty or 0.
  expect(option?.body).toEqual({
    title: { en: 'Fire', uk: 'Fire' },
    caption: { en: '', uk: '' },
    weight: 0,
    classes: [],
  })

  await button(page, 'Publish').click()
  await expect(page.getByText('Unpublished')).toBeHidden()
  await page.getByRole('link', { name: 'Schemas' }).click()
  await schemaAction(page, 'Raids', 'Activate')
  await button(page, 'Confirm').click()
  await page.getByRole('main').getByRole('link', { name: 'Boost Check' }).click()
  // Checks that these four come in this order. Other columns may stand between or around them.
  await expect(page.getByRole('columnheader')).toContainText(['Mount', 'Dyes', 'Pet', 'Runes'])
})

test('a node is checked, reset, saved and deleted', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/boost-check/constructor/1')
  await page.getByPlaceholder('Search...').fill('main')
  await expect(node(page, 'Weapon')).toBeHidden()
  await node(page, 'Main skill').click()
  // Spaces alone count as no title, and -0.5 is below the lowest weight allowed. Both messages
  // must show at once.
  await page.getByLabel('Title').fill('  ')
  await page.getByLabel('Weight').fill('-0.5')
  await button(page, 'Confirm').click()
  await expect(page.getByText('Required field')).toBeVisible()
  await expect(page.getByText('Value must be 0 or greater')).toBeVisible()

  // Brings back the stored values, and with nothing changed there is nothing to confirm.
  await button(page, 'Reset').click()
  await expect(button(page, 'Confirm')).toBeDisabled()
  await page.getByLabel('Max').fill('20')
  await page.getByRole('combobox', { name: 'Classes' }).click()
  await page.getByRole('option', { name: 'Archmage' }).click()
  await page.getByRole('option', { name: 'Dominator' }).click()
  // The list stays open after each pick, so it has to be closed before the form can be confirmed.
  await page.keyboard.press('Escape')
  await button(page, 'Confirm').click()
  await expect(page.getByText('Unpublished')).toBeVisible()
  // One request in total, so the refused attempt sent nothing. The weight is the stored 2 again,
  // not the -0.5 that was reset.
  expect(sandbox.requests('PUT /boost-check/options/8')).toMatchObject([
    { body: { weight: 2, min: 0, max: 20, classes: ['ARCHMAGE', 'DOMINATOR'] } },
  ])

  await button(page, 'Delete').click()
  await page.getByRole('dialog', { name: 'Delete Option' }).getByRole('button', { name: 'Delete' }).click()
  await expect(node(page, 'Main skill')).toBeHidden()
})

test('a node keeps the translations of a text that was left alone', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/boost-check/constructor/1')
  await node(page, 'Weapon').click()
  await page.getByLabel('Weight').fill('5')
  await page.getByLabel('Caption').fill('Sharp')
  await button(page, 'Confirm').click()
  await expect(toast(page, 'success')).toBeVisible()
  // The title wasn't touched and keeps a separate text for each language. The caption was, and the
  // new text replaces both.
  expect(sandbox.requests('PUT /boost-check/attributes/1')).toMatchObject([
    { body: { title: { en: 'Weapon', uk: 'Зброя' }, caption: { en: 'Sharp', uk: 'Sharp' }, weight: 5 } },
  ])
})

test('attributes move within their section, by dragging or with buttons', async ({ page, signIn, sandbox }) => {
  const orders = () => sandbox.requests('PUT /boost-check/sections/*/attributes/reorder').map(({ body }) => body)
  // Tall enough to have both ends of the drag in view together.
  await page.setViewportSize({ width: 1440, height: 1200 })
  await signIn('leader', '/boost-check/constructor/1')
  // Noblesse belongs to another section, so this drop must change nothing. The list of orders
  // below has no entry for it.
  await node(page, 'Shield').dragTo(node(page, 'Noblesse'), TOP_EDGE)
  await node(page, 'Shield').dragTo(node(page, 'Weapon'), TOP_EDGE)
  // The schema and the section take the first two places of the tree, which makes index 2 the
  // first attribute.
  await expect(page.getByRole('treeitem').nth(2)).toHaveAccessibleName('Shield')

  await page.setViewportSize(NARROW)
  await node(page, 'Shield').click()
  await expect(button(page, 'Move up')).toBeDisabled()
  await button(page, 'Move down').click()
  // From 1, 2, 3, 4, 5 the drag takes the shield, number 3, to the front, giving 3, 1, 2, 4, 5.
  // Move down then swaps it with number 1, giving 1, 3, 2, 4, 5.
  await expect.poll(orders).toEqual([{ ids: [3, 1, 2, 4, 5] }, { ids: [1, 3, 2, 4, 5] }])
  await button(page, 'Back').click()
  await button(page, 'Preview').click()
  await expect(page.getByRole('tree')).toBeHidden()
})

test('the preview marks what does not concern the class', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/boost-check/constructor/1')
  await page.getByRole('combobox', { name: 'Select class' }).click()
  await page.getByRole('option', { name: 'Archmage' }).click()
  await expect(page.getByRole('listitem').filter({ hasText: 'Auto-checked' })).toContainText(['Shield', 'Talismans'])
  // Choosing a class works on the sections already loaded and doesn't fetch them again.
  expect(sandbox.requests('GET /boost-check/schemas/1/sections')).toHaveLength(1)
})

test("an exported schema imports into a party, and other files don't", async ({ page, signIn, sandbox }) => {
  // The two spaces are deliberate test data: the file name below must turn them into a single
  // hyphen. The change has to come before the sign-in to be in the first load.
  Object.assign(boostDataOf(sandbox.clan).schemas[2] ?? {}, { name: 'My  Set' })
  await signIn('leader', '/boost-check/schemas?partyId=1')
  await expect(page.getByRole('heading', { name: 'Night Owls' })).toBeAttached()
  // Listening starts before the click that sets off the download.
  const saving = page.waitForEvent('download')
  await schemaAction(page, 'My Set', 'Export JSON')
  const download = await saving
  expect(download.suggestedFilename()).toBe('my-set-schema.json')
  const exported = await readFile(await download.path(), 'utf8')

  await button(page, 'Create Schema').click()
  // Hands over a file made in memory, so nothing has to lie on disk.
  const choose = (text: string) =>
    page
      .locator('input[type=file]')
      .setInputFiles({ name: 'a.json', mimeType: 'application/json', buffer: Buffer.from(text) })
  await choose('plain text')
  await expect(page.getByText('Failed to parse JSON file')).toBeVisible()
  // Valid JSON, but not a schema, so it gets past the parser and must fail at the next check.
  await choose('[]')
  await expect(page.getByText('Invalid JSON format')).toBeVisible()
  await choose(exported)
  // The original and its imported copy.
  await expect(button(page, 'My Set')).toHaveCount(2)
  // A single request, so neither of the refused files was sent, and the file's content goes out
  // unchanged along with the party.
  expect(sandbox.requests('POST /boost-check/schemas/import')).toMatchObject([
    { query: { partyId: '1' }, body: JSON.parse(exported) },
  ])
})

test('a node that is added or deleted late leaves the next form alone', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/boost-check/schemas')
  await button(page, 'Create Schema').click()
  await page.getByLabel('Name').fill('Raids')
  await button(page, 'Save').click()
  await button(page, 'Raids').click()
  await addNode(page, 'Raids', 'Gear')

  // Keeps the new section unfinished while the user has already moved on to another node's form.
  const release = sandbox.delayNext('POST /boost-check/schemas/*/sections')
  await node(page, 'Raids').getByRole('button', { name: 'Actions' }).first().click()
  await page.getByLabel('Title').fill('Skills')
  await button(page, 'Confirm').click()
  await node(page, 'Gear').getByRole('button', { name: 'Actions' }).click()
  await page.getByLabel('Title').fill('Mount')
  release()

  await expect(node(page, 'Skills')).toBeVisible()
  // The arrival of Skills must neither empty this form nor swap it for another.
  await expect(page.getByLabel('Title')).toHaveValue('Mount')

  await node(page, 'Skills').click()
  // The same again for a deletion: the answer comes when the user is already editing Gear.
  const releaseDeletion = sandbox.delayNext('DELETE /boost-check/sections/*')
  await button(page, 'Delete').click()
  await page.getByRole('dialog', { name: 'Delete Section' }).getByRole('button', { name: 'Delete' }).click()
  await node(page, 'Gear').click()
  await page.getByLabel('Title').fill('Equipment')
  releaseDeletion()
  await expect(node(page, 'Skills')).toBeHidden()
  await expect(page.getByLabel('Title')).toHaveValue('Equipment')
})

test('neither a save nor a move starts from the tree as it was before', async ({ page, signIn, sandbox }) => {
  await page.setViewportSize({ width: 1440, height: 1200 })
  await signIn('leader', '/boost-check/constructor/1')
  await node(page, 'Weapon').click()
  await page.getByLabel('Title').fill('Sword')
  // Meanwhile somebody else changes the caption of the same attribute.
  const weapon = boostDataOf(sandbox.clan).schemas[0]?.sections[0]?.attributes[0]
  Object.assign(weapon ?? {}, { caption: { en: 'Two-handed', uk: 'Two-handed' } })
  const write = 'PUT /boost-check/attributes/1'
  // Holds the answer, so that the body can be checked while the save is still open.
  const answer = sandbox.delayNext(write)
  await button(page, 'Confirm').click()
  await expect
    .poll(() => sandbox.requests(write))
    .toMatchObject([{ body: { title: { en: 'Sword' }, caption: { en: 'Two-handed' } } }])
  // Holds every later read of the tree as well, so the second edit starts while the page can't
  // have fetched the result of the first.
  const reread = sandbox.delayNext('GET /boost-check/schemas/1/sections', { times: Infinity })
  answer()
  await expect(toast(page, 'success')).toBeVisible()
  await node(page, 'Shield').click()
  // Leaving the node and coming back builds its form anew, at a time when the tree could still
  // offer the old title.
  await node(page, 'Weapon').click()
  await page.getByLabel('Caption').fill('Sharp')
  await button(page, 'Confirm').click()
  reread()
  await expect
    .poll(() => sandbox.requests(write).at(-1)?.body)
    .toMatchObject({ title: { en: 'Sword' }, caption: { en: 'Sharp' } })
  await expect(page.getByLabel('Title')).toHaveValue('Sword')

  // Somebody else has put the shield first, and the tree doesn't show it yet.
  const rereadAgain = sandbox.delayNext('GET /boost-check/schemas/1/sections', { times: Infinity })
  boostDataOf(sandbox.clan).schemas[0]?.sections[0]?.attributes.sort((a) => (a.title.en === 'Shield' ? -1 : 1))
  await node(page, 'Armor set').dragTo(node(page, 'Sword'), TOP_EDGE)
  rereadAgain()
  // With the shield first the stored order is 3, 1, 2, 4, 5, and putting the armor set, 2, before
  // the sword, 1, gives 3, 2, 1, 4, 5. Worked out from the tree on screen it would be 2, 1, 3, 4,
  // 5, and the other person's move would be lost.
  await expect.poll(() => sandbox.requests(/reorder$/).map(({ body }) => body)).toEqual([{ ids: [3, 2, 1, 4, 5] }])
})
