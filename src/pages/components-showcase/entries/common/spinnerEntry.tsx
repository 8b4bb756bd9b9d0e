/*
 * Lists the loading spinner in the showcase, with one demo that sets its three sizes side by side.
 */
import { Spinner } from '@/components/Spinner/Spinner'
import { Row } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const spinnerEntry: ShowcaseEntry = {
  id: 'spinner',
  name: 'Spinner',
  category: 'common',
  description: 'Loading spinner animation.',
  props: [{ name: 'size', type: "'s' | 'm' | 'l'", default: "'m'", description: 'How large it is drawn' }],
  demos: [
    {
      title: 'Sizes',
      // The middle spinner names the size that is also the listed default.
      render: () => (
        <Row gap={16}>
          <Spinner size="s" />
          <Spinner size="m" />
          <Spinner size="l" />
        </Row>
      ),
    },
  ],
}
