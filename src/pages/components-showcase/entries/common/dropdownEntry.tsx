/*
 * Describes the Dropdown component for the showcase with one demo that puts a click-opened panel
 * beside a hover-opened one. The trigger is passed as the child and the panel as the content prop,
 * so either can be replaced without touching the other. Opening and closing are left to Dropdown;
 * no state is held here.
 */
import { Button } from '@/components/Button/Button'
import { Dropdown } from '@/components/Dropdown/Dropdown'
import { Typography } from '@/components/Typography/Typography'
import { Column, Row } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const dropdownEntry: ShowcaseEntry = {
  id: 'dropdown',
  name: 'Dropdown',
  category: 'common',
  description:
    'Free-form panel anchored to a trigger (useAnchoredOverlay): flips and stays on screen, closes on Escape and outside clicks, gives focus back to the trigger.',
  props: [
    { name: 'content', type: 'ReactNode', required: true, description: 'Fills the panel' },
    { name: 'trigger', type: "'click' | 'hover'", default: "'click'", description: 'What opens it' },
    { name: 'position', type: 'Placement', default: "'bottom-start'", description: 'Where it opens' },
  ],
  demos: [
    {
      title: 'Click and Hover',
      // The first dropdown names neither trigger nor position and so shows the listed defaults,
      // 'click' and 'bottom-start'. The second overrides both. The padding of 12 belongs to the
      // Column inside the content.
      render: () => (
        <Row>
          <Dropdown
            content={
              <Column padding={12}>
                <Typography type="s-body" color="secondary">
                  Any content: filters, a short form, help text
                </Typography>
              </Column>
            }
          >
            <Button>Open Dropdown</Button>
          </Dropdown>
          <Dropdown
            trigger="hover"
            position="bottom-end"
            content={
              <Column padding={12}>
                <Typography type="s-body" color="secondary">
                  Opens on hover
                </Typography>
              </Column>
            }
          >
            <Button variant="secondary">Hover Me</Button>
          </Dropdown>
        </Row>
      ),
    },
  ],
}
