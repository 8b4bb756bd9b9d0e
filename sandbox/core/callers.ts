/**
 * Of pages that Electron loads from disk. No others need to be let in, and no web site can have this origin: a frame
 * that one sandboxes has "null".
 */
export const DESKTOP_ORIGIN = 'file://'

/** A web site can have its own name lead to this machine, and its pages would then count as the sandbox's. */
export const namesThisMachine = (host = '') => /^(127\.0\.0\.1|localhost|\[::1\])(:\d+)?$/i.test(host)
