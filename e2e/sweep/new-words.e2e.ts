import { button } from '../support/controls'
import { expect, test } from '../support/test'

const LATER_STATUS = 'Request moved back to new'
const MESSAGE = 'Sure, this was Sunday.'

const PLACES = [
  { login: 'leader', path: '/feedback', word: '"status":"IN_PROGRESS"', shown: LATER_STATUS },
  { login: 'sysadmin', path: '/admin/feedback?id=2', word: '"status":"RESOLVED"', shown: LATER_STATUS },
  { login: 'leader', path: '/drop-split-new/settings', word: '"metric":"PVP_DAMAGE"', shown: 'Night Owls' },
  { login: 'leader', path: '/recruiting', opener: /Emberlyn/, word: '"kind":"STATUS"', shown: MESSAGE },
]

for (const { login, path, opener, word, shown } of PLACES) {
  test(`${path} bears a word that only a newer server knows in place of ${word}`, async ({ page, signIn }) => {
    await page.route('**/api/v1/**', async (route) => {
      const response = await route.fetch()
      const body = (await response.text()).replaceAll(word, word.replace(/\w+"$/, 'BRAND_NEW"'))
      await route.fulfill({ response, body })
    })
    await signIn(login, path)
    if (opener) await button(page, opener).first().click()
    await expect(page.getByText(shown).first()).toBeVisible()
    await page.unrouteAll({ behavior: 'ignoreErrors' })
  })
}
