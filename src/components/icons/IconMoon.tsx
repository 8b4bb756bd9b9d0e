/*
 * Fills a crescent enclosed by two arcs of different radius.
 */
import { createIcon } from './createIcon'

export const IconMoon = createIcon('IconMoon', '0 0 24 24', <path d="M11.5 3a7 7 0 0 0 9.5 9.5A9 9 0 1 1 11.5 3z" />)
