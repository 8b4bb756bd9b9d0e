/*
 * Fills a house whose doorway is a notch in the bottom edge.
 */
import { createIcon } from './createIcon'

export const IconHome = createIcon('IconHome', '0 0 24 24', <path d="M10 20V14H14V20H19V12H22L12 3L2 12H5V20H10Z" />)
