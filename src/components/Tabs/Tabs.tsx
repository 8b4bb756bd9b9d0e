/*
 * Draws a bar of tabs whose choice belongs to the caller: `value` comes in, and `onChange` reports
 * a click or a key. One tab button at a time is in the Tab order; arrows, Home and End move among
 * the enabled ones, choosing and focusing in the same step. When the bar overflows, a change of
 * `value` scrolls the chosen tab towards the middle. Buttons are found through their
 * `data-tab-value` attribute, not through a ref for each.
 */
import { type KeyboardEvent, type ReactNode, useEffect, useId, useRef } from 'react'
import { IconInfo } from '@/components/icons/IconInfo'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Tabs.module.css'

export interface TabItem<Value extends string = string> {
  value: Value
  label?: ReactNode
  icon?: ReactNode
  /**
   * Compared with null and not by truthiness, so a count of 0 is still drawn.
   */
  count?: ReactNode
  hint?: ReactNode
  tooltip?: ReactNode
  disabled?: boolean
  className?: string
}

interface TabsProps<Value extends string> {
  items: readonly TabItem<Value>[]
  value: Value
  /**
   * `NoInfer` leaves it to `items` and `value` to settle the type, whatever the handler's
   * parameter says.
   */
  onChange: (value: NoInfer<Value>) => void
  variant?: 'underline' | 'pill' | 'ghost' | 'segmented'
  size?: 's' | 'm'
  fullWidth?: boolean
  /** The id of the caller's panel; each tab then has the id `<panelId>-tab-<value>`. */
  panelId?: string
  'aria-label'?: string
  className?: string
}

/**
 * Wraps at the end: with three tabs, index 2 leads to (2 + 1) % 3 = 0.
 */
const next = (index: number, count: number) => (index + 1) % count
/**
 * From the first tab this gives -1, which `Array.at` reads as the last entry, so it wraps without
 * a modulo.
 */
const previous = (index: number) => index - 1

/** Where a key leads, as an argument for `Array.at`. */
const KEY_MOVES: Record<string, (index: number, count: number) => number> = {
  ArrowRight: next,
  ArrowDown: next,
  ArrowLeft: previous,
  ArrowUp: previous,
  Home: () => 0,
  End: () => -1,
}

/**
 * Compares values instead of building a selector from `value`, so quotes and other special
 * characters need no escaping.
 */
function findTab(bar: HTMLElement | null, value: string) {
  const tabs = bar?.querySelectorAll<HTMLElement>('[data-tab-value]') ?? []
  return [...tabs].find((tab) => tab.dataset.tabValue === value)
}

export function Tabs<Value extends string>({
  items,
  value,
  onChange,
  variant = 'underline',
  size = 's',
  fullWidth = false,
  panelId,
  'aria-label': name,
  className,
}: TabsProps<Value>) {
  const barRef = useRef<HTMLDivElement>(null)
  const ownId = useId()
  const enabled = items.filter((item) => !item.disabled)
  // When the chosen value is disabled or not in the list, the first enabled tab takes its place;
  // otherwise the Tab key could not enter the bar.
  const focusTab = enabled.find((item) => item.value === value) ?? enabled[0]

  useEffect(() => {
    const bar = barRef.current
    const tab = findTab(bar, value)
    if (!bar || !tab || bar.scrollWidth <= bar.clientWidth) return
    // Centres the tab: one 100 px wide at offset 400 in a bar of 300 px gives 400 - (300 - 100) /
    // 2 = 300. The browser limits a result beyond either end.
    bar.scrollLeft = tab.offsetLeft - (bar.clientWidth - tab.offsetWidth) / 2
  }, [value])

  function moveFrom(item: TabItem<Value>, event: KeyboardEvent) {
    const move = KEY_MOVES[event.key]
    // Positions count enabled tabs only, which is how disabled ones are skipped. A key without a
    // move leaves `target` undefined and keeps its normal effect.
    const target = move && enabled.at(move(enabled.indexOf(item), enabled.length))
    if (!target) return
    event.preventDefault()
    onChange(target.value)
    // A `tabIndex` of -1 does not prevent focus from code, so this need not wait for the new
    // `value`.
    findTab(barRef.current, target.value)?.focus()
  }

  return (
    <div
      ref={barRef}
      role="tablist"
      aria-label={name}
      className={cx(styles.bar, styles[variant], styles[size], fullWidth && styles.fullWidth, className)}
    >
      {items.map((item) => (
        <button
          key={item.value}
          type="button"
          role="tab"
          id={`${panelId ?? ownId}-tab-${item.value}`}
          data-tab-value={item.value}
          aria-selected={item.value === value}
          aria-controls={panelId}
          tabIndex={item === focusTab ? 0 : -1}
          disabled={item.disabled}
          className={cx(styles.tab, item.className)}
          onClick={() => onChange(item.value)}
          onKeyDown={(event) => moveFrom(item, event)}
        >
          <TabContent item={item} size={size} />
        </button>
      ))}
    </div>
  )
}

/**
 * The info icon lies within the tab's button, so its click is stopped and does not choose the tab.
 */
function TabContent({ item: { icon, label, hint, count, tooltip }, size }: { item: TabItem; size: 's' | 'm' }) {
  return (
    <>
      <IconWrapper icon={icon} className={styles.icon} aria-hidden />
      <span className={styles.text}>
        <Typography type={`${size}-midi`} color="inherit">
          {label}
        </Typography>
        {hint != null && (
          <Typography type="xs-body" color="inherit" className={styles.hint}>
            {hint}
          </Typography>
        )}
      </span>
      {count != null && (
        <>
          {' '}
          <Typography type="xs-strong" color="inherit" className={styles.count}>
            {count}
          </Typography>
        </>
      )}
      {tooltip && (
        <Tooltip content={tooltip}>
          <span role="presentation" className={styles.info} onClick={(event) => event.stopPropagation()}>
            <IconInfo size={18} aria-hidden />
          </span>
        </Tooltip>
      )}
    </>
  )
}
