/*
 * Shows a class as its avatar and translated name, with a small secondary line when a note is
 * given.
 */
import type { CharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { Typography } from '@/components/Typography/Typography'
import { classLabel } from '@/utils/options'
import styles from './classBonuses.module.css'

/**
 * The raw class value serves as both icon and text of the avatar; the visible name goes through
 * the translation. An empty note counts as none, so no blank line is drawn.
 */
export function ClassLabel({ characterClass, note }: { characterClass: CharacterClass; note?: string }) {
  const { t } = useTranslation()
  return (
    <div className={styles.classLabel}>
      <ClassAvatar icon={characterClass} text={characterClass} size="s" />
      <div className={styles.classText}>
        <Typography type="s-midi" tag="div" truncate>
          {classLabel(characterClass, t)}
        </Typography>
        {note && (
          <Typography type="xs-body" color="secondary" tag="div">
            {note}
          </Typography>
        )}
      </div>
    </div>
  )
}
