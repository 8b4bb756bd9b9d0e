/*
 * Draws a placeholder card with the catalogue's own card classes, so that the grid keeps its
 * layout while skills load.
 */
import { Card } from '@/components/Card/Card'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import styles from '../catalogue/catalogue.module.css'

/**
 * Two text lines in the header and two blocks in the footer leave room for title and subtitle, and
 * for the order and status that OrderedCard shows.
 */
export function SkillCardSkeleton() {
  return (
    <Card className={styles.card}>
      <div className={styles.cardHeader}>
        <Skeleton width={48} height={48} />
        <div className={styles.cardTitles}>
          <Skeleton variant="text" width={100} height={14} />
          <Skeleton variant="text" width={120} height={13} />
        </div>
      </div>
      <div className={styles.cardFooter}>
        <Skeleton width={32} height={24} />
        <Skeleton width={70} height={22} />
      </div>
    </Card>
  )
}
