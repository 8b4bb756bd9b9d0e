/*
 * Describes the LoadingState component for the showcase, with and without a title. Each demo wraps
 * it in a Column of fixed height with centred content, so the placeholder is seen in the middle of
 * an area and not tight against the top.
 */
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const loadingStateEntry: ShowcaseEntry = {
  id: 'loading-state',
  name: 'LoadingState',
  category: 'common',
  description: 'Loading placeholder with centered spinner in circular wrapper.',
  props: [
    { name: 'title', type: 'string', description: 'Stands below the ring' },
    { name: 'page', type: 'boolean', default: 'false', description: 'Fills a page' },
  ],
  demos: [
    {
      title: 'Default',
      render: () => (
        <Column width={300} height={150} justifyContent="center">
          <LoadingState />
        </Column>
      ),
    },
    {
      title: 'With Title',
      render: () => (
        <Column width={300} height={150} justifyContent="center">
          <LoadingState title="Loading data..." />
        </Column>
      ),
    },
    {
      title: 'Full Width',
      // Leaves out the width of 300 used by the other demos, so the Column is not held to that
      // size.
      render: () => (
        <Column height={200} justifyContent="center">
          <LoadingState title="Fetching results" />
        </Column>
      ),
    },
  ],
}
