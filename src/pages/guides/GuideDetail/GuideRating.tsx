/*
 * Shows the reader's own rating as stars and sends a new one on a click. The mutation stores the
 * new rating in the cached guide before it stops being pending, so the stars pass from the clicked
 * value to the stored one without falling back in between.
 */
import { useTranslation } from 'react-i18next'
import { Rating } from '@/components/Rating/Rating'
import { Typography } from '@/components/Typography/Typography'
import styles from './GuideDetail.module.css'
import type { GuideMutations } from './useGuideMutations'

interface GuideRatingProps {
  /**
   * Null for a reader who has not rated: no stars are filled and the hint is shown.
   */
  ownRating: number | null
  rateMutation: GuideMutations['rateMutation']
}

export function GuideRating({ ownRating, rateMutation }: GuideRatingProps) {
  const { t } = useTranslation()
  // The clicked value holds only while it is being sent, so a failure brings the stored one back.
  const stars = rateMutation.isPending ? rateMutation.variables : (ownRating ?? 0)

  return (
    <div className={styles.rating}>
      <Typography tag="p" type="m-strong">
        {t('guides.detail.rate_title')}
      </Typography>
      <Rating interactive size="m" value={stars} onChange={(rating) => rateMutation.mutate(rating)} />
      <Typography tag="p" type="s-body" color="tertiary">
        {t(ownRating ? 'guides.detail.rate_done' : 'guides.detail.rate_hint')}
      </Typography>
    </div>
  )
}
