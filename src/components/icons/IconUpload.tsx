/*
 * Fills an upward arrow above a separate bar.
 */
import { createIcon } from './createIcon'

export const IconUpload = createIcon('IconUpload', '0 0 24 24', <path d="M9 16h6v-6h4l-7-7-7 7h4zm-4 2h14v2H5z" />)
