/*
 * Covers addresses that parse with another protocol as well as those that do not parse at all.
 */
import { expect, test } from 'vitest'
import { hasHttpProtocol } from './validators'

test.each([
  [' HTTPS://example.com ', true],
  ['http:example.com', true],
  ['example.com', false],
  ['javascript:alert(1)', false],
  ['http://exam ple.com', false],
  ['http://', false],
])('%j is a web address: %s', (text, isWebAddress) => expect(hasHttpProtocol(text)).toBe(isWebAddress))
