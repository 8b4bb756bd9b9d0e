/*
 * Fills a paper plane that points right.
 */
import { createIcon } from './createIcon'

export const IconSend = createIcon('IconSend', '0 0 24 24', <path d="M2.01 21L23 12 2.01 3 2 10l15 2-15 2z" />)
