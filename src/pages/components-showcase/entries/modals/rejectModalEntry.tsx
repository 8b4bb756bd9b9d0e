/*
 * Describes the rejection dialog, with one demo that asks for a reason. DialogDemo draws a danger
 * button and passes the dialog props on to RejectModal; the typed reason comes back through
 * onConfirm, is shown in an alert, and the dialog is then closed.
 */
import { RejectModal } from '@/components/RejectModal/RejectModal'
import { DialogDemo } from '../../demo/DialogDemo'
import type { ShowcaseEntry } from '../../types'

export const rejectModalEntry: ShowcaseEntry = {
  id: 'reject-modal',
  name: 'RejectModal',
  category: 'modals',
  description: 'Modal for rejection actions that requires a reason input.',
  props: [
    { name: 'open', type: 'boolean', required: true, description: 'Whether it is shown' },
    { name: 'onClose', type: '() => void', required: true, description: 'Called by every way of closing' },
    { name: 'onConfirm', type: '(reason: string) => void', required: true, description: 'Gets the reason as typed' },
  ],
  demos: [
    {
      title: 'Default',
      fullWidth: true,
      render: () => (
        <DialogDemo button="Reject Application" variant="danger">
          {(dialog) => (
            <RejectModal
              {...dialog}
              title="Reject Application"
              message="Please provide a reason for rejecting this application."
              inputLabel="Rejection Reason"
              inputPlaceholder="Enter the reason for rejection..."
              onConfirm={(reason) => {
                // The reason arrives as typed, so a real caller that wants it trimmed has to do
                // that itself.
                alert(`Rejected with reason: ${reason}`)
                // Runs after the alert is dismissed, through the same onClose that was spread into
                // the modal.
                dialog.onClose()
              }}
            />
          )}
        </DialogDemo>
      ),
    },
  ],
}
