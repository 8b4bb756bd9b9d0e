/*
 * Fills a pair of quotation marks with slanted tails.
 */
import { createIcon } from './createIcon'

export const IconQuote = createIcon('IconQuote', '0 0 24 24', <path d="M6 17h3l2-4V7H5v6h3zm8 0h3l2-4V7h-6v6h3z" />)
