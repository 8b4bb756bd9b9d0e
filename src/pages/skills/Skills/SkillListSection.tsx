/*
 * Lays out a titled section of skill cards with a count, and decides whether its body shows
 * skeletons, the empty content or the list. The caller supplies finished cards as children, so the
 * section knows nothing about the kind of skill.
 */
import type { ReactNode } from 'react'
import { Status } from '@/components/Status/Status'
import { Typography } from '@/components/Typography/Typography'
import { repeatRender } from '@/utils/repeatRender'
import catalogueStyles from '../catalogue/catalogue.module.css'
import { SkillCardSkeleton } from './SkillCardSkeleton'
import styles from './Skills.module.css'

/**
 * Children have to be an array, even for a single card, because its length feeds both the count
 * and the test for emptiness.
 */
interface SkillListSectionProps {
  title: string
  description: string
  isLoading: boolean
  skeletons: number
  empty: ReactNode
  /** One card per skill. */
  children: ReactNode[]
}

export function SkillListSection({ title, description, isLoading, skeletons, empty, children }: SkillListSectionProps) {
  // Loading is tested before emptiness: a list that has not arrived has no children either, and
  // would otherwise show the empty content first.
  function renderCards() {
    if (isLoading)
      return (
        <div className={catalogueStyles.grid}>
          {repeatRender(skeletons, () => (
            <SkillCardSkeleton />
          ))}
        </div>
      )
    if (children.length === 0) return empty
    return (
      <ul aria-label={title} className={catalogueStyles.grid}>
        {children}
      </ul>
    )
  }

  // aria-busy tells assistive technology that the section is still being filled while the
  // skeletons are shown.
  return (
    <section aria-busy={isLoading} className={styles.section}>
      <div>
        <div className={styles.heading}>
          <Typography type="l-strong" tag="h2">
            {title}
          </Typography>
          <Status pill live={false}>
            {children.length}
          </Status>
        </div>
        <Typography type="s-body" color="secondary" tag="p">
          {description}
        </Typography>
      </div>
      {renderCards()}
    </section>
  )
}
