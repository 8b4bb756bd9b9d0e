/*
 * Lays out a list beside a detail pane, or one of the two at a time on a narrow screen. The owner
 * holds the selection and supplies the rows and the detail; a click or a key reports the chosen
 * key through `onSelect`. This component itself remembers only whether a row has been chosen,
 * which on a narrow screen brings the detail to the front until the user goes back. The list takes
 * a single Tab stop, and the arrow keys move within it.
 */
import { type KeyboardEvent, type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconArrow } from '@/components/icons/IconArrow'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { useDetailInFront } from '@/hooks/useDetailInFront'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { cx } from '@/utils/cx'
import { repeatRender } from '@/utils/repeatRender'
import styles from './Inbox.module.css'

interface InboxProps<Item, Key extends string | number> {
  items: readonly Item[]
  /**
   * Has to be unique among the items: it is the row's React key and is compared with `selectedKey`
   * by `===`.
   */
  itemKey: (item: Item) => Key
  selectedKey: Key | null | undefined
  onSelect: (key: Key) => void
  renderRow: (item: Item) => ReactNode
  detail: ReactNode
  /** The list's accessible name. */
  label: string
  empty: string
  isLoading: boolean
  header?: ReactNode
  footer?: ReactNode
  /** On a narrow screen, show the detail side even though no row has been chosen. */
  detailOpened?: boolean
  /** Takes `detailOpened` back. Left out while there is no list to go back to. */
  onBack?: () => void
}

/**
 * Keys that are not listed here give undefined, which `handleKeyDown` takes as not its concern.
 */
const ARROW_STEPS: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 }

/** A list beside the chosen item's detail; on a narrow screen, one of the two at a time. */
export function Inbox<Item, Key extends string | number>({
  items,
  itemKey,
  selectedKey,
  onSelect,
  renderRow,
  detail,
  label,
  empty,
  isLoading,
  header,
  footer,
  detailOpened = false,
  onBack,
}: InboxProps<Item, Key>) {
  const { t } = useTranslation()
  const isMobile = useIsMobileLayout()
  // Kept apart from `selectedKey`: an item that the owner has selected beforehand does not cover
  // the list on a narrow screen, only a choice made here or `detailOpened` does.
  const [wasChosen, setWasChosen] = useState(false)
  const isDetailInFront = isMobile && (wasChosen || detailOpened)
  useDetailInFront(isDetailInFront)
  // The item shown may not be among the rows, and the list still needs a Tab stop.
  const hasSelection = items.some((item) => itemKey(item) === selectedKey)

  function choose(item: Item) {
    onSelect(itemKey(item))
    setWasChosen(true)
  }

  function handleKeyDown(event: KeyboardEvent<HTMLElement>, index: number) {
    // Enter chooses the row itself, so its step is 0. That is why the checks below compare with
    // undefined and do not test for a falsy value.
    const step = event.key === 'Enter' ? 0 : ARROW_STEPS[event.key]
    // There is no wrapping round: ArrowUp on the first row looks up `items[-1]`, gets undefined
    // and leaves the event to the browser. The same goes for ArrowDown on the last row.
    const item = step === undefined ? undefined : items[index + step]
    if (step === undefined || item === undefined) return
    event.preventDefault()
    choose(item)
    // Relies on the rows being the direct children of the listbox, in the order of `items`. A
    // wrapper round each row or an extra child before them would send the focus to the wrong
    // element. A row with a `tabIndex` of -1 can still be focused this way.
    const row = event.currentTarget.parentElement?.children[index + step]
    if (row instanceof HTMLElement) row.focus()
  }

  function goBack() {
    // Clearing the choice is enough when a row was chosen. If `detailOpened` brought the detail
    // forward, the owner has to take it back in `onBack`, or the detail stays in front.
    setWasChosen(false)
    onBack?.()
  }

  return (
    <div className={cx(styles.inbox, isMobile && styles.mobile)}>
      <div className={cx(styles.side, isDetailInFront && styles.behind)}>
        {header && <div className={styles.header}>{header}</div>}
        {items.length > 0 ? (
          <div role="listbox" aria-label={label} className={styles.list}>
            {items.map((item, index) => {
              const isSelected = itemKey(item) === selectedKey
              return (
                <div
                  key={itemKey(item)}
                  role="option"
                  aria-selected={isSelected}
                  tabIndex={(hasSelection ? isSelected : index === 0) ? 0 : -1}
                  className={styles.row}
                  onClick={() => choose(item)}
                  onKeyDown={(event) => handleKeyDown(event, index)}
                >
                  {renderRow(item)}
                </div>
              )
            })}
          </div>
        ) : isLoading ? (
          <div aria-busy className={styles.loading}>
            {repeatRender(4, () => (
              <Skeleton height={56} />
            ))}
          </div>
        ) : (
          <Typography tag="p" type="s-body" color="tertiary" align="center" className={styles.empty}>
            {empty}
          </Typography>
        )}
        {footer && <div className={styles.footer}>{footer}</div>}
      </div>

      {(!isMobile || isDetailInFront) && (
        <div className={styles.detail}>
          {isMobile && (wasChosen || onBack) && (
            <TextButton className={styles.back} startIcon={<IconArrow direction="left" />} onClick={goBack}>
              {t('common.actions.back')}
            </TextButton>
          )}
          {detail}
        </div>
      )}
    </div>
  )
}
