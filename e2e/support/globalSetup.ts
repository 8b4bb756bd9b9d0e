import { existsSync, readFileSync } from 'node:fs'
import { LOCAL_SERVER_ORIGIN } from '@/utils/localServer'

/** Pages built for a real server would take every test there. Their content security policy names it. */
export default function refuseOtherServers() {
  for (const folder of [process.env.E2E_WEB_DIR ?? 'dist', process.env.E2E_DESKTOP_DIR ?? 'build/pages']) {
    const page = `${folder}/index.html`
    const server = existsSync(page) && /connect-src (http\S+)/.exec(readFileSync(page, 'utf8'))?.[1]
    if (server && server !== LOCAL_SERVER_ORIGIN) {
      throw new Error(
        `The browser tests need the sandbox, but the pages in ${folder} are built for ${server}. ` +
          'Build them again with VITE_API_BASE_URL set to nothing, which also overrules .env.',
      )
    }
  }
}
