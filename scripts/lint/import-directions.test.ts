/*
 * Feeds pairs of importer and source to findViolation, covering feature edges, room order, the
 * border with the desktop host and both path aliases, and expects a reason exactly where the
 * import is not allowed.
 */
import { expect, test } from 'vitest'
import { findViolation } from './import-directions'

test.each([
  ['src/pages/events/A.tsx', '@/pages/skills/B', true],
  ['src/pages/skills/A.tsx', '../events/B', false],
  ['src/hooks/useA.ts', '@/api/parties', true],
  ['src/hooks/useA.ts', '../components/Button/Button', false],
  ['src/store/a.ts', '@host/messages', true],
  ['src/store/a.ts', '@host/links', false],
  ['src/api/a.ts', '../../sandbox/server', false],
  ['main-process/a.ts', '@/utils/cx', false],
])('%s importing %s is allowed: %s', (importer, source, allowed) => {
  expect(findViolation(importer, source) === undefined).toBe(allowed)
})
