/*
 * Describes the Label component for the showcase, with demos for its markers, helper text, icon
 * and sizes. The labels stand alone, with no form field attached, and are stacked in a Column so
 * that their differences line up. The required and optional props affect what the label says; no
 * validation is set up here.
 */
import { IconInfo } from '@/components/icons/IconInfo'
import { Label } from '@/components/Label/Label'
import { Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const labelEntry: ShowcaseEntry = {
  id: 'label',
  name: 'Label',
  category: 'common',
  description: 'Form field label with support for required/optional indicators and descriptions.',
  props: [
    { name: 'required', type: 'boolean', default: 'false', description: 'Adds an asterisk' },
    { name: 'optional', type: 'boolean', default: 'false', description: 'Says it may stay empty' },
    { name: 'description', type: 'string', description: 'A line below' },
  ],
  demos: [
    {
      title: 'Variants',
      render: () => (
        <Column>
          <Label>Default Label</Label>
          <Label required>Required Label</Label>
          <Label optional>Optional Label</Label>
          <Label disabled>Disabled Label</Label>
        </Column>
      ),
    },
    {
      title: 'With Description',
      // The second label combines a description with the required marker, showing that the two can
      // be used together.
      render: () => (
        <Column>
          <Label description="This is a helper description">Label with Description</Label>
          <Label required description="Required field with description">
            Required with Description
          </Label>
        </Column>
      ),
    },
    {
      title: 'With Icon',
      // The tooltip text is a separate prop from the icon, so the first label has an icon without
      // one.
      render: () => (
        <Column>
          <Label icon={<IconInfo />}>Label with Icon</Label>
          <Label icon={<IconInfo />} iconTooltip="More information">
            Label with Tooltip Icon
          </Label>
        </Column>
      ),
    },
    {
      title: 'Sizes',
      // Both labels carry a description so that the effect of size can be compared on the helper
      // line as well as on the main text.
      render: () => (
        <Column>
          <Label size="s" description="Small size description">
            Small Label
          </Label>
          <Label size="m" description="Medium size description">
            Medium Label
          </Label>
        </Column>
      ),
    },
  ],
}
