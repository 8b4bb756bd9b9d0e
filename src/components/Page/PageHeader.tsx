/*
 * Lays out the top of a page, with `title` deciding where the breadcrumb trail goes. With a title
 * the trail stands above the row; without one it takes the title's place, and a visually hidden h1
 * carries the last crumb's label so that the page keeps a heading.
 */
import type { ComponentProps, ReactNode } from 'react'
import { type BreadcrumbItem, Breadcrumbs } from '@/components/Breadcrumbs/Breadcrumbs'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './PageHeader.module.css'

/**
 * The div's own `title` is a plain string attribute, so it is left out to let the heading be any
 * node.
 */
interface PageHeaderProps extends Omit<ComponentProps<'div'>, 'title' | 'children'> {
  title?: ReactNode
  subtitle?: ReactNode
  /** The way back. Without a title the trail stands alone, and its last item names the page. */
  breadcrumbs?: readonly BreadcrumbItem[]
  /** Before the title: an avatar or a back button. */
  startSlot?: ReactNode
  /** Right after the title: a status or a count. */
  titleAddon?: ReactNode
  actions?: ReactNode
}

export function PageHeader({
  title,
  subtitle,
  breadcrumbs,
  startSlot,
  titleAddon,
  actions,
  className,
  ...rest
}: PageHeaderProps) {
  // One element serves both places; since both tests read `title`, it shows in only one of them.
  // An empty string counts as no title.
  const trail = breadcrumbs && <Breadcrumbs items={breadcrumbs} className={title ? styles.trailAbove : undefined} />
  // Undefined for an empty trail, which then adds no hidden heading.
  const currentCrumb = breadcrumbs?.at(-1)

  return (
    <div {...rest} className={cx(styles.header, className)}>
      {title && trail}
      <div className={styles.row}>
        <div className={styles.lead}>
          {startSlot}
          <div className={styles.text}>
            <div className={styles.titleLine}>
              {title ? (
                <Typography tag="h1" type="2xl-strong" className={styles.title}>
                  {title}
                </Typography>
              ) : (
                trail
              )}
              {!title && currentCrumb && <h1 className="visually-hidden">{currentCrumb.label}</h1>}
              {titleAddon}
            </div>
            {subtitle && (
              <Typography tag="div" type="s-body" color="tertiary">
                {subtitle}
              </Typography>
            )}
          </div>
        </div>
        {actions && <div className={styles.actions}>{actions}</div>}
      </div>
    </div>
  )
}
