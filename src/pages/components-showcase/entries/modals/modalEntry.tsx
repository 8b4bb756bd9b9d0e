/*
 * Describes the base modal and demonstrates its header, footer, sizes, ways of closing and
 * scrolling. Each demo follows one path: DialogDemo draws a button and calls its child function
 * with the dialog props, these are spread into Modal, and footer or body buttons call the same
 * onClose. Two small tables drive the demos that repeat a modal with one thing changed, and two
 * helpers build the footers and filler text that several demos or rows need.
 */
import { Button } from '@/components/Button/Button'
import { IconSettings } from '@/components/icons/IconSettings'
import { Modal } from '@/components/Modal/Modal'
import { Typography } from '@/components/Typography/Typography'
import { DialogDemo } from '../../demo/DialogDemo'
import { Row, Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

/**
 * Pairs of size and button text. Without "as const" the size would widen to string and no longer
 * fit a prop that takes only certain literals.
 */
const SIZES = [
  ['s', 'Small (s)'],
  ['m', 'Medium (m)'],
  ['l', 'Large (l)'],
] as const
/**
 * Each row switches off one way of closing and leaves the others out, so the modal's defaults hold
 * for them. The button text doubles as the React key and must stay unique.
 */
const CLOSE_OPTIONS = [
  {
    button: 'No Close Button',
    title: 'No Close Button',
    showCloseButton: false,
    text: 'This modal has no X button. Use the footer button or press Escape.',
  },
  {
    button: 'No Overlay Close',
    title: 'Overlay Click Disabled',
    closeOnOverlay: false,
    text: 'Clicking the overlay will not close this modal.',
  },
  {
    button: 'No Escape Close',
    title: 'Escape Key Disabled',
    closeOnEscape: false,
    text: 'Pressing Escape will not close this modal.',
  },
]

/**
 * A plain function, not a component, so the key sits on the outermost element, where React looks
 * for it when the results stand in an array.
 */
const sampleParagraph = (number: number) => (
  <Typography key={number} type="m-body">
    Paragraph {number}: Lorem ipsum dolor sit amet, consectetur adipiscing elit. Sed do eiusmod tempor incididunt ut
    labore et dolore magna aliqua.
  </Typography>
)

/**
 * Both buttons run the same close; the label changes only the text of the second. A demo that has
 * to do something on confirming needs its own footer.
 */
const cancelAnd = (label: string, close: () => void) => (
  <>
    <Button variant="secondary" onClick={close}>
      Cancel
    </Button>
    <Button onClick={close}>{label}</Button>
  </>
)

/**
 * Every size gets its own DialogDemo, keyed by the size. The row ['s', 'Small (s)'] gives a button
 * reading "Small (s)" and a modal titled "S Modal".
 */
function ModalSizesDemo() {
  return (
    <Row gap={8}>
      {SIZES.map(([size, button]) => (
        <DialogDemo key={size} button={button}>
          {(dialog) => (
            <Modal
              {...dialog}
              size={size}
              title={`${size.toUpperCase()} Modal`}
              footer={<Button onClick={dialog.onClose}>Close</Button>}
            >
              <Typography type="m-body">This is a {size} size modal.</Typography>
            </Modal>
          )}
        </DialogDemo>
      ))}
    </Row>
  )
}

/**
 * The button and text are taken out of each row, and what remains goes to Modal as props. The last
 * row thus passes its title and closeOnEscape={false}. A new row may hold any further Modal prop
 * without a change here.
 */
function ModalCloseOptionsDemo() {
  return (
    <Row gap={8}>
      {CLOSE_OPTIONS.map(({ button, text, ...options }) => (
        <DialogDemo key={button} button={button}>
          {(dialog) => (
            <Modal {...dialog} {...options} footer={<Button onClick={dialog.onClose}>Close</Button>}>
              <Typography type="m-body">{text}</Typography>
            </Modal>
          )}
        </DialogDemo>
      ))}
    </Row>
  )
}

export const modalEntry: ShowcaseEntry = {
  id: 'modal',
  name: 'Modal',
  category: 'modals',
  description:
    'Base modal dialog with customizable header, body, and footer. Supports sizes, overlay click, and escape key handling.',
  props: [
    { name: 'open', type: 'boolean', required: true, description: 'Whether it is shown' },
    { name: 'onClose', type: '() => void', required: true, description: 'Called by every way of closing' },
    { name: 'footer', type: 'ReactNode', description: 'The buttons' },
    { name: 'closeOnOverlay', type: 'boolean', default: 'true', description: 'A click outside closes it' },
  ],
  demos: [
    {
      title: 'Default',
      fullWidth: true,
      // The footer is built inside the child function because it needs the onClose of this very
      // dialog.
      render: () => (
        <DialogDemo button="Open Modal">
          {(dialog) => (
            <Modal {...dialog} title="Modal Title" footer={cancelAnd('Confirm', dialog.onClose)}>
              <Typography type="m-body">This is the modal body content. You can put any content here.</Typography>
            </Modal>
          )}
        </DialogDemo>
      ),
    },
    {
      title: 'With Icon',
      fullWidth: true,
      render: () => (
        <DialogDemo button="Open Modal with Icon">
          {(dialog) => (
            <Modal {...dialog} title="Settings" icon={<IconSettings />} footer={cancelAnd('Save', dialog.onClose)}>
              <Typography type="m-body">Modal with an icon in the header.</Typography>
            </Modal>
          )}
        </DialogDemo>
      ),
    },
    { title: 'Sizes', fullWidth: true, render: () => <ModalSizesDemo /> },
    { title: 'Close Behavior Options', fullWidth: true, render: () => <ModalCloseOptionsDemo /> },
    {
      title: 'Body Only (No Header)',
      fullWidth: true,
      // With no title there is no visible heading to name the dialog, so aria-label does it. The X
      // button is off too, which leaves the Dismiss button in the body as the visible way out.
      render: () => (
        <DialogDemo button="Open Body Only Modal">
          {(dialog) => (
            <Modal {...dialog} showCloseButton={false} aria-label="Custom Content">
              <Column align="center" gap={16} padding={24}>
                <Typography type="l-strong" color="primary">
                  Custom Content
                </Typography>
                <Typography type="m-body" color="secondary">
                  Modal without header - just body content.
                </Typography>
                <Button onClick={dialog.onClose}>Dismiss</Button>
              </Column>
            </Modal>
          )}
        </DialogDemo>
      ),
    },
    {
      title: 'Scrollable Content (Sticky Footer)',
      fullWidth: true,
      // Indexes run from 0 to 19, so adding 1 numbers the paragraphs 1 to 20. They make the body
      // long enough to scroll while stickyFooter keeps the buttons in view.
      render: () => (
        <DialogDemo button="Open (scrollable)">
          {(dialog) => (
            <Modal {...dialog} title="Scrollable Content" stickyFooter footer={cancelAnd('Save', dialog.onClose)}>
              <Column gap={16}>{Array.from({ length: 20 }, (_, index) => sampleParagraph(index + 1))}</Column>
            </Modal>
          )}
        </DialogDemo>
      ),
    },
  ],
}
