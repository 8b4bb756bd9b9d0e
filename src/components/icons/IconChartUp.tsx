/*
 * Draws two axes and three hollow bars, 7, 5 and 10 units tall, placed 4 units apart.
 */
import { createIcon } from './createIcon'

/**
 * Inner and outer outlines of a bar run the same way, so without evenodd the bars would be solid.
 */
export const IconChartUp = createIcon(
  'IconChartUp',
  '0 0 16 16',
  <path
    fill="currentColor"
    fillRule="evenodd"
    clipRule="evenodd"
    d="M1 1h1v13h13v1H1zM3.6 6h2.4a0.4 0.4 0 0 1 0.4 0.4v6.2a0.4 0.4 0 0 1-0.4 0.4h-2.4a0.4 0.4 0 0 1-0.4-0.4v-6.2a0.4 0.4 0 0 1 0.4-0.4zM4.2 7h1.2v5h-1.2v-5zM7.6 8h2.4a0.4 0.4 0 0 1 0.4 0.4v4.2a0.4 0.4 0 0 1-0.4 0.4h-2.4a0.4 0.4 0 0 1-0.4-0.4v-4.2a0.4 0.4 0 0 1 0.4-0.4zM8.2 9h1.2v3h-1.2v-3zM11.6 3h2.4a0.4 0.4 0 0 1 0.4 0.4v9.2a0.4 0.4 0 0 1-0.4 0.4h-2.4a0.4 0.4 0 0 1-0.4-0.4v-9.2a0.4 0.4 0 0 1 0.4-0.4zM12.2 4h1.2v8h-1.2v-8z"
  />,
)
