/*
 * Supplies the showcase listing for the loading placeholder, with a single demo that combines its
 * three shapes.
 */
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Row, Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const skeletonEntry: ShowcaseEntry = {
  id: 'skeleton',
  name: 'Skeleton',
  category: 'common',
  description: 'Loading placeholder shapes.',
  props: [
    { name: 'variant', type: "'rectangle' | 'text' | 'circle'", default: "'rectangle'", description: 'The shape' },
    { name: 'width', type: 'number | string', description: 'A number is pixels' },
  ],
  demos: [
    {
      title: 'Variants',
      // The second text line is 50 narrower than the 300 column, so the pair resembles a
      // paragraph's short last line. The circle needs equal width and height.
      render: () => (
        <Column width={300}>
          <Skeleton variant="text" width={300} />
          <Skeleton variant="text" width={250} />
          <Row>
            <Skeleton variant="circle" width={48} height={48} />
            <Skeleton variant="rectangle" width={200} height={100} />
          </Row>
        </Column>
      ),
    },
  ],
}
