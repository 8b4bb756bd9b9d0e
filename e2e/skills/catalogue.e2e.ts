/*
 * Takes skills through creation, editing and deletion for three roles: clan skills for the leader,
 * personal ones for a member and party skills for a party leader. What the page shows is compared
 * with the request bodies that the sandbox recorded, so values that the user never typed, such as
 * `order` and `isActive`, are checked as well.
 */
import { partySkillsOf } from '../../sandbox/skills/data'
import { choose } from '../support/controls'
import { expect, test } from '../support/test'

test('the clan leader creates a clan skill', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/skills')
  await page.getByRole('button', { name: 'Create Skill' }).click()
  await page.getByRole('menuitem', { name: 'Clan event skill' }).click()
  const form = page.getByRole('dialog')
  const create = form.getByRole('button', { name: 'Create' })
  await create.click()
  // An array in `toHaveText` fixes both the number and the order of the messages.
  await expect(form.getByRole('alert')).toHaveText(['Required field', 'Please enter a valid URL'])

  await form.getByLabel('Title').fill('W')
  await expect(form.getByText('Minimum 2 characters')).toBeVisible()
  const imageUrl = `${sandbox.url}/favicon.png`
  await form.getByLabel('Title').fill('War Horn')
  await form.getByLabel('Cooldown (seconds)').fill('90')
  await form.getByLabel('Paste an image link').fill(imageUrl)
  // The first click uses up the one failure. The dialog keeps what was typed, so the second click
  // sends the skill with nothing filled in again.
  sandbox.failNext('POST /skills', { status: 500 })
  await create.click()
  await expect(page.getByText("Couldn't save the skill")).toBeVisible()
  await create.click()

  await expect(page.getByRole('listitem').filter({ hasText: 'War Horn' })).toContainText('90s (1.5 min) cooldown')
  // `at(-1)` takes the last attempt, the one that followed the failure.
  expect(sandbox.requests('POST /skills').at(-1)?.body).toEqual({
    title: 'War Horn',
    cooldown: 90,
    imageUrl,
    isActiveClanEvent: true,
    order: 1,
  })
})

test('a member keeps general skills and cannot touch the clan ones', async ({ page, signIn, sandbox }) => {
  await signIn('member', '/skills')
  await expect(page.getByText('No personal skills yet')).toBeVisible()
  await expect(page.getByRole('list', { name: 'Clan Event Skills' }).getByRole('button')).toHaveCount(0)

  await page.getByRole('button', { name: 'Create Skill' }).click()
  await page.getByLabel('Title').fill('Potion')
  await page.getByLabel('Cooldown (seconds)').fill('30')
  await page.getByRole('dialog').getByRole('button', { name: 'Create' }).click()
  // The menu exists once the skill is in the list, so opening it also waits for the request that
  // is checked next.
  await page.getByRole('button', { name: 'Actions for Potion' }).click()
  expect(sandbox.requests('POST /personal-skills')[0]?.body).toEqual({
    title: 'Potion',
    cooldown: 30,
    order: 1,
    isActive: true,
  })

  await page.getByRole('menuitem', { name: 'Delete Skill' }).click()
  await page.getByRole('button', { name: 'Delete', exact: true }).click()
  await expect(page.getByText('No personal skills yet')).toBeVisible()
})

test('a party leader assigns a new party skill to one member, and another to a class despite a sub-leader', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('partyleader', '/party-skills')
  await page.getByRole('button', { name: 'Add skill' }).click()
  const form = page.getByRole('dialog')
  await form.getByRole('button', { name: 'Create' }).click()
  await expect(form.getByRole('alert')).toHaveText(['Title is required', 'Cooldown must be at least 1 second'])

  await form.getByLabel('Title').fill('Ambush')
  await form.getByLabel('Cooldown (seconds)').fill('75')
  await form.getByRole('combobox', { name: 'Assign to member' }).click()
  await page.getByRole('option', { name: 'Wren' }).click()
  // One member and a set of classes exclude each other here: choosing Wren switches the class
  // field off, and the body below carries an empty list.
  await expect(form.getByRole('combobox', { name: 'Assign to classes' })).toBeDisabled()
  await form.getByRole('button', { name: 'Create' }).click()

  // The 75 seconds that were typed are written as 1:15 on the card.
  await expect(page.getByRole('listitem').filter({ hasText: 'Ambush' })).toContainText(/Cooldown 1:15.*Wren/)
  expect(sandbox.requests('POST /party-skills')[0]?.body).toEqual({
    title: 'Ambush',
    cooldown: 75,
    order: 5,
    isActive: true,
    assignedUserId: 5,
    assignedClasses: [],
  })

  await page.getByRole('button', { name: 'More actions' }).first().click()
  await page.getByRole('menuitem', { name: 'Edit skill' }).click()
  await choose(page, 'Assign to classes', 'Titan')
  await page.keyboard.press('Escape')
  // Imitates somebody else's edit while the dialog is open: the data changes on the server first,
  // then the push makes the page read it. The untouched title follows the server, while the class
  // chosen by hand stays until Save.
  Object.assign(partySkillsOf(sandbox.clan)[0] ?? {}, { title: 'Muster', assignedUserId: 5 })
  sandbox.push('USE_SKILL')
  await expect(form.getByLabel('Title')).toHaveValue('Muster')
  await expect(form.getByRole('combobox', { name: 'Assign to member' })).toBeEnabled()
  // What the form shows stands in for a read that the server refuses.
  sandbox.failNext('GET /party-skills', { status: 403 })
  await form.getByRole('button', { name: 'Save' }).click()
  await expect(form).toBeHidden()
  // The chosen class wins over the member that the server had put in: 5 becomes null, and `TITAN`
  // goes out together with the new title.
  expect(sandbox.requests('PUT /party-skills/*')).toMatchObject([
    { body: { title: 'Muster', assignedUserId: null, assignedClasses: ['TITAN'] } },
  ])
})
