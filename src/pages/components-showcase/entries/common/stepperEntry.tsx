/*
 * Presents the step indicator in the showcase, in both orientations and sizes. Every demo passes a
 * fixed currentStep, so nothing advances on its own. Steps that need only a label come from a
 * small helper, and those with descriptions are written out in place.
 */
import { Stepper } from '@/components/Stepper/Stepper'
import { Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

/**
 * Turns each label into a step object and keeps the argument order, which is the order of the
 * steps: labelled('Account', 'Details') gives [{ label: 'Account' }, { label: 'Details' }].
 */
const labelled = (...labels: string[]) => labels.map((label) => ({ label }))
/**
 * Shared by the small and the completed demos, so changing its length also changes what their
 * currentStep values mean.
 */
const NUMBERED = labelled('Step 1', 'Step 2', 'Step 3')

export const stepperEntry: ShowcaseEntry = {
  id: 'stepper',
  name: 'Stepper',
  category: 'common',
  description: 'Step progress indicator.',
  props: [
    { name: 'steps', type: 'StepperStep[]', required: true, description: 'In order' },
    { name: 'currentStep', type: 'number', required: true, description: 'Counted from 0' },
    { name: 'size', type: "'s' | 'm'", default: "'m'", description: 'How large it is drawn' },
  ],
  demos: [
    {
      title: 'Horizontal',
      fullWidth: true,
      // Steps count from 0, so 1 makes Details the current step, with Account behind it.
      render: () => (
        <Column>
          <Stepper steps={labelled('Account', 'Details', 'Review', 'Complete')} currentStep={1} />
        </Column>
      ),
    },
    {
      title: 'With Descriptions',
      fullWidth: true,
      render: () => (
        <Column>
          <Stepper
            currentStep={1}
            steps={[
              { label: 'Account', description: 'Create your account' },
              { label: 'Profile', description: 'Setup your profile' },
              { label: 'Settings', description: 'Configure settings' },
            ]}
          />
        </Column>
      ),
    },
    {
      title: 'Vertical',
      fullWidth: true,
      // Index 2 is Shipped, leaving Delivered as the one step still ahead.
      render: () => (
        <Column>
          <Stepper
            orientation="vertical"
            currentStep={2}
            steps={[
              { label: 'Order Placed', description: 'Your order has been placed' },
              { label: 'Processing', description: 'We are processing your order' },
              { label: 'Shipped', description: 'Your order is on the way' },
              { label: 'Delivered', description: 'Order delivered' },
            ]}
          />
        </Column>
      ),
    },
    {
      title: 'Small Size',
      fullWidth: true,
      // Index 2 is the last of the three steps, so it is current and not yet passed.
      render: () => (
        <Column>
          <Stepper size="s" steps={NUMBERED} currentStep={2} />
        </Column>
      ),
    },
    {
      title: 'Vertical Small',
      fullWidth: true,
      render: () => (
        <Column>
          <Stepper
            orientation="vertical"
            size="s"
            currentStep={1}
            steps={[
              { label: 'Start', description: 'Begin the process' },
              { label: 'Middle', description: 'Processing' },
              { label: 'End', description: 'Complete' },
            ]}
          />
        </Column>
      ),
    },
    {
      title: 'All Completed',
      fullWidth: true,
      // The three steps have indexes 0 to 2, so 3 lies one past the end and every step counts as
      // completed.
      render: () => (
        <Column>
          <Stepper steps={NUMBERED} currentStep={3} />
        </Column>
      ),
    },
  ],
}
