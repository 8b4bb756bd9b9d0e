/*
 * Tries four ways of running injected script and expects the page's content security policy to
 * refuse them all.
 */
import { expect, test } from '../support/test'

test('a script that got into the page does not run', async ({ page, signIn, watchdog }) => {
  watchdog.allow(/^Refusal: /)
  await signIn('member')

  const refused = await page.evaluate(async () => {
    const SCRIPT = "document.title = 'Taken over'"
    const refusals: string[] = []
    const allRefused = new Promise<void>((resolve) =>
      document.addEventListener('securitypolicyviolation', ({ blockedURI, effectiveDirective }) => {
        // push returns the new length, so the fourth refusal resolves the promise; if one were
        // missing, the test would wait until it times out.
        if (refusals.push(`${effectiveDirective} ${blockedURI}`) === 4) resolve()
      }),
    )
    document.body.insertAdjacentHTML(
      'beforeend',
      `<img src="data:," onerror="${SCRIPT}"><a href="javascript:${SCRIPT}">`,
    )
    document.querySelector<HTMLElement>('a[href^="javascript:"]')?.click()
    document.body.append(Object.assign(document.createElement('script'), { text: SCRIPT }))
    document.body.append(Object.assign(document.createElement('script'), { src: 'data:text/javascript,' + SCRIPT }))
    await allRefused
    return refusals.sort()
  })
  // The onerror handler gives the attribute entry, the link and the script with text give the two
  // inline ones, and the script with a source gives data. Sorting makes the order of events
  // irrelevant.
  expect(refused).toEqual([
    'script-src-attr inline',
    'script-src-elem data',
    'script-src-elem inline',
    'script-src-elem inline',
  ])
  await expect(page).not.toHaveTitle('Taken over')
})
