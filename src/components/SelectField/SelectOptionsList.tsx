/*
 * Renders the options it receives as a listbox and keeps the highlighted one in view. Choice and
 * highlight come in as props, and a click goes out through onChoose, so the list has no state of
 * its own. Option ids are built from positions in the given array, which therefore has to be the
 * same filtered array that `highlighted` and the trigger refer to. memo() saves a render just as
 * long as the arrays and callbacks passed in keep their identity.
 */
import { memo, useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { cx } from '@/utils/cx'
import { singleClick } from '@/utils/singleClick'
import { OptionAvatar } from './OptionAvatar'
import styles from './SelectField.module.css'
import { optionId } from './selection'
import type { AvatarSettings, SelectBaseProps, SelectOption } from './types'

type Inherited = 'options' | 'renderOption' | 'aria-label' | 'aria-labelledby'

interface Props<Value extends string> extends AvatarSettings, Pick<SelectBaseProps<Value>, Inherited> {
  id: string
  values: readonly Value[]
  multiple: boolean
  highlighted: number
  /**
   * Called for a disabled option too, as the rows do not check; the receiver has to sort these
   * out.
   */
  onChoose: (option: SelectOption<Value>) => void
}

function OptionsList<Value extends string>({
  id,
  options,
  values,
  multiple,
  highlighted,
  showAvatar,
  avatarShape,
  renderOption,
  onChoose,
  ...naming
}: Props<Value>) {
  const { t } = useTranslation()

  // "nearest" scrolls no further than needed and not at all for an option already in view. An
  // empty list has no such element, and test environments such as jsdom lack scrollIntoView, hence
  // both optional calls.
  useEffect(() => {
    document.getElementById(optionId(id, highlighted))?.scrollIntoView?.({ block: 'nearest' })
  }, [id, highlighted])

  // The rows take no focus themselves, and tabIndex -1 keeps the scrollable list out of the tab
  // order. With renderOption the caller draws the whole content of a row, so the built-in spacing
  // is left out.
  return (
    <div {...naming} id={id} role="listbox" tabIndex={-1} aria-multiselectable={multiple} className={styles.list}>
      {options.length === 0 && (
        <EmptyState icon={null} title={t('common.select_field.no_options')} className={styles.empty} />
      )}
      {options.map((option, index) => {
        // A value held twice marks its option once; the list does not show how often it was
        // chosen.
        const chosen = values.includes(option.value)
        return (
          <div
            key={option.value}
            id={optionId(id, index)}
            role="option"
            aria-selected={chosen}
            aria-disabled={option.disabled}
            className={cx(styles.option, !renderOption && styles.spaced, index === highlighted && styles.highlighted)}
            onClick={() => onChoose(option)}
          >
            {renderOption ? (
              renderOption(option, chosen)
            ) : (
              <OptionContent {...{ option, chosen, multiple, showAvatar, avatarShape }} />
            )}
          </div>
        )
      })}
    </div>
  )
}

// memo() forgets the type parameter.
export const SelectOptionsList = memo(OptionsList) as typeof OptionsList

interface OptionContentProps extends AvatarSettings {
  option: SelectOption
  chosen: boolean
  multiple: boolean
}

/**
 * The check box space is drawn for unchosen options as well, so labels line up. The end button is
 * out of the tab order because the focus belongs to the trigger or the search box.
 */
function OptionContent({ option, chosen, multiple, ...avatarSettings }: OptionContentProps) {
  const { t } = useTranslation()
  return (
    <>
      {multiple && (
        <span className={styles.check} aria-hidden>
          {chosen && <IconCheck size={12} />}
        </span>
      )}
      <OptionAvatar option={option} size="s" {...avatarSettings} />
      <IconWrapper icon={option.startIcon} className={styles.icon} aria-hidden />
      <span className={styles.label} title={option.label}>
        {option.label}
      </span>
      {option.endIcon && (
        <IconButton
          variant="ghost"
          color="danger"
          size="xs"
          tabIndex={-1}
          icon={option.endIcon}
          aria-label={option.endIconLabel ?? t('common.actions.remove')}
          onClick={(event) => {
            // Without this the click would reach the row and choose the option too. It stands
            // outside singleClick so that it does not depend on what that does with the click.
            event.stopPropagation()
            singleClick(option.onEndIconClick)(event)
          }}
        />
      )}
    </>
  )
}
