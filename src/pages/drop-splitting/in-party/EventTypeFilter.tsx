/*
 * Shows a toolbar button that opens into a select field for narrowing by event type. The chosen
 * type belongs to the caller, and just the open state is kept here.
 */
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconFilter } from '@/components/icons/IconFilter'
import { SelectField, type SelectOption } from '@/components/SelectField/SelectField'
import { useOutsideClickClose } from '@/hooks/useOutsideClickClose'
import { ToolbarButton } from '../shared/SplitToolbar'
import styles from './EventTypeFilter.module.css'

interface EventTypeFilterProps {
  options: readonly SelectOption[]
  /** Empty for all types. */
  value: string
  onChange: (type: string) => void
}

export function EventTypeFilter({ options, value, onChange }: EventTypeFilterProps) {
  const { t } = useTranslation()
  const [isShown, setShown] = useState(false)
  const ref = useRef<HTMLDivElement>(null)
  // Outside clicks are watched while the field is open and empty, so a chosen filter stays in view
  // instead of folding back into the button.
  useOutsideClickClose(ref, isShown && !value, setShown)

  // Stands after the hooks, because React needs them to run in the same order on every render,
  // with or without options.
  if (options.length === 0) return null
  const label = t('drop_splitting.event_type_filter')
  if (!isShown) return <ToolbarButton label={label} icon={<IconFilter />} onClick={() => setShown(true)} />
  return (
    <div ref={ref} className={styles.filter}>
      <SelectField
        autoFocus
        clearable
        showAvatar
        avatarShape="square"
        aria-label={label}
        placeholder={t('drop_splitting.event_type_filter_all')}
        options={options}
        value={value}
        onChange={(type) => onChange(type ?? '')}
      />
    </div>
  )
}
