/*
 * Renders a navigation trail as an ordered list with a separator after each crumb except the last.
 * `Breadcrumbs` works out which crumb is current, and `Crumb` picks its element: a router link, a
 * button or plain text.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Breadcrumbs.module.css'

export interface BreadcrumbItem {
  label: ReactNode
  href?: string
  onClick?: () => void
  icon?: ReactNode
}

interface BreadcrumbsProps {
  /** The last one is the current page. */
  items: readonly BreadcrumbItem[]
  separator?: 'slash' | 'chevron'
  className?: string
}

export function Breadcrumbs({ items, separator = 'chevron', className }: BreadcrumbsProps) {
  const { t } = useTranslation()
  return (
    <nav aria-label={t('common.a11y.breadcrumb')} className={cx(styles.trail, className)}>
      <ol className={styles.list}>
        {items.map((item, depth) => {
          // Goes by position alone, so a last item with an `href` is marked as current and still
          // drawn as a link.
          const isCurrent = depth === items.length - 1
          return (
            <li key={depth} className={styles.item}>
              <Crumb item={item} isCurrent={isCurrent} />
              {!isCurrent && (
                <span aria-hidden className={styles.separator}>
                  {separator === 'slash' ? '/' : <IconChevron size={10} />}
                </span>
              )}
            </li>
          )
        })}
      </ol>
    </nav>
  )
}

function Crumb({ item: { label, href, onClick, icon }, isCurrent }: { item: BreadcrumbItem; isCurrent: boolean }) {
  // The body travels as `children` within the spread props, so the three elements below cannot
  // drift apart. An `undefined` `aria-current` leaves the attribute out.
  const shared = {
    className: styles.crumb,
    'aria-current': isCurrent ? ('page' as const) : undefined,
    children: (
      <>
        <IconWrapper icon={icon} aria-hidden />
        <Typography type={isCurrent ? 's-midi' : 's-body'} color="inherit" truncate>
          {label}
        </Typography>
      </>
    ),
  }
  // The order matters: an item with both gets a link, and its `onClick` is not called. An empty
  // `href` counts as none.
  if (href) return <Link to={href} {...shared} />
  if (onClick) return <button type="button" onClick={() => onClick()} {...shared} />
  return <span {...shared} />
}
