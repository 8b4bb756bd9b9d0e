/*
 * Fills an empty table body with one message cell that spans `columns` columns.
 */
import { useTranslation } from 'react-i18next'
import styles from './views.module.css'

export function NoRows({ columns }: { columns: number }) {
  const { t } = useTranslation()
  return (
    <tr>
      <td colSpan={columns} className={styles.noRows}>
        {t('common.states.no_data')}
      </td>
    </tr>
  )
}
