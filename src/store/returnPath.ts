const RETURN_PATH_KEY = 'tarn.signInReturnPath'

/** Keeps only a route of our own pages: browsers read "//host" and "/\host" as another site, and skip tabs. */
export function sanitizeReturnPath(path: unknown): string | undefined {
  if (typeof path !== 'string' || !path.startsWith('/') || path.startsWith('//')) return undefined
  return [...path].some((character) => character < ' ' || character === '\x7f' || character === '\\') ? undefined : path
}

export function saveSignInReturnPath(path: string): void {
  try {
    sessionStorage.setItem(RETURN_PATH_KEY, path)
  } catch {
    // The user then lands on the start page.
  }
}

export function takeSignInReturnPath(): string | undefined {
  try {
    const path = sessionStorage.getItem(RETURN_PATH_KEY)
    sessionStorage.removeItem(RETURN_PATH_KEY)
    return sanitizeReturnPath(path)
  } catch {
    return undefined
  }
}
