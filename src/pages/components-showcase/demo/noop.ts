/** The handler of a demo that stays as it is drawn. */
export function noop() {}
