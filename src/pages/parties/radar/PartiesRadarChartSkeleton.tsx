/*
 * Holds the place of the radar card while its report loads: a title bar, a circle for the radar,
 * six bars for the legend and four tiles for the four totals. It shares the card's panel class and
 * is hidden from assistive technology, as it carries no information.
 */
import { Card } from '@/components/Card/Card'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { repeatRender } from '@/utils/repeatRender'
import styles from './PartiesRadarChart.module.css'

export function PartiesRadarChartSkeleton() {
  return (
    <Card padding="m" className={styles.panel} aria-hidden>
      <Skeleton width={160} height={12} />
      <Skeleton variant="circle" width={200} height={200} className={styles.centred} />
      <div className={styles.pairs}>
        {repeatRender(6, () => (
          <Skeleton height={24} />
        ))}
      </div>
      <Skeleton width={180} height={12} />
      <div className={styles.pairs}>
        {repeatRender(4, () => (
          <div className={styles.tileSkeleton}>
            <Skeleton variant="circle" width={20} height={20} />
            <Skeleton width={40} height={16} />
            <Skeleton width={30} height={10} />
          </div>
        ))}
      </div>
    </Card>
  )
}
