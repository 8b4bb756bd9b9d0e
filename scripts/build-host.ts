/*
 * Bundles the desktop host, fixing at build time whether an update feed is set.
 */
import { buildHost } from './host-bundle'
import { readBuildSettings } from './settings'

await buildHost({ hasUpdateFeed: Boolean(readBuildSettings('desktop').UPDATE_FEED_URL) })
console.log('Bundled the desktop host into build/host.')
