/*
 * Lists a guide's tags with a leading #, or renders nothing when there are none, which avoids a
 * labelled but empty list.
 */
import { useTranslation } from 'react-i18next'
import styles from './GuideTags.module.css'

export function GuideTags({ tags }: { tags: readonly string[] }) {
  const { t } = useTranslation()
  if (tags.length === 0) return null
  return (
    <ul aria-label={t('guides.detail.tags')} className={styles.tags}>
      {tags.map((tag, index) => (
        <li key={index}>#{tag}</li>
      ))}
    </ul>
  )
}
