/*
 * Describes the form dialog, with one demo that collects a name and an email. DialogDemo supplies
 * the props spread into FormModal, which holds the form around the two bound fields. Submitted
 * values are only shown in an alert, and nothing is stored.
 */
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormModal } from '@/components/form/FormModal'
import { IconUser } from '@/components/icons/IconUser'
import { DialogDemo } from '../../demo/DialogDemo'
import type { ShowcaseEntry } from '../../types'

export const formModalEntry: ShowcaseEntry = {
  id: 'form-modal',
  name: 'FormModal',
  category: 'modals',
  description: 'Modal with an integrated form, including validation and submit/cancel buttons.',
  props: [
    { name: 'open', type: 'boolean', required: true, description: 'Whether it is shown' },
    { name: 'initialValues', type: 'Values', required: true, description: 'What every opening starts with' },
    { name: 'validationSchema', type: 'FormSchema', description: 'Rules by field' },
    {
      name: 'onSubmit',
      type: '(values) => Promise',
      required: true,
      description: 'Gets valid values; its success closes the dialog',
    },
  ],
  demos: [
    {
      title: 'Default',
      fullWidth: true,
      // Field names must match the keys of initialValues, since that is how a field finds its
      // value. The handler is async because onSubmit has to return a promise; its success closes
      // the dialog, so there is no call to onClose here, unlike in the confirm demo.
      render: () => (
        <DialogDemo button="Open Form Modal">
          {(dialog) => (
            <FormModal
              {...dialog}
              title="Create User"
              icon={<IconUser />}
              initialValues={{ name: '', email: '' }}
              submitLabel="Create"
              onSubmit={async (values) => alert(`Submitted: ${JSON.stringify(values)}`)}
            >
              <BoundTextField name="name" label="Name" placeholder="Enter name" />
              <BoundTextField name="email" label="Email" placeholder="Enter email" />
            </FormModal>
          )}
        </DialogDemo>
      ),
    },
  ],
}
