/*
 * Describes the star rating for the showcase as one plain object holding props for the listing and
 * demos whose render functions build JSX on demand. Three demos pass fixed values, while the last
 * hands its value to Stateful so that a click can change it.
 */
import { Rating } from '@/components/Rating/Rating'
import { Column } from '../../demo/layout'
import { Stateful } from '../../demo/Stateful'
import type { ShowcaseEntry } from '../../types'

export const ratingEntry: ShowcaseEntry = {
  id: 'rating',
  name: 'Rating',
  category: 'common',
  description: 'Star rating display/input.',
  props: [
    { name: 'value', type: 'number', required: true, description: 'The rating' },
    { name: 'max', type: 'number', default: '5', description: 'How many stars' },
    { name: 'interactive', type: 'boolean', default: 'false', description: 'Lets the user rate' },
  ],
  demos: [
    {
      title: 'Values',
      // The value doubles as the React key, so each number in the list must stay distinct; 2.5
      // covers a fractional rating.
      render: () => (
        <Column>
          {[1, 2.5, 4, 5].map((value) => (
            <Rating key={value} value={value} />
          ))}
        </Column>
      ),
    },
    {
      title: 'Sizes',
      render: () => (
        <Column>
          <Rating value={4} size="s" />
          <Rating value={4} size="m" />
          <Rating value={4} size="l" />
        </Column>
      ),
    },
    {
      title: 'With Value Display',
      render: () => (
        <Column>
          <Rating value={3.5} showValue />
          <Rating value={4.8} showValue />
        </Column>
      ),
    },
    {
      title: 'Interactive',
      // Stateful starts at 3 and passes a field object to the child function, which spreads it
      // onto Rating.
      render: () => <Stateful initial={3}>{(field) => <Rating {...field} interactive showValue />}</Stateful>,
    },
  ],
}
