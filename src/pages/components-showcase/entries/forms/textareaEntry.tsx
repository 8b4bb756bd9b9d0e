/*
 * Describes Textarea for the showcase: sizes, messages, disabled states and resize modes. The
 * enabled samples pass no value and hold no state here, while the disabled ones show a fixed text
 * with a handler that does nothing.
 */
import { Textarea } from '@/components/Textarea/Textarea'
import { Column } from '../../demo/layout'
import { noop } from '../../demo/noop'
import type { ShowcaseEntry } from '../../types'

/**
 * Types and defaults in the props table are strings meant for reading. The number default is
 * written '3', and the string default keeps its inner quotes as "'vertical'".
 */
export const textareaEntry: ShowcaseEntry = {
  id: 'textarea',
  name: 'Textarea',
  category: 'forms',
  description: 'Multi-line text input.',
  props: [
    { name: 'rows', type: 'number', default: '3', description: 'The height in lines' },
    {
      name: 'resize',
      type: "'none' | 'vertical' | 'both'",
      default: "'vertical'",
      description: 'How it can be dragged',
    },
    { name: 'label', type: 'string | LabelConfig', description: 'Names the field' },
    { name: 'error', type: 'string', description: 'Shown in place of the helper text' },
  ],
  demos: [
    {
      title: 'Size M (Default)',
      render: () => (
        <Column>
          <Textarea label="Description" placeholder="Enter description..." size="m" />
        </Column>
      ),
    },
    {
      title: 'Size S',
      render: () => (
        <Column>
          <Textarea label="Description" placeholder="Enter description..." size="s" />
        </Column>
      ),
    },
    {
      title: 'With Helper Text',
      // The limit is mentioned in the helper text only; no maximum length is passed, so longer
      // text is not stopped by this demo.
      render: () => (
        <Column>
          <Textarea label="Bio" placeholder="Tell us about yourself..." helperText="Maximum 500 characters" />
        </Column>
      ),
    },
    {
      title: 'With Error',
      // The error is constant and stays when text is entered.
      render: () => (
        <Column>
          <Textarea label="Description" placeholder="Enter description..." error="This field is required" />
        </Column>
      ),
    },
    {
      title: 'Disabled',
      render: () => (
        <Column>
          <Textarea label="Description" value="This textarea is disabled" disabled onChange={noop} />
        </Column>
      ),
    },
    {
      title: 'Disabled with Error',
      // Combines both props on one field, so a change to the styling of either state can be
      // checked against the other here.
      render: () => (
        <Column>
          <Textarea
            label="Description"
            value="Disabled with validation error"
            disabled
            error="Field has an error"
            onChange={noop}
          />
        </Column>
      ),
    },
    {
      title: 'Resize None',
      // Resize has to be given here, because leaving it out means the default 'vertical', which
      // still allows dragging the height.
      render: () => (
        <Column>
          <Textarea label="Fixed Size" placeholder="Cannot be resized" resize="none" />
        </Column>
      ),
    },
    {
      title: 'Resize Both',
      // Unlike the default, 'both' lets the width be dragged as well.
      render: () => (
        <Column>
          <Textarea label="Flexible Size" placeholder="Resize in any direction" resize="both" />
        </Column>
      ),
    },
  ],
}
