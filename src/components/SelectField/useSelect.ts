import { useCallback, useLayoutEffect, useMemo, useRef, useState, type KeyboardEvent } from 'react'
import { useLayerState } from '@/components/Layer/useLayerState'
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

  // The list and the trigger's content are memoised, so the handlers they get must not change with every render.
  const latest = useRef({ field: props, hide })
  useLayoutEffect(() => {
    latest.current = { field: props, hide }
  })

  const changeSearch = useCallback((text: string) => {
    setSearch(text)
    setHighlighted(NO_HIGHLIGHT)
  }, [])

  function open() {
    if (disabled || isOpen) return
    changeSearch('')
    show()
    triggerRef.current?.focus({ preventScroll: true })
  }

  const close = useCallback(() => {
    changeSearch('')
    latest.current.hide()
    triggerRef.current?.focus({ preventScroll: true })
  }, [changeSearch])

  const choose = useCallback(
    (option: SelectOption<Value>) => {
      const { field } = latest.current
      if (option.disabled || field.disabled) return
      if (field.multiple) return field.onChange?.(withChoice(field.value ?? [], option.value, field.allowDuplicates))
      field.onChange?.(option.value)
      close()
    },
    [close],
  )

  const remove = useCallback((removed: Value) => {
    const { field } = latest.current
    if (!field.multiple) return
    field.onChange?.(withoutChoice(field.value ?? [], removed, field.allowDuplicates))
    // The chip's button, which had the focus, goes away with it.
    triggerRef.current?.focus({ preventScroll: true })
  }, [])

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
