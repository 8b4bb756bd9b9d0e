/*
 * Two plain requests read the credits; `[^]*` also matches line breaks, so each name must stand
 * before its licence text.
 */
import { expect, test } from '../support/test'

test('the credits for the artwork, the font and the bundled packages come with the pages', async ({ request }) => {
  const textOf = async (path: string) => (await request.get(path)).text()
  expect(await textOf('/NOTICE.txt')).toMatch(/game-icons\.net[^]*SIL OPEN FONT LICENSE/)
  expect(await textOf('/licenses.txt')).toMatch(/react-dom[^]*Permission is hereby granted/)
})
