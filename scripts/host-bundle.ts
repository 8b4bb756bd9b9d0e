/*
 * Bundles the host's main script and its bridge in memory, then writes them with the licences and
 * the icon into a freshly emptied folder. `bundle` does the work for both `buildHost` and
 * `bundleHostScript`, which returns the code alone and writes nothing.
 */
import { copyFile, mkdir, rm, writeFile } from 'node:fs/promises'
import path from 'node:path'
import { build } from 'vite'
import { LICENSES_FILE } from './notices'

const ROOT = path.join(import.meta.dirname, '..')
const HOST_DIR = path.join(ROOT, 'build', 'host')
export const HOST_ENTRY = path.join(HOST_DIR, 'index.cjs')

interface BundleOptions {
  hasUpdateFeed?: boolean
  /** Modules left to `require` besides Electron and Node's own. */
  external?: string[]
}

type HostScript = 'index' | 'bridge'

/** One self-contained CommonJS script: a sandboxed window can load no other kind, and a package needs no modules. */
async function bundle(entry: HostScript, options: BundleOptions = {}) {
  // `write: false` keeps the output in memory, and `noExternal` pulls the dependencies into the
  // script, apart from those listed as external.
  const result = await build({
    configFile: false,
    root: ROOT,
    logLevel: 'warn',
    define: { HAS_UPDATE_FEED: options.hasUpdateFeed ?? false },
    ssr: { noExternal: true },
    build: {
      ssr: `main-process/${entry}.ts`,
      write: false,
      target: 'node22',
      license: { fileName: LICENSES_FILE },
      rolldownOptions: {
        external: ['electron', ...(options.external ?? [])],
        output: { format: 'cjs', codeSplitting: false },
      },
    },
  })
  // Vite's `build` may also return a list or a watcher; this rules both out for the lines below.
  if (!('output' in result)) throw new Error(`Bundling main-process/${entry}.ts did not yield a single script.`)
  const licenses = result.output.find((file) => file.fileName === LICENSES_FILE)
  return { code: result.output[0].code, licenses: licenses?.type === 'asset' ? licenses.source : '' }
}

export const bundleHostScript = async (entry: HostScript, options?: BundleOptions) =>
  (await bundle(entry, options)).code

export async function buildHost(options: BundleOptions = {}) {
  // Both bundles must succeed before the old folder is removed, so a failed build leaves the
  // previous host in place.
  const [host, bridge] = await Promise.all([bundle('index', options), bundle('bridge')])
  await rm(HOST_DIR, { recursive: true, force: true })
  await mkdir(HOST_DIR, { recursive: true })
  await writeFile(HOST_ENTRY, host.code)
  await writeFile(path.join(HOST_DIR, 'bridge.cjs'), bridge.code)
  await writeFile(path.join(HOST_DIR, LICENSES_FILE), host.licenses)
  await copyFile(path.join(ROOT, 'resources', 'icon.ico'), path.join(HOST_DIR, 'icon.ico'))
}
