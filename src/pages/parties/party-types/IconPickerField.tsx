/*
 * Form field for a party type's icon: a button showing the current class portrait opens a popover
 * with all the options. The chosen value lives in the form state under icon, and only the open
 * flag is local.
 */
import type { CharacterClass } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { Field } from '@/components/Field/Field'
import { useFieldIds } from '@/components/Field/useFieldIds'
import { useField } from '@/components/form/useField'
import { Popover } from '@/components/Popover/Popover'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { CLASS_OPTIONS } from '@/utils/classOptions'
import styles from './fields.module.css'

export function IconPickerField() {
  const { t } = useTranslation()
  const { ids } = useFieldIds({})
  const { value: icon, setValue } = useField<CharacterClass>('icon')
  const [isOpen, setOpen] = useState(false)

  // Writes the choice to the form, then closes the popover. The popover is controlled by isOpen,
  // so it would stay open without the second call.
  function choose(value: CharacterClass) {
    setValue(value)
    setOpen(false)
  }

  // Each portrait is an image button, so its name comes from aria-label, and aria-pressed marks
  // the current choice.
  const portraits = (
    <div className={styles.portraits}>
      {CLASS_OPTIONS.map(({ value, label }) => (
        <Tooltip key={value} content={label}>
          <button
            type="button"
            aria-label={label}
            aria-pressed={value === icon}
            className={styles.portrait}
            onClick={() => choose(value)}
          >
            <ClassAvatar size="s" icon={value} text={value} />
          </button>
        </Tooltip>
      ))}
    </div>
  )

  // ids.control ties the field's label to the trigger button. Both kinds of button have type
  // button, as the default type would submit the form.
  return (
    <Field ids={ids} label={t('party_setup.fields.icon')}>
      <Popover
        title={t('party_setup.select_icon')}
        placement="bottom-end"
        content={portraits}
        open={isOpen}
        onOpenChange={setOpen}
      >
        <button type="button" id={ids.control} className={styles.portrait}>
          <ClassAvatar size="sm" icon={icon} text={icon} />
        </button>
      </Popover>
    </Field>
  )
}
