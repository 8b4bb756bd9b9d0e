/*
 * Fills a ruler frame with five marks 3.2 units apart. The marks start at y 7.5, inside the
 * frame's top edge, so no gap shows between them.
 */
import { createIcon } from './createIcon'

export const IconRuler = createIcon(
  'IconRuler',
  '0 0 24 24',
  <path d="M3 6h18a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-18a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2zM2.8 8v8a0.2 0.2 0 0 0 0.2 0.2h18a0.2 0.2 0 0 0 0.2-0.2v-8a0.2 0.2 0 0 0-0.2-0.2h-18a0.2 0.2 0 0 0-0.2 0.2zM4.9 7.5h1.4v4.5h-1.4v-4.5zM8.1 7.5h1.4v4.5h-1.4v-4.5zM11.3 7.5h1.4v4.5h-1.4v-4.5zM14.5 7.5h1.4v4.5h-1.4v-4.5zM17.7 7.5h1.4v4.5h-1.4v-4.5z" />,
)
