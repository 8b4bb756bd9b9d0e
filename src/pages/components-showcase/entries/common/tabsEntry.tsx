/*
 * Presents the tabs in the showcase, covering the variants, counts, icons, disabled tabs and full
 * width. Each demo goes through TabsDemo, which owns the selected value and forwards all other
 * props to the tabs. Every demo therefore keeps its own selection, even where several share the
 * same items.
 */
import { useState, type ComponentProps } from 'react'
import { IconHome } from '@/components/icons/IconHome'
import { IconSettings } from '@/components/icons/IconSettings'
import { IconUser } from '@/components/icons/IconUser'
import { Tabs, type TabItem } from '@/components/Tabs/Tabs'
import { Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

/**
 * Derives each value from its position, so numbered('First', 'Second') yields tab1 and tab2. Every
 * call starts again at tab1.
 */
const numbered = (...labels: string[]): TabItem<string>[] =>
  labels.map((label, index) => ({ value: `tab${index + 1}`, label }))
const SECTIONS = numbered('Overview', 'Analytics', 'Settings')

/**
 * The omitted props are the two this component supplies itself, so a demo cannot pass them by
 * mistake.
 */
function TabsDemo(props: Omit<ComponentProps<typeof Tabs<string>>, 'value' | 'onChange'>) {
  // Selects the first item at mount, or an empty string when the list is empty. Later changes to
  // items do not reset it.
  const [value, setValue] = useState(props.items[0]?.value ?? '')
  return (
    <Column>
      <Tabs {...props} value={value} onChange={setValue} />
    </Column>
  )
}

export const tabsEntry: ShowcaseEntry = {
  id: 'tabs',
  name: 'Tabs',
  category: 'common',
  description: 'Tab navigation.',
  props: [
    { name: 'items', type: 'TabItem[]', required: true, description: 'The tabs' },
    { name: 'value', type: 'string', required: true, description: 'The selected one' },
    {
      name: 'variant',
      type: "'underline' | 'pill' | 'ghost' | 'segmented'",
      default: "'underline'",
      description: 'The look',
    },
  ],
  demos: [
    { title: 'Underline (Default)', fullWidth: true, render: () => <TabsDemo items={SECTIONS} /> },
    { title: 'Pill Variant', fullWidth: true, render: () => <TabsDemo items={SECTIONS} variant="pill" /> },
    {
      title: 'Segmented Variant with Counts (arrow keys, Home/End)',
      fullWidth: true,
      // These items are written out because they need counts, a disabled flag and meaningful
      // values; Open is selected first.
      render: () => (
        <TabsDemo
          variant="segmented"
          aria-label="Requests"
          items={[
            { value: 'open', label: 'Open', count: 12 },
            { value: 'closed', label: 'Closed', count: 3 },
            { value: 'archived', label: 'Archived', disabled: true },
          ]}
        />
      ),
    },
    { title: 'Ghost Variant', fullWidth: true, render: () => <TabsDemo items={SECTIONS} variant="ghost" /> },
    {
      title: 'With Icons',
      fullWidth: true,
      render: () => (
        <TabsDemo
          items={[
            { value: 'home', label: 'Home', icon: <IconHome /> },
            { value: 'settings', label: 'Settings', icon: <IconSettings /> },
            { value: 'users', label: 'Users', icon: <IconUser /> },
          ]}
        />
      ),
    },
    {
      title: 'With Disabled',
      fullWidth: true,
      // The helper makes only plain tabs, so the disabled one is appended by hand. Its value
      // continues the count after tab1 and tab2, since a repeated value would make two tabs
      // indistinguishable.
      render: () => (
        <TabsDemo items={[...numbered('Active', 'Normal'), { value: 'tab3', label: 'Disabled', disabled: true }]} />
      ),
    },
    {
      title: 'Full Width',
      fullWidth: true,
      render: () => <TabsDemo items={numbered('First', 'Second', 'Third')} fullWidth />,
    },
  ],
}
