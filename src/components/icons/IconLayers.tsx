/*
 * Fills a hollow diamond and, below it, two V-shaped bands that read as the layers underneath.
 */
import { createIcon } from './createIcon'

export const IconLayers = createIcon(
  'IconLayers',
  '0 0 1024 1024',
  <path d="M512 64 960 320 512 576 64 320zM512 156 225 320 512 484 799 320zM64 512l80-46 368 210 368-210 80 46-448 256zM64 704l80-46 368 210 368-210 80 46-448 256z" />,
)
