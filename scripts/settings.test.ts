/*
 * Checks what checkBuildSettings refuses and lets through, on plain objects instead of the real
 * environment. The malformed rows cover an extra trailing slash, a missing scheme, a missing
 * trailing slash, a scheme other than http(s) and plain http for the update feed.
 */
import { expect, test } from 'vitest'
import { checkBuildSettings } from './settings'

test.each([
  ['VITE_API_BASE_URL', 'https://api.example.com/'],
  ['VITE_API_BASE_URL', 'api.example.com'],
  ['VITE_CONTENT_BASE_URL', 'https://content.example.com'],
  ['VITE_VANDREL_INSTALLER_URL', 'file:///setup.exe'],
  ['UPDATE_FEED_URL', 'http://updates.example.com/'],
])('a malformed %s (%s) fails with its name', (name, value) => {
  expect(() => checkBuildSettings({ [name]: value })).toThrow(name)
})

test('every setting is optional, except the server address of a desktop package', () => {
  const server = { VITE_API_BASE_URL: 'https://api.example.com' }
  expect(checkBuildSettings({})).toEqual({})
  expect(() => checkBuildSettings({}, { packaging: true })).toThrow('VITE_API_BASE_URL')
  expect(checkBuildSettings(server, { packaging: true })).toEqual(server)
})
