// The only module that imports the chart library's code. `Chart` fetches it when a chart is first drawn.
import {
  ArcElement,
  CategoryScale,
  Chart,
  DoughnutController,
  Filler,
  Legend,
  LinearScale,
  LineController,
  LineElement,
  PointElement,
  RadarController,
  RadialLinearScale,
  Tooltip,
} from 'chart.js'
import { CHART_FONT, CHART_PALETTE, tooltipStyle } from './chartConfig'

Chart.register(
  LineController,
  RadarController,
  DoughnutController,
  CategoryScale,
  LinearScale,
  RadialLinearScale,
  LineElement,
  PointElement,
  ArcElement,
  Filler,
  Legend,
  Tooltip,
)

// Under the app scale's CSS zoom the pointer arrives in screen pixels, while the chart is laid out in its own.
Chart.register({
  id: 'appScale',
  beforeEvent(chart, args) {
    const { event, replay } = args
    const zoom = chart.canvas.currentCSSZoom || 1
    if (replay || zoom === 1 || event.x === null || event.y === null) return
    const point = { x: event.x / zoom, y: event.y / zoom }
    Object.assign(event, point)
    args.inChartArea = chart.isPointInArea(point)
  },
})

const { defaults } = Chart
defaults.maintainAspectRatio = false
defaults.color = CHART_PALETTE.textMuted
defaults.borderColor = CHART_PALETTE.bg400
defaults.font.family = CHART_FONT.family
defaults.font.size = CHART_FONT.size.s
defaults.set('plugins.legend', { display: false })
defaults.set('plugins.tooltip', tooltipStyle())
defaults.set('animation', { duration: matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : 400 })

export { Chart as ChartEngine }
