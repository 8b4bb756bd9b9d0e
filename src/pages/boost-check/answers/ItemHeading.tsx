/*
 * Draws the heading that answer cards and their rows share: a picture if there is one, the
 * localized title and a hint below it. The compact form makes the picture and the title smaller
 * together.
 */
import type { BoostCheckItem } from '@/api/records/boostCheck'
import { Typography } from '@/components/Typography/Typography'
import { useLanguage } from '@/hooks/useLanguage'
import { ItemPicture } from '../ItemPicture'
import styles from './AttributeCard.module.css'

interface ItemHeadingProps {
  item: BoostCheckItem
  /**
   * Required, but it may be empty, and then its line is left out.
   */
  hint: string
  /** For the rows inside a card. */
  compact?: boolean
}

export function ItemHeading({ item, hint, compact = false }: ItemHeadingProps) {
  const title = useLanguage().getLocalizedText(item.title)
  return (
    <div className={styles.heading}>
      <ItemPicture url={item.url} title={title} size={compact ? 'xs' : 's'} />
      <div className={styles.text}>
        <Typography type={compact ? 'xs-body' : 's-strong'}>{title}</Typography>
        {hint && (
          <Typography type="xs-body" color="tertiary">
            {hint}
          </Typography>
        )}
      </div>
    </div>
  )
}
