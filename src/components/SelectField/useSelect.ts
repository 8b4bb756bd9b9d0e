import { useMemo, useRef, useState, type KeyboardEvent } from 'react'
import { useLayerState } from '@/components/Layer/useLayerState'
import { useStableHandlers } from '@/hooks/useStableHandlers'
import { optionsMatching, withChoice, withoutChoice } from './selection'
import type { SelectFieldProps, SelectOption } from './types'

const NO_HIGHLIGHT = -1

/** What a select does: opening, searching, the highlight, and reporting a choice. */
export function useSelect<Value extends string>(props: SelectFieldProps<Value>) {
  const { options, value, disabled } = props
  const triggerRef = useRef<HTMLDivElement>(null)
  const { isOpen, isShown, open: show, close: hide } = useLayerState()
  const [search, setSearch] = useState('')
  const [highlighted, setHighlighted] = useState(NO_HIGHLIGHT)

  const values = useMemo(() => (typeof value === 'string' ? [value].filter(isChoice) : (value ?? [])), [value])
  const shownOptions = useMemo(() => optionsMatching(options, search), [options, search])

  const focusTrigger = () => triggerRef.current?.focus({ preventScroll: true })

  function changeSearch(text: string) {
    setSearch(text)
    setHighlighted(NO_HIGHLIGHT)
  }

  function open() {
    if (disabled || isOpen) return
    changeSearch('')
    show()
    focusTrigger()
  }

  function close() {
    changeSearch('')
    hide()
    focusTrigger()
  }

  // The list and the trigger's content are memoised, so the handlers they get must not change with every render.
  const { choose, remove } = useStableHandlers({
    choose(option: SelectOption<Value>) {
      if (option.disabled || disabled) return
      if (props.multiple) return props.onChange?.(withChoice(values, option.value, props.allowDuplicates))
      props.onChange?.(option.value)
      close()
    },
    remove(removed: Value) {
      if (!props.multiple) return
      props.onChange?.(withoutChoice(values, removed, props.allowDuplicates))
      // The chip's button, which had the focus, goes away with it.
      focusTrigger()
    },
  })

  function clear() {
    if (props.multiple) props.onChange?.([])
    else props.onChange?.(undefined)
  }

  function handleKeyDown(event: KeyboardEvent) {
    // Keys on a chip's button are the button's, and keys during composition the input method's.
    if (disabled || event.target !== event.currentTarget || event.nativeEvent.isComposing) return
    const count = shownOptions.length
    const option = shownOptions[highlighted]

    if (!isOpen) {
      if (!['Enter', ' ', 'ArrowDown'].includes(event.key)) return
      open()
    } else if (event.key === 'ArrowDown') setHighlighted(highlighted < count - 1 ? highlighted + 1 : 0)
    else if (event.key === 'ArrowUp') setHighlighted(highlighted > 0 ? highlighted - 1 : count - 1)
    else if (event.key === 'Enter') {
      if (option) choose(option)
    } else {
      // Closing puts the focus on the trigger, so Tab goes on from there and not from the end of the document.
      if (event.key === 'Tab') close()
      return
    }
    event.preventDefault()
  }

  return {
    triggerRef,
    isOpen,
    isShown,
    search,
    highlighted,
    values,
    shownOptions,
    changeSearch,
    open,
    close,
    choose,
    remove,
    clear,
    handleKeyDown,
  }
}

function isChoice<Value extends string>(value: Value | ''): value is Value {
  return value !== ''
}
