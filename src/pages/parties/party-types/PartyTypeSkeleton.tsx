/*
 * Draws a placeholder list of `count` identical rows, five by default, inside a container marked
 * as busy for assistive technology.
 */
import { Card } from '@/components/Card/Card'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { repeatRender } from '@/utils/repeatRender'
import styles from './PartyTypeSkeleton.module.css'

export function PartyTypeSkeleton({ count = 5 }: { count?: number }) {
  return (
    <div className={styles.rows} aria-busy>
      {repeatRender(count, () => (
        <PartyTypeSkeletonItem />
      ))}
    </div>
  )
}

/**
 * The sizes are fixed here and not measured from a real row, so a change to the real row's layout
 * has to be repeated by hand.
 */
function PartyTypeSkeletonItem() {
  return (
    <Card elevated={false} className={styles.row}>
      <Skeleton width={40} height={40} />
      <div className={styles.lines}>
        <Skeleton width="40%" height={14} />
        <Skeleton width="20%" height={10} />
      </div>
      {repeatRender(2, () => (
        <Skeleton width={112} height={28} className={styles.pill} />
      ))}
      {repeatRender(2, () => (
        <Skeleton variant="circle" width={28} height={28} />
      ))}
      <Skeleton width={16} height={16} />
    </Card>
  )
}
