/*
 * Shows a copy of the error page inside a modal, built from a made-up message and stack. Nothing
 * is thrown or caught here: DialogDemo opens the modal, and the page's button closes it again.
 */
import { Button } from '@/components/Button/Button'
import { IconDanger } from '@/components/icons/IconDanger'
import { IconRefresh } from '@/components/icons/IconRefresh'
import { Modal } from '@/components/Modal/Modal'
import { Typography } from '@/components/Typography/Typography'
import { DialogDemo } from '../../demo/DialogDemo'
import { Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'
import styles from './shellCopies.module.css'

/**
 * Used twice, in the error block and in the first line of the stack, so that the two agree.
 */
const MESSAGE = "Cannot read properties of undefined (reading 'name')"
/**
 * The separator puts four spaces before each frame but none before the TypeError line, as in a
 * real stack trace. The pre element keeps these breaks and spaces.
 */
const STACK = [
  `TypeError: ${MESSAGE}`,
  'at UserList (UserList.tsx:42:18)',
  'at renderWithHooks (react-dom.js:5529:22)',
  'at updateFunctionComponent (react-dom.js:8897:19)',
  'at beginWork (react-dom.js:10522:18)',
].join('\n    ')

/**
 * The reload button is wired to the dialog's onClose, so it returns to the showcase without
 * reloading the page. With showCloseButton off, it is the one visible control in this markup that
 * closes the modal.
 */
function ErrorPageDemo() {
  return (
    <DialogDemo button="Show Error Page">
      {(dialog) => (
        <Modal {...dialog} size="l" showCloseButton={false} aria-label="Something went wrong">
          <Column align="center" gap={24}>
            <div className={styles.lead}>
              <span className={styles.badge}>
                <IconDanger />
              </span>
              <Column gap={4}>
                <Typography type="2xl-strong">Something went wrong</Typography>
                <Typography type="m-body" color="secondary">
                  An unexpected error occurred. The error has been reported automatically.
                </Typography>
              </Column>
            </div>
            <div className={styles.errorPanel}>
              <Typography type="xs-strong" color="danger" uppercase>
                Error
              </Typography>
              <pre className={styles.code}>{MESSAGE}</pre>
              <Typography type="xs-strong" color="danger" uppercase>
                Stack Trace
              </Typography>
              <pre className={styles.code}>{STACK}</pre>
            </div>
            <Button startIcon={<IconRefresh />} onClick={dialog.onClose}>
              Reload Page
            </Button>
          </Column>
        </Modal>
      )}
    </DialogDemo>
  )
}

/**
 * The name and description are about the boundary itself, while the demo draws just its fallback
 * page.
 */
export const errorBoundaryEntry: ShowcaseEntry = {
  id: 'error-boundary',
  name: 'ErrorBoundary',
  category: 'app',
  description: 'Catches JavaScript errors in child components and displays a fallback error page.',
  props: [],
  demos: [
    {
      title: 'Error Page',
      description: 'Shown when an error is caught (stack trace visible in development only)',
      render: () => <ErrorPageDemo />,
    },
  ],
}
