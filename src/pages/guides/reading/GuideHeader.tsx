/*
 * Draws the top of a guide page: breadcrumbs and optional actions in a bar, then the eyebrow,
 * title, description and children. A cover is drawn twice, once in the blurred style and once in
 * the sharp one, both with an empty `alt` so that screen readers pass over them.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Breadcrumbs } from '@/components/Breadcrumbs/Breadcrumbs'
import { IconBook } from '@/components/icons/IconBook'
import { Picture } from '@/components/Picture/Picture'
import { cx } from '@/utils/cx'
import { ROUTES } from '@/utils/routes'
import styles from './GuideHeader.module.css'

interface GuideHeaderProps {
  title: string
  description: string
  /**
   * Null, undefined and an empty string all leave out both pictures and the `covered` style.
   */
  cover?: string | null
  actions?: ReactNode
  /** Above the title: tags or a badge. */
  eyebrow: ReactNode
  children?: ReactNode
}

export function GuideHeader({ title, description, cover, actions, eyebrow, children }: GuideHeaderProps) {
  const { t } = useTranslation()
  // The title's crumb carries no address, as it stands for the page being shown.
  const trail = [{ label: t('guides.detail.breadcrumb'), href: ROUTES.GUIDES, icon: <IconBook /> }, { label: title }]

  return (
    <header className={cx(styles.header, cover && styles.covered)}>
      {cover && (
        <>
          <Picture src={cover} fallback={null} alt="" className={styles.blurred} />
          <Picture src={cover} fallback={null} alt="" className={styles.sharp} />
        </>
      )}
      <div className={styles.bar}>
        <Breadcrumbs items={trail} className={styles.trail} />
        {actions && <div className={styles.actions}>{actions}</div>}
      </div>
      <div className={styles.text}>
        {eyebrow}
        <h1>{title}</h1>
        {description && <p>{description}</p>}
        {children}
      </div>
    </header>
  )
}
