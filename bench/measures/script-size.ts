/*
 * Opens the sign-in page in a fresh context, notes the path of each request until the password
 * field appears, and adds up the gzipped sizes of the scripts among them.
 */
import { readFileSync } from 'node:fs'
import path from 'node:path'
import { gzipSync } from 'node:zlib'
import { ROUTES } from '@/utils/routes'
import { sumBy } from '../../sandbox/core/collections'
import type { Measure } from '../support/results'

const LIMIT_KB = 250

/** Counts what the browser really asks for, not what the bundler calls the entry. */
export const scriptSize: Measure = async (lab) => {
  const page = await (await lab.newContext()).newPage()
  const asked: string[] = []
  // Listening starts before the navigation, or the first scripts would be missed.
  page.on('request', (request) => asked.push(new URL(request.url()).pathname))
  await page.goto(lab.sandbox.url + ROUTES.SIGN_IN)
  await page.locator('input[type="password"]').waitFor()

  const scripts = asked.filter((file) => file.endsWith('.js') && !file.includes('/translation-'))
  // Each script is read from the build folder and compressed here, so the figure doesn't depend on
  // how the server sends it. A kB is 1000 bytes.
  const size = sumBy(scripts, (file) => gzipSync(readFileSync(path.join(lab.webDir, file))).length) / 1000
  return [
    {
      measure: 'gzipped script before sign-in shows, catalogue aside',
      target: `at most ${LIMIT_KB} kB`,
      result: `${size.toFixed(0)} kB`,
      met: size <= LIMIT_KB,
    },
  ]
}
