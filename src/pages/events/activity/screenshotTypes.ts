/** The file chooser's filter. */
export const SCREENSHOT_ACCEPT = 'image/png,image/jpeg,image/gif,image/webp'

/** Some clipboards call a JPEG "image/jpg". */
export const SCREENSHOT_MIME_TYPES = [...SCREENSHOT_ACCEPT.split(','), 'image/jpg']
