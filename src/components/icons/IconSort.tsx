/*
 * Fills three left-aligned bars, 18, 12 and 6 units wide from the top.
 */
import { createIcon } from './createIcon'

export const IconSort = createIcon('IconSort', '0 0 24 24', <path d="M3 18h6v-2H3v2zM3 6v2h18V6H3zm0 7h12v-2H3v2z" />)
