/*
 * Lays out a guide page as a reading column and a rail. The outline gets the same content as the
 * body, plus a ref to the element around it, where it finds the rendered headings to measure and
 * scroll to.
 */
import { useRef, type ReactNode } from 'react'
import type { GuideDocument } from '@/api/records/guide'
import { GuideContentView } from '../document/GuideContentView'
import styles from './GuideColumns.module.css'
import { GuideOutline } from './GuideOutline'

interface GuideColumnsProps {
  /**
   * The outline reads this even while a placeholder takes the body's place.
   */
  content: GuideDocument | null
  /** Shown instead of the document. */
  placeholder?: ReactNode
  belowBody?: ReactNode
  belowOutline?: ReactNode
}

/** The reading column, and beside it the rail with the outline. */
export function GuideColumns({ content, placeholder, belowBody, belowOutline }: GuideColumnsProps) {
  const bodyRef = useRef<HTMLDivElement>(null)
  return (
    <div className={styles.columns}>
      <div className={styles.reading}>
        <div ref={bodyRef}>{placeholder || <GuideContentView content={content} />}</div>
        {belowBody}
      </div>
      <div className={styles.rail}>
        <GuideOutline content={content} bodyRef={bodyRef} />
        {belowOutline}
      </div>
    </div>
  )
}
