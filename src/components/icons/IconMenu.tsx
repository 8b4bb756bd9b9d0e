/*
 * Fills three equal full-width bars, 5 units apart.
 */
import { createIcon } from './createIcon'

export const IconMenu = createIcon('IconMenu', '0 0 24 24', <path d="M3 6H21V8H3V6M3 11H21V13H3V11M3 16H21V18H3V16Z" />)
