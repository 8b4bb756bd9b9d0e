/*
 * Puts the selectable line chart behind a dynamic import, so its module loads apart from the code
 * that uses it.
 */
import { lazyUnit } from '@/hooks/lazyUnit'
import type { LineChartWithSelectionProps } from './LineChartWithSelection'

const useChartUnit = lazyUnit(() => import('./LineChartWithSelection'))

export function LazyLineChartWithSelection(props: LineChartWithSelectionProps) {
  const unit = useChartUnit()
  // Nothing is drawn until the unit is there.
  return unit && <unit.LineChartWithSelection {...props} />
}

LazyLineChartWithSelection.displayName = 'LineChartWithSelection'
