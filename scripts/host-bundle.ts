import { copyFile, mkdir, rm, writeFile } from 'node:fs/promises'
import path from 'node:path'
import { build } from 'vite'

const ROOT = path.join(import.meta.dirname, '..')
const HOST_DIR = path.join(ROOT, 'build', 'host')
export const HOST_ENTRY = path.join(HOST_DIR, 'index.cjs')

interface BundleOptions {
  hasUpdateFeed?: boolean
  /** Modules left to `require` besides Electron and Node's own. */
  external?: string[]
}

/** One self-contained CommonJS script: a sandboxed window can load no other kind, and a package needs no modules. */
export async function bundleHostScript(entry: 'index' | 'bridge', options: BundleOptions = {}): Promise<string> {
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
      rolldownOptions: {
        external: ['electron', ...(options.external ?? [])],
        output: { format: 'cjs', codeSplitting: false },
      },
    },
  })
  if (!('output' in result)) throw new Error(`Bundling main-process/${entry}.ts did not yield a single script.`)
  return result.output[0].code
}

export async function buildHost(options: BundleOptions = {}) {
  const [host, bridge] = await Promise.all([bundleHostScript('index', options), bundleHostScript('bridge')])
  await rm(HOST_DIR, { recursive: true, force: true })
  await mkdir(HOST_DIR, { recursive: true })
  await writeFile(HOST_ENTRY, host)
  await writeFile(path.join(HOST_DIR, 'bridge.cjs'), bridge)
  await copyFile(path.join(ROOT, 'resources', 'icon.ico'), path.join(HOST_DIR, 'icon.ico'))
}
