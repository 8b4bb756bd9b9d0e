/*
 * Describes the confirmation dialog, with one demo that asks before a pretended deletion.
 * DialogDemo draws the button and hands its child function the dialog props, which are spread into
 * the modal; the demo then uses onClose from the same object to close after confirming.
 */
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { DialogDemo } from '../../demo/DialogDemo'
import type { ShowcaseEntry } from '../../types'

export const confirmModalEntry: ShowcaseEntry = {
  id: 'confirm-modal',
  name: 'ConfirmModal',
  category: 'modals',
  description: 'Pre-built confirmation dialog for destructive or important actions.',
  props: [
    { name: 'open', type: 'boolean', required: true, description: 'Whether it is shown' },
    { name: 'onClose', type: '() => void', required: true, description: 'Called by every way of closing' },
    { name: 'onConfirm', type: '() => void', required: true, description: 'Called by the confirm button' },
  ],
  demos: [
    {
      title: 'Default',
      fullWidth: true,
      render: () => (
        <DialogDemo button="Delete Item">
          {(dialog) => (
            <ConfirmModal
              {...dialog}
              title="Delete Item"
              message="Are you sure you want to delete this item? This action cannot be undone."
              confirmLabel="Delete"
              variant="danger"
              onConfirm={() => {
                // alert blocks until it is dismissed, so the dialog closes only after the message
                // is gone.
                alert('Confirmed!')
                // Confirming closes through the same onClose that the modal received in the
                // spread.
                dialog.onClose()
              }}
            />
          )}
        </DialogDemo>
      ),
    },
  ],
}
