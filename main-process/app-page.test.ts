import { expect, test } from 'vitest'
import { createIsAppPage } from './app-page'
import { DEV_SERVER_ORIGIN } from './identity'

test.each([
  [`${DEV_SERVER_ORIGIN}/#/parties`, true],
  [`${DEV_SERVER_ORIGIN}@evil.example`, false],
  [`${DEV_SERVER_ORIGIN}0/`, false],
  ['file:///app/pages/index.html', false],
  ['not an address', false],
])('in development %s', (address, accepted) => {
  expect(createIsAppPage(true, '/app/pages/index.html', 'linux')(address)).toBe(accepted)
})

test.each([
  ['file:///app/pages/index.html?x=1#/parties', true],
  ['file:///app/host/../pages/index.html', true],
  ['file:///app/pages/INDEX.html', false],
  ['file:///app/pages/index.html.evil', false],
  ['file://evil.example/app/pages/index.html', false],
  ['https://evil.example/app/pages/index.html', false],
  [DEV_SERVER_ORIGIN, false],
])('packaged %s', (address, accepted) => {
  expect(createIsAppPage(false, '/app/pages/index.html', 'linux')(address)).toBe(accepted)
})

test.each([
  [`file:///c:/USERS/${encodeURIComponent('Олена К')}/pages/Index.html#/events`, true],
  ['file:///D:/Users/Олена К/pages/index.html', false],
  ['file://evil.example/Users/Олена К/pages/index.html', false],
])('packaged on Windows %s', (address, accepted) => {
  expect(createIsAppPage(false, 'C:\\Users\\Олена К\\pages\\index.html', 'win32')(address)).toBe(accepted)
})
