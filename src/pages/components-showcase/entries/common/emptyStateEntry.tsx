/*
 * Describes the EmptyState component for the showcase, from a bare title up to a title with an
 * action button. Each demo sits in a Panel, which stands in for the content area that would
 * otherwise be filled and gives the placeholder a known height.
 */
import type { ReactNode } from 'react'
import { Button } from '@/components/Button/Button'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconRobot } from '@/components/icons/IconRobot'
import type { ShowcaseEntry } from '../../types'
import styles from './cards.module.css'

/**
 * Height is a number that React writes as pixels in the inline style, 200 unless the caller says
 * otherwise; the rest of the look comes from the stylesheet class.
 */
function Panel({ height = 200, children }: { height?: number; children: ReactNode }) {
  return (
    <div className={styles.panel} style={{ height }}>
      {children}
    </div>
  )
}

export const emptyStateEntry: ShowcaseEntry = {
  id: 'empty-state',
  name: 'EmptyState',
  category: 'common',
  description: 'Placeholder for empty content areas.',
  props: [
    { name: 'title', type: 'string', description: 'What is missing' },
    { name: 'description', type: 'string', description: 'What to do about it' },
    { name: 'action', type: 'ReactNode', description: 'A way forward' },
  ],
  demos: [
    {
      title: 'Default',
      render: () => (
        <Panel>
          <EmptyState title="No data found" />
        </Panel>
      ),
    },
    {
      title: 'With Description',
      render: () => (
        <Panel>
          <EmptyState title="No items yet" description="Try adjusting your search or filters" />
        </Panel>
      ),
    },
    {
      title: 'Custom Icon',
      // The icon is passed as an element, replacing whatever EmptyState shows when none is given.
      render: () => (
        <Panel>
          <EmptyState icon={<IconRobot />} title="No bots configured" />
        </Panel>
      ),
    },
    {
      title: 'With Action',
      // Raises the panel from 200 to 240 to leave room for the button below the title.
      render: () => (
        <Panel height={240}>
          <EmptyState
            title="No events yet"
            action={
              <Button size="s" startIcon={<IconPlus />}>
                Create event
              </Button>
            }
          />
        </Panel>
      ),
    },
  ],
}
