/*
 * Fills three people as hollow outlines. The heads are rings made by opposed contours; the middle
 * body is complete, while the side bodies are bands that break off beside it.
 */
import { createIcon } from './createIcon'

export const IconPeopleTeam = createIcon(
  'IconPeopleTeam',
  '0 0 48 48',
  <path d="M17 14a7 7 0 1 1 14 0a7 7 0 1 1-14 0zM20 14a4 4 0 1 0 8 0a4 4 0 1 0-8 0zM4 16a5 5 0 1 1 10 0a5 5 0 1 1-10 0zM6.6 16a2.4 2.4 0 1 0 4.8 0a2.4 2.4 0 1 0-4.8 0zM34 16a5 5 0 1 1 10 0a5 5 0 1 1-10 0zM36.6 16a2.4 2.4 0 1 0 4.8 0a2.4 2.4 0 1 0-4.8 0zM17 24h14a3 3 0 0 1 3 3v6a10 10 0 0 1-20 0v-6a3 3 0 0 1 3-3zm0 3v6a7 7 0 0 0 14 0v-6zM5 24h7l-1 3H5v4c0 3.5 3 5.5 6.5 4.8l1 2.9C7 40 2 36.5 2 31v-4a3 3 0 0 1 3-3zM43 24a3 3 0 0 1 3 3v4c0 5.5-5 9-10.5 7.7l1-2.9c3.5 0.7 6.5-1.3 6.5-4.8v-4h-6l-1-3z" />,
)
