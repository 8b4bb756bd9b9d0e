/*
 * Drives the media library page as several roles at once and checks both what the page shows and
 * which request bodies reach the sandbox. The role is chosen at sign-in, failures and delays are
 * set just before the action they should hit, and the request log is read last. The locator
 * helpers find a control by its section first, since the same button names recur across sections.
 */
import type { Page } from '@playwright/test'
import { libraryOf } from '../../sandbox/media/data'
import { picture } from '../support/pictures'
import { expect, test } from '../support/test'

const ROUTE = '/media-library-access'

/**
 * Uploaded beside real pictures so that one batch has both a success and a refusal.
 */
const NOT_A_PICTURE = { name: 'rules.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') }

const section = (page: Page, name: string) => page.getByRole('group', { name, exact: true })
const button = (page: Page, sectionName: string, name: string) =>
  section(page, sectionName).getByRole('button', { name, exact: true })

test("a party leader's upload waits for review; the clan leader approves and renames it", async ({
  page,
  signIn,
  signInElsewhere,
  sandbox,
}) => {
  await signIn('partyleader', ROUTE)
  await expect(page.getByRole('tab')).toHaveText(['Media Library', 'Access'])
  const sieges = section(page, 'Sieges')
  // The suggested caption comes from the file name without its extension and brackets: "Gate
  // (1).png" gives "Gate 1".
  await sieges.locator('input[type=file]').setInputFiles([picture('Gate (1).png'), NOT_A_PICTURE])
  const caption = sieges.getByPlaceholder('Image name').first()
  await expect(caption).toHaveValue('Gate 1')
  // This field drops the Cyrillic letters as they are entered, so only "-2" is left. The leader's
  // rename field further down keeps them.
  await caption.fill('Брама-2')
  await expect(caption).toHaveValue('-2')
  await button(page, 'Sieges', 'Upload 2').click()

  // The refused file stays in the grid for another try.
  await expect(caption).toHaveValue('rules')
  // `caption` is looked up anew each time. Once the picture has left the grid, the first caption
  // field is that of the PDF.
  await expect(sieges.getByRole('alert')).toHaveText('Failed to upload image')
  await expect(sieges.getByTitle('Pending review')).toBeVisible()

  // A second signed-in page, so the leader acts on what the party leader has just uploaded.
  const leader = await signInElsewhere('leader', ROUTE)
  await button(leader, 'Sieges', 'Approve').click()
  await button(leader, 'Sieges', '-2').click()
  const field = leader.getByLabel('Image name')
  // Escape must drop the text. Had it been saved, "Forgotten" would turn up in the bodies compared
  // at the end.
  await field.fill('Forgotten')
  await field.press('Escape')

  await button(leader, 'Sieges', '-2').click()
  await field.fill(' Брама ')
  // Only the next rename fails. The field keeps its text and the focus, so a second Enter sends
  // the same name again.
  sandbox.failNext('PUT /media-library/images/*')
  await field.press('Enter')
  await expect(leader.getByText('Failed to rename the image')).toBeVisible()
  await expect(field).toBeFocused()
  await field.press('Enter')
  await expect(button(leader, 'Sieges', 'Брама')).toBeVisible()
  // Writes to the same path that carry no caption are filtered out. The two left are the failed
  // try and the good one, both with the outer spaces trimmed.
  const bodies = sandbox.requests('PUT /media-library/images/*').map(({ body }) => body)
  expect(bodies.filter((body) => JSON.stringify(body).includes('caption'))).toEqual([
    { caption: 'Брама' },
    { caption: 'Брама' },
  ])
})

test('a leader makes a subsection, fills it directly and from Unsorted, and deletes it', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', ROUTE)
  await expect(button(page, 'Boost Check', 'Add subsection')).toBeVisible()
  await expect(section(page, 'Boost Check').getByRole('img', { name: 'Delete' })).toBeVisible()

  await button(page, 'Clan life', 'Add subsection').click()
  // Sent without a title on purpose. The log below holds a single POST, so this attempt never left
  // the page.
  await page.getByRole('button', { name: 'Create' }).click()
  await expect(page.getByText('Required field')).toBeVisible()
  await page.getByLabel('Title').fill(' Victories ')
  await page.getByRole('radio', { name: 'Trophy' }).click()
  await page.getByRole('button', { name: 'Create' }).click()

  // The refused file stands between two good ones, so a batch that stopped at the first failure
  // would not reach "2 images uploaded".
  await section(page, 'Victories')
    .locator('input[type=file]')
    .setInputFiles([picture('a.png'), NOT_A_PICTURE, picture('b.png')])
  await expect(page.getByText('2 images uploaded')).toBeVisible()
  await expect(page.getByText('Failed to upload image')).toBeVisible()
  expect(sandbox.requests('POST /media-library/sections').map(({ body }) => body)).toEqual([
    { title: 'Victories', icon: 'TROPHY', parentId: 6 },
  ])

  await page.getByRole('tab', { name: 'Unsorted' }).click()
  const row = page.getByRole('listitem').filter({ hasText: 'Siege results' })
  await row.getByRole('combobox').click()
  await page.getByRole('option', { name: '— Victories' }).click()
  await expect(row).toHaveCount(0)

  await page.getByRole('tab', { name: 'Media Library' }).click()
  await expect(button(page, 'Victories', 'Siege results')).toBeVisible()
  // Other buttons in the section may also be called Delete; the first in document order removes
  // the section itself.
  await button(page, 'Victories', 'Delete').first().click()
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click()
  await expect(section(page, 'Victories')).toHaveCount(0)
})

test('a grant adds to one ticked just before, and to what another leader has granted', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', ROUTE)
  await page.getByRole('tab', { name: 'Access' }).click()
  const row = section(page, 'Isolde')
  await expect(row).toBeVisible()
  // Changes the stored grants after the row is on screen, as another leader's write would. Done
  // earlier, it would simply be part of what the page first reads.
  libraryOf(sandbox.clan).grants.set(sandbox.user('subleader').id, [5, 3])
  // Holds back the first answer, so the second tick lands while the first write is still under
  // way.
  const release = sandbox.delayNext('PUT /media-library/grants/*')
  await row.getByText('Guides').click()
  await row.getByText('Clan life').click()
  release()

  await expect(row.getByRole('checkbox', { checked: true })).toHaveCount(3)
  // The first body is the stored 5 and 3 plus 2 for Guides; the second adds 6 for Clan life to
  // that result, so neither tick overwrites the other.
  expect(sandbox.requests('PUT /media-library/grants/*').map(({ body }) => body)).toEqual([
    { sectionIds: [5, 3, 2] },
    { sectionIds: [5, 3, 2, 6] },
  ])
})
