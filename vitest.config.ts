/*
 * Splits the tests into a jsdom project for `src` and a second one for the remaining folders. Both
 * extend the root settings, so they share the build's aliases and the 30-second limit.
 */
import { defineConfig, mergeConfig } from 'vitest/config'
import viteConfig from './vite.config.ts'

export default defineConfig((env) =>
  mergeConfig(viteConfig(env), {
    test: {
      testTimeout: 30_000,
      projects: [
        {
          extends: true,
          test: {
            name: 'pages',
            include: ['src/**/*.test.{ts,tsx}'],
            environment: 'jsdom',
            setupFiles: ['src/testing/setup.ts'],
          },
        },
        {
          extends: true,
          test: { name: 'node', include: ['{common,main-process,sandbox,scripts,e2e}/**/*.test.ts'] },
        },
      ],
    },
  }),
)
