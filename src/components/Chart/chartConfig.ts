/*
 * Holds the colours, fonts and option builders that give the charts a common look. The builders
 * return new objects on each call, so a caller can spread and override the result without touching
 * another chart's settings. `lineChartOptions` covers the chart as a whole, while
 * `lineDatasetStyle` derives the look of one series from a single colour.
 */
import type { ChartOptions } from 'chart.js'

export interface ChartPoint {
  label: string
  value: number
}

/** A canvas cannot read the style sheet's tokens, so charts keep a copy. */
export const CHART_PALETTE = {
  primary: '#00f0ff',
  success: '#00ff7b',
  warning: '#ffbf00',
  danger: '#ff1f33',
  info: '#3b82f6',
  purple: '#a855f7',
  bgDarkest: '#070a0d',
  bg900: '#0a0f14',
  bg800: '#0d1419',
  bg700: '#121a22',
  bg600: '#17212b',
  bg500: '#1a252f',
  bg400: '#1f2d3a',
  textPrimary: '#ffffff',
  textSecondary: '#a0aec0',
  textMuted: '#718096',
  textDisabled: '#4a5568',
} as const

/** @public The order in which to colour the series of a chart that has several. */
export const SERIES_COLORS = [
  CHART_PALETTE.primary,
  CHART_PALETTE.success,
  CHART_PALETTE.warning,
  CHART_PALETTE.danger,
  CHART_PALETTE.purple,
  CHART_PALETTE.info,
] as const

export const CHART_FONT = { family: 'Inter, sans-serif', size: { xs: 10, s: 11, m: 12, l: 13, xl: 14 } } as const

/** The fill under a line of a "#RRGGBB" colour. */
export function translucent(color: string): string {
  // The added digits are the alpha channel: hex 20 is 32 of 255, about 13% opaque, so "#00f0ff"
  // becomes "#00f0ff20". A short "#RGB" or a named colour would turn into an invalid string, so
  // series colours need six digits.
  return `${color}20`
}

/**
 * Turns a size name into a Chart.js font: `font('l', 600)` gives 13 pixels at weight 600.
 */
function font(size: keyof typeof CHART_FONT.size, weight = 400) {
  return { family: CHART_FONT.family, size: CHART_FONT.size[size], weight }
}

/** Every chart's tooltip starts from this look. */
export function tooltipStyle() {
  return {
    backgroundColor: CHART_PALETTE.bg400,
    titleColor: CHART_PALETTE.textPrimary,
    bodyColor: CHART_PALETTE.textPrimary,
    borderColor: CHART_PALETTE.textDisabled,
    borderWidth: 1,
    cornerRadius: 6,
    padding: { top: 8, bottom: 8, left: 12, right: 12 },
    titleFont: font('s'),
    bodyFont: font('l', 600),
    boxWidth: 8,
    boxHeight: 8,
    boxPadding: 4,
    usePointStyle: true,
  }
}

/**
 * Shared by both axes of a line chart. It leaves out `grid`, which each axis sets for itself.
 */
function axisStyle() {
  return { border: { display: false }, ticks: { color: CHART_PALETTE.textMuted, font: font('s'), padding: 8 } }
}

/**
 * The `= {}` lets it be called without an argument, which shows the grid and hides the legend and
 * the tooltip's colour marks.
 */
export function lineChartOptions({
  showGrid = true,
  showLegend = false,
  showTooltipColors = false,
} = {}): ChartOptions<'line'> {
  // With the aspect ratio released, the canvas takes the height of its container. Index mode
  // without `intersect` lets the pointer pick the points at the nearest label without touching a
  // dot.
  return {
    responsive: true,
    maintainAspectRatio: false,
    interaction: { mode: 'index', intersect: false },
    plugins: {
      legend: {
        display: showLegend,
        position: 'top',
        align: 'end',
        labels: {
          color: CHART_PALETTE.textSecondary,
          font: font('s'),
          boxWidth: 12,
          boxHeight: 12,
          padding: 16,
          usePointStyle: true,
          pointStyle: 'circle',
        },
      },
      tooltip: {
        ...tooltipStyle(),
        enabled: true,
        displayColors: showTooltipColors,
        yAlign: 'bottom',
        caretPadding: 12,
      },
    },
    scales: {
      x: { ...axisStyle(), grid: { display: false } },
      y: { ...axisStyle(), grid: { display: showGrid, color: CHART_PALETTE.bg400, lineWidth: 1 } },
    },
  }
}

/**
 * `LineChartWithSelection` spreads this result and replaces several point settings with arrays, so
 * renaming a key here means changing it there too.
 */
export function lineDatasetStyle(color: string, fill = true) {
  return {
    borderColor: color,
    borderWidth: 2,
    tension: 0.4,
    fill,
    backgroundColor: fill ? translucent(color) : 'transparent',
    pointRadius: 4,
    pointBackgroundColor: color,
    pointBorderColor: CHART_PALETTE.bg800,
    pointBorderWidth: 2,
    pointHoverRadius: 6,
    pointHoverBackgroundColor: CHART_PALETTE.textPrimary,
    pointHoverBorderColor: color,
    pointHoverBorderWidth: 2,
  }
}

/** The `scales.r` of a radar whose values are percentages. */
export function radarScale() {
  // `suggestedMax` is a soft limit: values that stay below 100 still get the full scale, while a
  // value of 120 stretches it. The tick labels are hidden, yet the step still places the rings at
  // 25, 50, 75 and 100.
  return {
    beginAtZero: true,
    suggestedMax: 100,
    ticks: { display: false, stepSize: 25 },
    grid: { color: CHART_PALETTE.bg400 },
    angleLines: { color: CHART_PALETTE.bg400 },
    pointLabels: { color: CHART_PALETTE.textSecondary, font: font('s') },
  }
}
