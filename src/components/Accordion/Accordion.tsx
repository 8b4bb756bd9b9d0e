/*
 * Renders collapsible sections whose open ids live either in local state or in the caller's
 * `expanded` prop. A header passes its section's id up to `toggle`, which works out the next list,
 * stores it when uncontrolled and reports it through both callbacks; the list then comes back down
 * as `isExpanded`. Arrow keys take another path and move focus between the standard headers, which
 * are looked up in the DOM.
 */
import { type KeyboardEvent, type ReactNode, useRef, useState } from 'react'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Accordion.module.css'

export interface AccordionHeaderState {
  isExpanded: boolean
  toggle: () => void
  contentId: string
}

export interface AccordionItem {
  /**
   * Must be unique on the whole page, not just in this list, because the DOM ids of header and
   * region are built from it.
   */
  id: string
  title?: ReactNode
  icon?: ReactNode
  content: ReactNode
  actions?: ReactNode
  disabled?: boolean
  /** Replaces the whole standard header. */
  header?: (state: AccordionHeaderState) => ReactNode
}

interface AccordionProps {
  items: readonly AccordionItem[]
  /**
   * Read on the first render only, and not cut to the limit until a section is opened.
   */
  defaultExpanded?: readonly string[]
  /**
   * When given, a toggle only reports, and nothing opens or closes until the caller passes a new
   * list.
   */
  expanded?: readonly string[]
  allowMultiple?: boolean
  /** Beyond this many, the sections opened longest ago close. */
  maxExpanded?: number
  variant?: 'default' | 'bordered' | 'separated'
  onChange?: (ids: string[]) => void
  /**
   * Tells of the toggled section only; one that closes because of the limit shows up in `onChange`
   * alone.
   */
  onExpandedChange?: (id: string, isExpanded: boolean) => void
  className?: string
}

const KEY_STEPS: Record<string, number> = { ArrowDown: 1, ArrowUp: -1 }

export function Accordion({
  items,
  defaultExpanded = [],
  expanded,
  allowMultiple = false,
  maxExpanded,
  variant = 'default',
  onChange,
  onExpandedChange,
  className,
}: AccordionProps) {
  const rootRef = useRef<HTMLDivElement>(null)
  const [ownIds, setOwnIds] = useState(defaultExpanded)
  const openIds = expanded ?? ownIds

  function toggle(id: string) {
    const opens = !openIds.includes(id)
    // A missing or zero `maxExpanded` means no limit, as `slice(-Infinity)` keeps the whole list.
    const limit = allowMultiple ? maxExpanded || Infinity : 1
    // New ids go to the end, so the slice drops the oldest: with `a` and `b` open and a limit of
    // 2, opening `c` leaves `b` and `c`.
    const ids = opens ? [...openIds, id].slice(-limit) : openIds.filter((other) => other !== id)
    if (!expanded) setOwnIds(ids)
    onChange?.(ids)
    onExpandedChange?.(id, opens)
  }

  function moveFocus(event: KeyboardEvent<HTMLElement>) {
    const step = KEY_STEPS[event.key]
    if (!step || !rootRef.current) return
    event.preventDefault()
    // The child-only selector keeps out the headers of an accordion nested in the content, and
    // `:enabled` makes the arrows skip disabled sections.
    const toggles = [
      ...rootRef.current.querySelectorAll<HTMLElement>(':scope > * > * > [data-accordion-toggle]:enabled'),
    ]
    // Past either end the index is -1 or the length, which gives `undefined`, so focus stays put
    // instead of wrapping.
    toggles[toggles.indexOf(event.currentTarget) + step]?.focus()
  }

  return (
    <div ref={rootRef} role="presentation" className={cx(styles.accordion, styles[variant], className)}>
      {items.map((item) => (
        <Section
          key={item.id}
          item={item}
          isExpanded={openIds.includes(item.id)}
          onToggle={toggle}
          onKeyDown={moveFocus}
        />
      ))}
    </div>
  )
}

interface SectionProps {
  item: AccordionItem
  isExpanded: boolean
  onToggle: (id: string) => void
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => void
}

function Section({ item, isExpanded, onToggle, onKeyDown }: SectionProps) {
  const { id, title, icon, content, actions, disabled, header } = item
  // Names the region under either kind of header, since a custom one is wrapped in an element with
  // this id.
  const headerId = `accordion-header-${id}`
  const contentId = `accordion-content-${id}`
  // The check matters for custom headers, which receive this function without a `disabled`
  // attribute to stop the click.
  const toggle = () => {
    if (!disabled) onToggle(id)
  }

  return (
    <div className={cx(styles.section, isExpanded && styles.expanded, disabled && styles.disabled)}>
      {header ? (
        <div id={headerId}>{header({ isExpanded, toggle, contentId })}</div>
      ) : (
        <div className={styles.header}>
          <button
            type="button"
            id={headerId}
            data-accordion-toggle
            aria-expanded={isExpanded}
            aria-controls={contentId}
            disabled={disabled}
            className={styles.toggle}
            onClick={toggle}
            onKeyDown={onKeyDown}
          >
            <IconWrapper icon={icon} className={styles.icon} aria-hidden />
            <Typography type="s-midi" color="inherit" className={styles.title}>
              {title}
            </Typography>
          </button>
          {actions && <div className={styles.actions}>{actions}</div>}
          <button
            type="button"
            tabIndex={-1}
            aria-hidden
            disabled={disabled}
            className={styles.chevron}
            onClick={toggle}
          >
            <IconChevron cssTransform size={14} />
          </button>
        </div>
      )}
      <div id={contentId} role="region" aria-labelledby={headerId} inert={!isExpanded} className={styles.region}>
        <div className={styles.clip}>
          <div className={styles.content}>{content}</div>
        </div>
      </div>
    </div>
  )
}
