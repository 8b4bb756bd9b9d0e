import { Card } from '@/components/Card/Card'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import styles from './PartyCard.module.css'

/**
 * Shares PartyCard.module.css, so a change to those class rules reshapes this placeholder too. It
 * is aria-hidden because its bars carry nothing to read out.
 */
export function PartyCardSkeleton() {
  return (
    <Card elevated={false} className={styles.card} aria-hidden>
      <div className={styles.head}>
        <Skeleton width={40} height={40} />
        <div className={styles.names}>
          <Skeleton width="70%" height={16} />
          <Skeleton width="40%" height={12} />
        </div>
      </div>
      <div className={styles.figures}>
        <div className={styles.figure}>
          <Skeleton width={50} height={10} />
          <Skeleton width={30} height={14} />
        </div>
        <div className={styles.figure}>
          <Skeleton width={60} height={10} />
          <Skeleton width={35} height={14} />
        </div>
      </div>
      <div className={styles.footer}>
        <Skeleton width={80} height={12} />
        <Skeleton width={30} height={18} />
      </div>
    </Card>
  )
}
