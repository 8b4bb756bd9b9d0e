/*
 * Checks serveSandbox by its effects on the process: the server variables it blanks, and the exit
 * with a printed sentence when the port or password is unusable. Stubs, spies and the module cache
 * are reset after each test, since both tests change shared state.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { startSandbox } from '../sandbox/server'
import { readBuildSettings } from './settings'

afterEach(() => {
  vi.unstubAllEnvs()
  vi.restoreAllMocks()
  vi.resetModules()
})

/** Afresh, since the sandbox reads its password once. */
const loadScript = () => import('./serve-sandbox')

test('what is built after the sandbox has started talks to it, whatever server the settings name', async () => {
  vi.stubEnv('VITE_API_BASE_URL', 'https://api.example.com')
  vi.stubEnv('VITE_CONTENT_BASE_URL', 'https://content.example.com/')
  const { serveSandbox } = await loadScript()
  const sandbox = await serveSandbox()
  await sandbox.close()
  // A blank variable counts as not given, so the key is missing rather than empty.
  expect(readBuildSettings('production')).not.toHaveProperty('VITE_API_BASE_URL')
  expect(readBuildSettings('production')).not.toHaveProperty('VITE_CONTENT_BASE_URL')
})

test('a port or password that cannot work ends the start with a sentence that names the variable', async () => {
  const other = await startSandbox()
  // The real exit would end the test run. Throwing also keeps giveUp from returning, so the start
  // stops there.
  const exit = vi.spyOn(process, 'exit').mockImplementation((code) => {
    throw new Error(`exit ${code}`)
  })
  const complain = vi.spyOn(console, 'error').mockImplementation(() => {})

  // The first port is held by the other sandbox, the second turns into NaN.
  for (const port of [new URL(other.url).port, 'http']) {
    await expect((await loadScript()).serveSandbox({ port })).rejects.toThrow('exit 1')
    expect(complain).toHaveBeenLastCalledWith(expect.stringContaining(`port ${port}. Name a free one in PORT`))
  }
  vi.stubEnv('SANDBOX_PASSWORD', 'p@ssword')
  vi.resetModules()
  await expect((await loadScript()).serveSandbox()).rejects.toThrow('exit 1')
  expect(complain).toHaveBeenLastCalledWith(expect.stringContaining('SANDBOX_PASSWORD may hold only'))
  expect(exit).toHaveBeenCalledTimes(3)
  await other.close()
})
