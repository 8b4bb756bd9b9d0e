/*
 * Assembles a select from a labelled field, a trigger box and a floating panel with an optional
 * search box and the options. The choice, filter text, highlight and open state come from the
 * useSelect hook, whose functions are handed on as event handlers; this component adds names, ids
 * and layout. The focus stays on the trigger or in the search box, while the highlighted option is
 * announced by its id. `isShown` keeps the panel rendered, and `isOpen` tells whether it is open
 * or on its way out.
 */
import { useEffect, useRef, type MouseEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { Field } from '@/components/Field/Field'
import fieldStyles from '@/components/Field/Field.module.css'
import { FieldBox } from '@/components/Field/FieldBox'
import { FieldButton } from '@/components/Field/FieldButton'
import { FieldPanel } from '@/components/Field/FieldPanel'
import { useFieldIds } from '@/components/Field/useFieldIds'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconClose } from '@/components/icons/IconClose'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { SearchField } from '@/components/SearchField/SearchField'
import { cx } from '@/utils/cx'
import styles from './SelectField.module.css'
import { optionId } from './selection'
import { SelectOptionsList } from './SelectOptionsList'
import { SelectTriggerContent } from './SelectTriggerContent'
import type { SelectFieldProps } from './types'
import { useSelect } from './useSelect'

export type { SelectFieldProps, SelectOption } from './types'

/**
 * Kept at module level so that it is the same function on every render; a new one each time could
 * be taken for a new ref and pull the focus back. preventScroll stops the page from jumping to the
 * panel.
 */
function focusOnMount(input: HTMLInputElement | null) {
  input?.focus({ preventScroll: true })
}

export function SelectField<Value extends string = string>(props: SelectFieldProps<Value>) {
  // The props object stays whole for useSelect: taken apart, `multiple`, `value` and `onChange`
  // would lose the tie that their union type gives them.
  const { label, error, helperText, size = 'm', disabled = false, className, searchable, multiple = false } = props
  const { showAvatar = true, avatarShape = 'circle', autoFocus = false } = props
  const { t } = useTranslation()
  const { ids, controlProps } = useFieldIds({ label, error, helperText })
  const fieldRef = useRef<HTMLDivElement>(null)
  // `values` is a list for a single choice too, so its length tells in both modes whether
  // something is chosen.
  const { triggerRef, isOpen, isShown, values, shownOptions, highlighted, ...select } = useSelect(props)

  useEffect(() => {
    if (autoFocus) triggerRef.current?.focus()
  }, [autoFocus, triggerRef])

  // Trigger, search box and list must share this id, as the ARIA attributes and the option ids are
  // built on it.
  const listId = `${ids.control}-list`
  // Undefined when the filter leaves nothing to highlight, so that no id of an absent element is
  // announced.
  const activeOptionId = shownOptions[highlighted] && optionId(listId, highlighted)
  const placeholder = props.placeholder ?? t('common.select_field.placeholder')
  // aria-labelledby outranks aria-label in browsers, so the field's own label steps back when the
  // caller gives an aria-label. With just the label "Castle", its id is used and aria-label stays
  // unset.
  const labelledBy = props['aria-labelledby'] ?? (label && !props['aria-label'] ? ids.label : undefined)
  // A filter without a label is known by its placeholder.
  const naming = {
    'aria-labelledby': labelledBy,
    'aria-label': props['aria-label'] ?? (labelledBy ? undefined : placeholder),
  }

  function handleClear(event: MouseEvent) {
    // The button sits inside the trigger, whose click handler would otherwise open or close the
    // list. A press from the keyboard has a detail of 0 and a first click 1, so both get through
    // the check below.
    event.stopPropagation()
    // A double click on a button that adds fields may have its second half here.
    if (event.detail < 2) select.clear()
  }

  // The trigger reports no blur while the panel is shown, because the focus may just be moving
  // into the search box. With `searchable` the active option is named on that box instead of the
  // trigger, since assistive technology reads it from the focused element. The panel is anchored
  // to the whole field and gets `closing` while it is shown but no longer open.
  return (
    <Field ref={fieldRef} {...{ ids, label, error, helperText, size, disabled, className }} onLabelClick={select.open}>
      <FieldBox
        {...controlProps}
        {...naming}
        ref={triggerRef}
        role="combobox"
        tabIndex={disabled ? -1 : 0}
        aria-haspopup="listbox"
        aria-expanded={isOpen}
        aria-controls={listId}
        aria-activedescendant={searchable ? undefined : activeOptionId}
        aria-disabled={disabled || undefined}
        className={cx(styles.trigger, disabled && styles.disabled)}
        startIcon={props.startIcon}
        filled={values.length > 0}
        active={isOpen}
        invalid={Boolean(error)}
        disabled={disabled}
        onClick={isOpen ? select.close : select.open}
        onKeyDown={select.handleKeyDown}
        onBlur={isShown ? undefined : () => props.onBlur?.()}
      >
        <SelectTriggerContent
          {...{ values, multiple, placeholder, disabled, showAvatar, avatarShape }}
          options={props.options}
          allowDuplicates={props.allowDuplicates}
          maxVisibleChips={props.maxVisibleChips}
          renderValue={props.renderValue}
          renderMultipleValue={props.renderMultipleValue}
          onRemove={select.remove}
        />
        {props.clearable && values.length > 0 && !disabled && (
          <FieldButton divided icon={<IconClose />} aria-label={t('common.select_field.clear')} onClick={handleClear} />
        )}
        <IconWrapper
          icon={<IconChevron direction="down" />}
          className={cx(fieldStyles.endIcon, styles.arrow, isOpen && styles.arrowUp)}
          aria-hidden
        />
      </FieldBox>
      {isShown && (
        <FieldPanel
          data-select-dropdown=""
          anchoring={{ anchorRef: fieldRef, matchAnchorWidth: true, onClose: select.close }}
          closing={!isOpen}
          className={cx(fieldStyles[size], styles.dropdown)}
        >
          {searchable && (
            <div className={styles.search}>
              <SearchField
                // Attached anew on every opening, also on one that interrupts the closing.
                ref={isOpen ? focusOnMount : undefined}
                size="s"
                role="combobox"
                aria-autocomplete="list"
                aria-expanded={isOpen}
                aria-controls={listId}
                aria-activedescendant={activeOptionId}
                placeholder={t('common.select_field.search_placeholder')}
                value={select.search}
                onChange={select.changeSearch}
                onKeyDown={select.handleKeyDown}
              />
            </div>
          )}
          <SelectOptionsList
            {...naming}
            {...{ values, multiple, highlighted, showAvatar, avatarShape }}
            id={listId}
            options={shownOptions}
            renderOption={props.renderOption}
            onChoose={select.choose}
          />
        </FieldPanel>
      )}
    </Field>
  )
}
