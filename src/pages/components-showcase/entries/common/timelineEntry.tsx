/*
 * Presents the vertical timeline in the showcase, with plain, coloured, icon and small versions.
 * Each demo passes a literal list of items inside a column of fixed width, and nothing here holds
 * state. Apart from the title, the demos vary which item fields they fill in.
 */
import { IconCheck } from '@/components/icons/IconCheck'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconEye } from '@/components/icons/IconEye'
import { IconPlus } from '@/components/icons/IconPlus'
import { Timeline } from '@/components/Timeline/Timeline'
import { Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const timelineEntry: ShowcaseEntry = {
  id: 'timeline',
  name: 'Timeline',
  category: 'common',
  description: 'Vertical event timeline.',
  props: [
    { name: 'items', type: 'TimelineItem[]', required: true, description: 'From top to bottom' },
    { name: 'size', type: "'s' | 'm'", default: "'m'", description: 'How large it is drawn' },
  ],
  demos: [
    {
      title: 'Default',
      // Items are listed in the order they should appear from top to bottom, so a new event has to
      // be inserted at its place in time.
      render: () => (
        <Column width={350}>
          <Timeline
            items={[
              { title: 'Event Created', timestamp: '10:30 AM', description: 'Event was created by admin' },
              { title: 'Members Joined', timestamp: '11:45 AM', description: '5 members joined the event' },
              { title: 'Event Started', timestamp: '2:00 PM', description: 'Event is now in progress' },
            ]}
          />
        </Column>
      ),
    },
    {
      title: 'With Colors',
      // The timestamp is display text and not a parsed date, which is why "Step 1" works here as
      // well as "10:30 AM" does above.
      render: () => (
        <Column width={350}>
          <Timeline
            items={[
              { title: 'Success', timestamp: 'Step 1', description: 'Completed successfully', color: 'success' },
              { title: 'Warning', timestamp: 'Step 2', description: 'Needs attention', color: 'warning' },
              { title: 'Error', timestamp: 'Step 3', description: 'Failed to complete', color: 'danger' },
              { title: 'Info', timestamp: 'Step 4', description: 'Information only', color: 'info' },
            ]}
          />
        </Column>
      ),
    },
    {
      title: 'With Icons',
      // Reviewed sets an icon but no color, so it shows the timeline's default colour between the
      // coloured items. The descriptions are left out.
      render: () => (
        <Column width={350}>
          <Timeline
            items={[
              { title: 'Created', timestamp: 'Jan 1', icon: <IconPlus />, color: 'success' },
              { title: 'Updated', timestamp: 'Jan 5', icon: <IconEdit />, color: 'info' },
              { title: 'Reviewed', timestamp: 'Jan 10', icon: <IconEye /> },
              { title: 'Completed', timestamp: 'Jan 15', icon: <IconCheck />, color: 'success' },
            ]}
          />
        </Column>
      ),
    },
    {
      title: 'Small Size',
      // These items have no timestamp, and the column is 300 wide where the other demos use 350.
      render: () => (
        <Column width={300}>
          <Timeline
            size="s"
            items={[
              { title: 'Step 1', description: 'First step' },
              { title: 'Step 2', description: 'Second step' },
              { title: 'Step 3', description: 'Third step' },
            ]}
          />
        </Column>
      ),
    },
  ],
}
