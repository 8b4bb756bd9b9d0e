/*
 * Turns metric definitions into translated tabs, while the caller keeps track of which one is
 * active. Icons stay out unless `withIcons` is set, even though each definition carries one.
 */
import { useTranslation } from 'react-i18next'
import { Tabs } from '@/components/Tabs/Tabs'
import type { MetricTab } from './metrics'

interface MetricTabsProps<Metric> {
  metrics: readonly MetricTab<Metric>[]
  value: Metric
  onChange: (metric: Metric) => void
  withIcons?: boolean
}

export function MetricTabs<Metric extends string>({ metrics, withIcons, ...props }: MetricTabsProps<Metric>) {
  const { t } = useTranslation()
  const items = metrics.map(({ value, labelKey, icon }) => ({
    value,
    label: t(labelKey),
    icon: withIcons ? icon : undefined,
  }))
  return <Tabs size="s" items={items} {...props} />
}
