import { isOverlayPath, type Route, ROUTES } from '@/utils/routes'

const LINK_EXCLUDED_ROUTES: ReadonlySet<Route> = new Set([ROUTES.SIGN_IN, ROUTES.HOME, ROUTES.COMPONENTS_SHOWCASE])

function linkPattern(route: Route): RegExp {
  const path = route.replace(/:\w+/g, String.raw`\d+`)
  const edit = route === ROUTES.GUIDE_DETAIL ? String.raw`(?:\?edit=1)?` : ''
  return new RegExp(String.raw`^${path}${edit}(?:\?tab=[\w-]+)?(?:#[\w-]+)?$`)
}

const ASSISTANT_LINK_PATTERNS = Object.values(ROUTES)
  .filter((route) => !LINK_EXCLUDED_ROUTES.has(route) && !isOverlayPath(route) && !route.startsWith('/admin'))
  .map(linkPattern)

/** An answer may only link to the clan's own pages: its text can be steered by whatever the model has read. */
export function isAssistantLink(target: string): boolean {
  return ASSISTANT_LINK_PATTERNS.some((pattern) => pattern.test(target))
}
