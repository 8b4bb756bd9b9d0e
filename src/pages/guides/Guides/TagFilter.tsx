/*
 * Shows the tags as chips that can be switched on and off, with a reset button while any is
 * selected. The selection lives in the parent: a click reports a complete new list through
 * onChange.
 */
import { useTranslation } from 'react-i18next'
import { Chip } from '@/components/Chip/Chip'
import { TextButton } from '@/components/TextButton/TextButton'
import styles from './Guides.module.css'

interface TagFilterProps {
  /**
   * Must be free of duplicates, because the tag itself is the chip's key.
   */
  tags: readonly string[]
  selected: readonly string[]
  onChange: (selected: string[]) => void
}

export function TagFilter({ tags, selected, onChange }: TagFilterProps) {
  const { t } = useTranslation()
  // With a and b selected, clicking a reports [b], and clicking c reports [a, b, c]. The received
  // array is left unchanged.
  const toggle = (tag: string) =>
    onChange(selected.includes(tag) ? selected.filter((other) => other !== tag) : [...selected, tag])

  return (
    <div role="group" aria-label={t('guides.tags_filter')} className={styles.tags}>
      {tags.map((tag) => (
        <Chip key={tag} color="accent" selected={selected.includes(tag)} onSelect={() => toggle(tag)}>
          #{tag}
        </Chip>
      ))}
      {selected.length > 0 && (
        <TextButton size="s" onClick={() => onChange([])}>
          {t('guides.tags_reset')}
        </TextButton>
      )}
    </div>
  )
}
