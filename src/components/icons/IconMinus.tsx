/*
 * Fills one short horizontal bar with rounded ends.
 */
import { createIcon } from './createIcon'

export const IconMinus = createIcon('IconMinus', '0 0 20 20', <path d="M5 11a1 1 0 1 1 0-2h10a1 1 0 1 1 0 2H5Z" />)
