/** "#//host" and "#/\host" are no routes: as paths they would name another origin. */
const ROUTE_FRAGMENT = /^#\/(?![/\\])/

/** Lets a link copied from the desktop program, whose routes live in the fragment, work in the browser. */
export function rewriteHashRoute() {
  const { hash, origin } = window.location
  if (ROUTE_FRAGMENT.test(hash)) window.history.replaceState(null, '', origin + hash.slice(1))
}
