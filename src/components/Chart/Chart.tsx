import type { ChartData, Chart as ChartInstance, ChartOptions } from 'chart.js'
import { useEffect, useRef } from 'react'
import { lazyUnit } from '@/hooks/lazyUnit'
import { cx } from '@/utils/cx'
import styles from './Chart.module.css'

type ChartKind = 'line' | 'radar' | 'doughnut'

interface ChartProps<Kind extends ChartKind> {
  type: Kind
  data: ChartData<Kind>
  options?: ChartOptions<Kind>
  /** What a screen reader says in place of the picture. */
  label?: string
  /** Without it the chart fills the height its container gives it. */
  height?: number
  className?: string
}

const useEngineUnit = lazyUnit(() => import('./chartEngine'))

/** The library animates a series only while its object stays the same, so new values go into the old objects. */
function updatedData<Kind extends ChartKind>(shown: ChartData<Kind>, next: ChartData<Kind>): ChartData<Kind> {
  const datasets = next.datasets.map((dataset, index) => {
    const old = shown.datasets[index]
    const hasSameFields = old && Object.keys(old).join() === Object.keys(dataset).join()
    return hasSameFields ? Object.assign(old, dataset) : { ...dataset }
  })
  return { ...next, datasets }
}

/** The canvas under every chart. It loads the chart library itself, so importing it costs a page next to nothing. */
export function Chart<Kind extends ChartKind>({ type, data, options, label, height, className }: ChartProps<Kind>) {
  const Engine = useEngineUnit()?.ChartEngine
  const canvasRef = useRef<HTMLCanvasElement>(null)
  const chartRef = useRef<ChartInstance<Kind>>(undefined)

  useEffect(
    () => () => {
      chartRef.current?.destroy()
      chartRef.current = undefined
    },
    [type],
  )

  useEffect(() => {
    if (!Engine || !canvasRef.current) return
    const chart = chartRef.current
    // Copies, because the library writes into what it is given.
    const ownOptions = { ...options } as ChartOptions<Kind>
    if (chart) {
      chart.data = updatedData(chart.data, data)
      chart.config.options = ownOptions
      chart.update()
    } else {
      chartRef.current = new Engine(canvasRef.current, {
        type,
        data: updatedData({ datasets: [] }, data),
        options: ownOptions,
      })
    }
  }, [Engine, type, data, options])

  return (
    <div className={cx(styles.box, height === undefined && styles.filling, className)} style={{ height }}>
      <div className={styles.stage}>
        <canvas ref={canvasRef} role="img" aria-label={label} aria-hidden={!label} />
      </div>
    </div>
  )
}
