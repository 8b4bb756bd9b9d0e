/*
 * Draws a ring with two bars and two arcs around it, symmetric about the centre (12, 12).
 */
import { createIcon } from './createIcon'

/**
 * The ring's inner circle runs against the outer one, which keeps it hollow; every stroke is 1.8
 * thick, as in 4 - 2.2.
 */
export const IconAbr = createIcon(
  'IconAbr',
  '0 0 24 24',
  <>
    <path
      fill="currentColor"
      d="M8 12a4 4 0 1 1 8 0a4 4 0 1 1-8 0zM9.8 12a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0-4.4 0zM8 12L8 6A0.9 0.9 0 0 1 9.8 6L9.8 12A0.9 0.9 0 0 1 8 12zM16 12L16 18A0.9 0.9 0 0 1 14.2 18L14.2 12A0.9 0.9 0 0 1 16 12z"
    />
    <path
      fill="currentColor"
      d="M12 2.1A9.9 9.9 0 0 1 21.3 15.39A0.9 0.9 0 0 1 19.61 14.77A8.1 8.1 0 0 0 12 3.9A0.9 0.9 0 0 1 12 2.1zM12 21.9A9.9 9.9 0 0 1 2.7 8.61A0.9 0.9 0 0 1 4.39 9.23A8.1 8.1 0 0 0 12 20.1A0.9 0.9 0 0 1 12 21.9z"
    />
  </>,
)
