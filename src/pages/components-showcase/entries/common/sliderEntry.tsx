/*
 * Presents the slider in the showcase through a props list and five demos. Demos that should move
 * wrap the slider in Stateful, which supplies the field to spread; those that should stand still
 * pass a literal value and noop.
 */
import { Slider } from '@/components/Slider/Slider'
import { Column, Captioned } from '../../demo/layout'
import { noop } from '../../demo/noop'
import { Stateful } from '../../demo/Stateful'
import type { ShowcaseEntry } from '../../types'

export const sliderEntry: ShowcaseEntry = {
  id: 'slider',
  name: 'Slider',
  category: 'common',
  description: 'Range slider input.',
  props: [
    { name: 'value', type: 'number', required: true, description: 'Where the thumb stands' },
    { name: 'onChange', type: '(value: number) => void', description: 'Reports every move' },
    { name: 'step', type: 'number', default: '1', description: 'The smallest move' },
  ],
  demos: [
    {
      title: 'Values',
      // With noop as the handler no move is stored, so each slider stays at its given value. These
      // have no visible label, hence the aria-label.
      render: () => (
        <Column width={300} gap={16}>
          {[0, 25, 50, 75, 100].map((value) => (
            <Slider key={value} value={value} onChange={noop} aria-label={`Fixed at ${value}`} />
          ))}
        </Column>
      ),
    },
    {
      title: 'Interactive',
      render: () => (
        <Column width={300} gap={16}>
          <Stateful initial={50}>{(field) => <Slider {...field} label="Volume" showValue />}</Stateful>
        </Column>
      ),
    },
    {
      title: 'Sizes',
      // Each slider has its own Stateful, so moving one leaves the other where it is.
      render: () => (
        <Column width={300} gap={16}>
          <Captioned caption="Size S">
            <Stateful initial={40}>{(field) => <Slider {...field} size="s" aria-label="Size S" />}</Stateful>
          </Captioned>
          <Captioned caption="Size M">
            <Stateful initial={60}>{(field) => <Slider {...field} size="m" aria-label="Size M" />}</Stateful>
          </Captioned>
        </Column>
      ),
    },
    {
      title: 'Custom Range & Step',
      // Steps of 10 from 0 to 200 give 21 positions; the initial 50 is one of them, five steps up.
      render: () => (
        <Column width={300} gap={16}>
          <Stateful initial={50}>
            {(field) => <Slider {...field} min={0} max={200} step={10} label="Brightness" showValue />}
          </Stateful>
        </Column>
      ),
    },
    {
      title: 'Disabled',
      render: () => (
        <Column width={300} gap={16}>
          <Slider value={30} onChange={noop} label="Disabled Slider" showValue disabled />
        </Column>
      ),
    },
  ],
}
