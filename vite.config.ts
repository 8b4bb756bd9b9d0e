import { fileURLToPath } from 'node:url'
import react from '@vitejs/plugin-react'
import { defineConfig } from 'vite'
import manifest from './package.json' with { type: 'json' }
import { readBuildSettings } from './scripts/settings.ts'

const folder = (name: string) => fileURLToPath(new URL(name, import.meta.url))

export default defineConfig(({ mode }) => {
  readBuildSettings(mode)
  const isDesktop = mode === 'desktop'

  return {
    // The desktop host loads the pages from disk, where an absolute path would point at the drive's root.
    base: isDesktop ? './' : '/',
    plugins: [react()],
    resolve: { alias: { '@': folder('src'), '@host': folder('main-process') } },
    define: { __APP_VERSION__: JSON.stringify(manifest.version) },
    build: {
      outDir: isDesktop ? 'build/pages' : 'dist',
      assetsInlineLimit: 0,
      reportCompressedSize: false,
      chunkSizeWarningLimit: 700,
    },
  }
})
