/*
 * Draws the hours or the minutes of a time picker as a listbox worked by mouse, wheel and
 * keyboard. A choice is reported through `onPick`, while moving to the other column or leaving by
 * Tab is handed to the caller. The caller also owns `listRef`, through which the effects and the
 * focus moves reach the options. Focus is found by child position, so the list must hold the
 * options alone, in order.
 */
import { useEffect, type KeyboardEvent, type RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import type { FieldSize } from '@/components/Field/Field'
import { Typography } from '@/components/Typography/Typography'
import styles from './TimeField.module.css'

const TIME_WHEEL_LINE_HEIGHT = 32

interface TimeColumnProps {
  id: string
  name: 'hour' | 'minute'
  listRef: RefObject<HTMLDivElement | null>
  options: string[]
  chosen: string | undefined
  size: FieldSize
  /**
   * `byKeyboard` is true for Enter and the space bar, false for a click.
   */
  onPick: (option: string, byKeyboard: boolean) => void
  onSwitchColumn: () => void
  onTab: () => void
}

export function TimeColumn({
  id,
  name,
  listRef,
  options,
  chosen,
  size,
  onPick,
  onSwitchColumn,
  onTab,
}: TimeColumnProps) {
  const { t } = useTranslation()
  // Falls back to the first option when nothing listed is chosen, so that the column can still be
  // entered by keyboard.
  const tabStop = options.find((option) => option === chosen) ?? options[0]

  useEffect(() => {
    const list = listRef.current
    const option = list?.querySelector<HTMLElement>('[aria-selected="true"]')
    // Centres the choice: an option 32 px high at offset 320 in a list of 160 px gives 320 - (160
    // - 32) / 2 = 256.
    if (list && option) list.scrollTop = option.offsetTop - (list.clientHeight - option.offsetHeight) / 2
  }, [chosen, listRef])

  // React's wheel listeners are passive, and could not keep the dialog behind the panel from scrolling.
  useEffect(() => {
    const list = listRef.current
    if (!list) return
    const scroll = (event: WheelEvent) => {
      event.preventDefault()
      // `deltaMode` serves as the index: 0 means pixels, 1 lines and 2 pages. Three lines thus
      // scroll 3 * 32 = 96 px.
      const pixelsPerUnit = [1, TIME_WHEEL_LINE_HEIGHT, list.clientHeight][event.deltaMode] ?? 1
      list.scrollTop += (event.deltaY || event.deltaX) * pixelsPerUnit
    }
    list.addEventListener('wheel', scroll, { passive: false })
    return () => list.removeEventListener('wheel', scroll)
  }, [listRef])

  function focusOption(index: number) {
    // Wraps both ways: with 24 options, -1 becomes 23 and 24 becomes 0. An empty list gives NaN,
    // finds no child and ends at the check below.
    const option = listRef.current?.children[(index + options.length) % options.length]
    if (!(option instanceof HTMLElement)) return
    // The focus itself must not scroll, so that the next call alone does, and no further than
    // needed.
    option.focus({ preventScroll: true })
    option.scrollIntoView?.({ block: 'nearest' })
  }

  function handleKeyDown(event: KeyboardEvent, option: string, index: number) {
    const actions: Partial<Record<string, () => void>> = {
      ArrowDown: () => focusOption(index + 1),
      ArrowUp: () => focusOption(index - 1),
      Home: () => focusOption(0),
      End: () => focusOption(-1),
      ArrowLeft: onSwitchColumn,
      ArrowRight: onSwitchColumn,
      Enter: () => onPick(option, true),
      ' ': () => onPick(option, true),
      Tab: onTab,
    }
    // A key without an entry goes on to the browser and the dialog untouched.
    const action = actions[event.key]
    if (!action) return
    event.preventDefault()
    // The dialog around the field must not move the focus on as well.
    event.stopPropagation()
    action()
  }

  return (
    <div className={styles.column}>
      <Typography id={`${id}-header`} type="xs-strong" color="tertiary" uppercase className={styles.header}>
        {t(`common.time_field.${name}`)}
      </Typography>
      <div ref={listRef} id={id} role="listbox" aria-labelledby={`${id}-header`} className={styles.list}>
        {options.map((option, index) => (
          <div
            key={option}
            role="option"
            aria-selected={option === chosen}
            tabIndex={option === tabStop ? 0 : -1}
            className={styles.option}
            onClick={() => onPick(option, false)}
            onKeyDown={(event) => handleKeyDown(event, option, index)}
          >
            <Typography type={`${size}-body`} color="inherit">
              {option}
            </Typography>
          </div>
        ))}
      </div>
    </div>
  )
}
