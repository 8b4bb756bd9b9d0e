/*
 * Describes the Progress component for the showcase with fixed values, so the bars do not advance
 * by themselves. A bar with a visible label uses the label prop, and one without gets an
 * aria-label, so that assistive technology has a name for it either way. The Column width of 300
 * gives the bars a common length to compare.
 */
import { Progress } from '@/components/Progress/Progress'
import { Column, Captioned } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const progressEntry: ShowcaseEntry = {
  id: 'progress',
  name: 'Progress',
  category: 'common',
  description: 'Progress bar indicator.',
  props: [
    { name: 'value', type: 'number', required: true, description: 'How far it is' },
    { name: 'max', type: 'number', default: '100', description: 'The value of a full bar' },
    { name: 'showValue', type: 'boolean', default: 'false', description: 'Shows the percentage' },
  ],
  demos: [
    {
      title: 'Values',
      // The values double as React keys, so a repeated number in the array would clash.
      render: () => (
        <Column width={300} gap={16}>
          {[25, 50, 75, 100].map((value) => (
            <Progress key={value} value={value} aria-label="Progress" />
          ))}
        </Column>
      ),
    },
    {
      title: 'Variants',
      // Holds the value at 60 in all three bars so that the variant is the one visual difference.
      render: () => (
        <Column width={300} gap={16}>
          <Captioned caption="Default">
            <Progress value={60} aria-label="Default" />
          </Captioned>
          <Captioned caption="Striped">
            <Progress value={60} variant="striped" aria-label="Striped" />
          </Captioned>
          <Captioned caption="Animated">
            <Progress value={60} variant="animated" aria-label="Animated" />
          </Captioned>
        </Column>
      ),
    },
    {
      title: 'With Label & Value',
      render: () => (
        <Column width={300} gap={16}>
          <Progress value={45} label="Upload Progress" showValue />
          <Progress value={80} label="Download Complete" showValue />
        </Column>
      ),
    },
    {
      title: 'Label Only',
      render: () => (
        <Column width={300} gap={16}>
          <Progress value={30} label="Loading resources..." />
          <Progress value={65} label="Processing data..." variant="animated" />
        </Column>
      ),
    },
    {
      title: 'Value Only',
      // The percentage is not a name for the bar, so the aria-label is still passed.
      render: () => (
        <Column width={300} gap={16}>
          {[25, 50, 75].map((value) => (
            <Progress key={value} value={value} showValue aria-label="Progress" />
          ))}
        </Column>
      ),
    },
    {
      title: 'Custom Max Value',
      // The percentage is measured against max: 750 of 1000 is 75%, and 3 of 5 is 60%. Without
      // max, 3 would be read against the default of 100.
      render: () => (
        <Column width={300} gap={16}>
          <Progress value={750} max={1000} label="XP Progress" showValue />
          <Progress value={3} max={5} label="Steps Completed" showValue />
        </Column>
      ),
    },
  ],
}
