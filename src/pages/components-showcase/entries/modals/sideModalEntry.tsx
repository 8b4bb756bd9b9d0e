/*
 * Describes the panel that slides in from the right, with a full example and a comparison of
 * sizes. As with the other dialogs, DialogDemo draws the button and passes the dialog props to its
 * child function, which spreads them into SideModal. Footer buttons call onClose from those same
 * props, and nothing is saved.
 */
import { Button } from '@/components/Button/Button'
import { IconUser } from '@/components/icons/IconUser'
import { SideModal } from '@/components/SideModal/SideModal'
import { Typography } from '@/components/Typography/Typography'
import { DialogDemo } from '../../demo/DialogDemo'
import { Row } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

/**
 * Size first, button text second. "as const" keeps the sizes as literals, which the size prop
 * needs; plain strings would not type-check.
 */
const SIZES = [
  ['s', 'Small'],
  ['m', 'Medium'],
  ['l', 'Large'],
] as const

export const sideModalEntry: ShowcaseEntry = {
  id: 'side-modal',
  name: 'SideModal',
  category: 'modals',
  description: 'Slide-in panel from the right side. Useful for forms, details panels, and secondary content.',
  props: [
    { name: 'open', type: 'boolean', required: true, description: 'Whether it is shown' },
    { name: 'onClose', type: '() => void', required: true, description: 'Called by every way of closing' },
    { name: 'size', type: "'s' | 'm' | 'l' | 'xl'", default: "'m'", description: 'The width' },
  ],
  demos: [
    {
      title: 'Default',
      fullWidth: true,
      // Close and Save both only close the panel. The footer brings its own Row to push the
      // buttons to the right end.
      render: () => (
        <DialogDemo button="Open Side Modal">
          {(dialog) => (
            <SideModal
              {...dialog}
              title="User Details"
              icon={<IconUser />}
              footer={
                <Row gap={8} justifyContent="flex-end">
                  <Button variant="secondary" onClick={dialog.onClose}>
                    Close
                  </Button>
                  <Button onClick={dialog.onClose}>Save</Button>
                </Row>
              }
            >
              <Typography type="m-body">Side modal content slides in from the right.</Typography>
            </SideModal>
          )}
        </DialogDemo>
      ),
    },
    {
      title: 'Sizes',
      fullWidth: true,
      // The size serves as key, prop and title: 'm' gives a button reading "Medium" and a panel
      // titled "M Side Modal". These panels pass no footer, so closing is left to the panel
      // itself.
      render: () => (
        <Row gap={8}>
          {SIZES.map(([size, button]) => (
            <DialogDemo key={size} button={button}>
              {(dialog) => (
                <SideModal {...dialog} size={size} title={`${size.toUpperCase()} Side Modal`}>
                  <Typography type="m-body">This is a {size} size side modal.</Typography>
                </SideModal>
              )}
            </DialogDemo>
          ))}
        </Row>
      ),
    },
  ],
}
