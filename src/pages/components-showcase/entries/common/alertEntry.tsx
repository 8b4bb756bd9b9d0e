/*
 * Describes the Alert for the showcase, with a props table and demos running from plain colours to
 * a compact alert with actions. The demos are fixed drawings: no state is held, and their buttons
 * lead nowhere.
 */
import { Alert } from '@/components/Alert/Alert'
import { Button } from '@/components/Button/Button'
import { IconRobot } from '@/components/icons/IconRobot'
import { TextButton } from '@/components/TextButton/TextButton'
import { Column } from '../../demo/layout'
import { noop } from '../../demo/noop'
import type { ShowcaseEntry } from '../../types'

/**
 * The types and defaults in the table are plain text that the compiler does not compare with the
 * Alert, so edit them along with the component.
 */
export const alertEntry: ShowcaseEntry = {
  id: 'alert',
  name: 'Alert',
  category: 'common',
  description: 'Display important messages with different severity levels.',
  props: [
    {
      name: 'color',
      type: "'info' | 'success' | 'warning' | 'danger'",
      default: "'info'",
      description: 'The severity',
    },
    { name: 'variant', type: "'subtle' | 'solid'", default: "'subtle'", description: 'The fill' },
    { name: 'onClose', type: '() => void', description: 'Adds a close button' },
  ],
  demos: [
    {
      title: 'Colors (Subtle)',
      // Leaves the variant out, so these four show the default fill, which the table gives as
      // subtle.
      render: () => (
        <Column width={400}>
          <Alert color="info">Info: This is an informational message</Alert>
          <Alert color="success">Success: Operation completed successfully</Alert>
          <Alert color="warning">Warning: Please review before proceeding</Alert>
          <Alert color="danger">Danger: An error has occurred</Alert>
        </Column>
      ),
    },
    {
      title: 'Colors (Solid)',
      // Repeats the same four severities with the solid fill, in the same order and width, so the
      // two demos can be compared.
      render: () => (
        <Column width={400}>
          <Alert variant="solid" color="info">
            Info solid variant
          </Alert>
          <Alert variant="solid" color="success">
            Success solid variant
          </Alert>
          <Alert variant="solid" color="warning">
            Warning solid variant
          </Alert>
          <Alert variant="solid" color="danger">
            Danger solid variant
          </Alert>
        </Column>
      ),
    },
    {
      title: 'With Title',
      // The title is a prop, while the message is passed as children.
      render: () => (
        <Column width={400}>
          <Alert color="info" title="Information">
            This is a detailed message with a title header.
          </Alert>
        </Column>
      ),
    },
    {
      title: 'With Close Button',
      // The table says that onClose adds the close button, so a handler must be passed for it to
      // show. As noop does nothing, a click leaves the alert in place.
      render: () => (
        <Column width={400}>
          <Alert color="warning" onClose={noop}>
            This alert can be dismissed
          </Alert>
        </Column>
      ),
    },
    {
      title: 'With Actions',
      // Actions takes a single node, hence the fragment around the two buttons.
      render: () => (
        <Column width={400}>
          <Alert
            color="danger"
            title="Delete confirmation"
            actions={
              <>
                <Button size="s" variant="secondary">
                  Cancel
                </Button>
                <Button size="s" variant="danger">
                  Delete
                </Button>
              </>
            }
          >
            Are you sure you want to delete this item?
          </Alert>
        </Column>
      ),
    },
    {
      title: 'Custom Icon',
      // Any element can stand in for the icon that goes with the colour.
      render: () => (
        <Column width={400}>
          <Alert color="info" icon={<IconRobot />}>
            Custom icon alert message
          </Alert>
        </Column>
      ),
    },
    {
      title: 'No Icon',
      // Null is an explicit choice of no icon, unlike leaving the prop out as the colour demos do.
      render: () => (
        <Column width={400}>
          <Alert color="info" icon={null}>
            Alert without an icon
          </Alert>
        </Column>
      ),
    },
    {
      title: 'Compact',
      // Wider than the other demos, at 560 instead of 400, and with small text buttons as its
      // actions.
      render: () => (
        <Column width={560}>
          <Alert
            compact
            color="warning"
            title="Possible duplicate"
            actions={
              <>
                <TextButton size="s">Compare</TextButton>
                <TextButton size="s">Skip</TextButton>
              </>
            }
          >
            This screenshot looks like screenshot 2 of the same party
          </Alert>
        </Column>
      ),
    },
  ],
}
