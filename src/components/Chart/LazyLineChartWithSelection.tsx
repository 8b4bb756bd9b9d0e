import { lazy, Suspense } from 'react'
import type { LineChartWithSelectionProps } from './LineChartWithSelection'

const Loaded = lazy(async () => ({ default: (await import('./LineChartWithSelection')).LineChartWithSelection }))

export function LazyLineChartWithSelection(props: LineChartWithSelectionProps) {
  return (
    <Suspense fallback={null}>
      <Loaded {...props} />
    </Suspense>
  )
}

LazyLineChartWithSelection.displayName = 'LineChartWithSelection'
