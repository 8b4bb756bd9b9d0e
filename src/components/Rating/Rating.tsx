/*
 * Draws a row of stars that either shows a rating or lets the user give one. The stars drawn come
 * from the hovered star if there is one, otherwise from the chosen number, which starts as the
 * caller's `value` and is replaced by a click. The buttons are disabled unless `interactive` is
 * set.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconStar } from '@/components/icons/IconStar'
import { IconStarOutline } from '@/components/icons/IconStarOutline'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Rating.module.css'

interface RatingProps {
  value: number
  max?: number
  size?: 's' | 'm' | 'l'
  interactive?: boolean
  showValue?: boolean
  onChange?: (stars: number) => void
  className?: string
}

const STAR_SIZES = { s: 14, m: 18, l: 24 }

export function Rating({
  value,
  max = 5,
  size = 'm',
  interactive = false,
  showValue = false,
  onChange,
  className,
}: RatingProps) {
  const { t } = useTranslation()
  // Unreadable values become 0. NaN must not get through: it differs from itself, so the
  // comparison with `basis` below would set state on every render without end.
  const given = Number(value) || 0
  // A click shows at once, and holds until the caller passes another value.
  const [{ chosen, basis }, setChoice] = useState({ chosen: given, basis: given })
  // Setting state during render makes React start over before the old value is painted. With 3
  // given and 4 clicked, the state is chosen 4 on basis 3: it holds while the caller still passes
  // 3, and yields as soon as another number comes.
  if (basis !== given) setChoice({ chosen: given, basis: given })
  const [hovered, setHovered] = useState(0)
  // No hovered star is 0, which falls through to the chosen number.
  const shown = (interactive && hovered) || chosen

  function choose(stars: number) {
    setChoice({ chosen: stars, basis: given })
    onChange?.(stars)
  }

  return (
    <div
      role="group"
      aria-label={interactive ? 'Rating' : `Rating: ${shown} out of ${max}`}
      className={cx(styles.rating, className)}
    >
      {Array.from({ length: max }, (_, index) => {
        const count = index + 1
        // Stars are filled whole: 3.5 fills three of them, while the number beside them reads 3.5.
        const Star = count <= shown ? IconStar : IconStarOutline
        return (
          <button
            key={count}
            type="button"
            aria-label={t('common.a11y.rating_star', { count })}
            aria-pressed={interactive ? count <= chosen : undefined}
            disabled={!interactive}
            className={cx(styles.star, count <= shown && styles.filled)}
            onClick={() => choose(count)}
            onMouseEnter={() => setHovered(count)}
            onMouseLeave={() => setHovered(0)}
          >
            <Star size={STAR_SIZES[size]} aria-hidden />
          </button>
        )
      })}
      {showValue && (
        <Typography type="xs-midi" color="secondary" className={styles.value}>
          {shown.toFixed(1)}
        </Typography>
      )}
    </div>
  )
}
