/** Fails to load without a request, so that whatever draws it falls back on its look for a missing picture. */
const MISSING = 'data:,'

/**
 * Where to load a picture or video from whose address somebody supplied. Pages loaded from disk take "//host/a.png" for
 * a file on another computer, and Windows would offer that computer the user's hashed password.
 */
export function pictureAddress(address: string, base = document.baseURI): string {
  if (!URL.canParse(address, base)) return address
  const { protocol, host } = new URL(address, base)
  return protocol === 'file:' && host ? MISSING : address
}
