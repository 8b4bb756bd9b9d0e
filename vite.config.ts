import { fileURLToPath } from 'node:url'
import react from '@vitejs/plugin-react'
import { defineConfig } from 'vite'
import manifest from './package.json' with { type: 'json' }
import { contentSecurityPolicy } from './scripts/content-security-policy.ts'
import { LICENSES_FILE, notices } from './scripts/notices.ts'
import { readBuildSettings } from './scripts/settings.ts'

const folder = (name: string) => fileURLToPath(new URL(name, import.meta.url))

const SHARED_CODE = /[\\/](common[\\/]src|src[\\/](components|hooks|api|store|utils))[\\/]/
/** Kit parts that bring a large library along, which only the pages that use them should wait for. */
const HEAVY_PARTS = /[\\/](Chart|ColorPicker|RichTextEditor|SafeHtml|TwoFactor)[\\/]/

// Left alone, the bundler gives every icon and kit part that two pages share a file of its own: hundreds of requests.
const CHUNK_GROUPS = [
  { name: 'start', tags: ['$initial' as const], priority: 1 },
  { name: 'kit', test: (id: string) => SHARED_CODE.test(id) && !HEAVY_PARTS.test(id), minShareCount: 2 },
]

export default defineConfig(({ mode }) => {
  const { VITE_API_BASE_URL: serverOrigin } = readBuildSettings(mode)
  const isDesktop = mode === 'desktop'

  return {
    // The desktop host loads the pages from disk, where an absolute path would point at the drive's root.
    base: isDesktop ? './' : '/',
    plugins: [react(), contentSecurityPolicy({ isDesktop, serverOrigin }), notices()],
    resolve: { alias: { '@': folder('src'), '@host': folder('main-process') } },
    define: { __APP_VERSION__: JSON.stringify(manifest.version) },
    build: {
      outDir: isDesktop ? 'build/pages' : 'dist',
      assetsInlineLimit: 0,
      reportCompressedSize: false,
      license: { fileName: LICENSES_FILE },
      chunkSizeWarningLimit: 800,
      rolldownOptions: { output: { codeSplitting: { groups: CHUNK_GROUPS } } },
    },
  }
})
