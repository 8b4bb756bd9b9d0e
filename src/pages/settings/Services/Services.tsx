/*
 * Draws one card per service from the clanServicesQuery result, keyed by the service's feature, so
 * that value must be unique within the list. While the first load runs there is no list yet and
 * only the heading and loading notice show.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { clanServicesQuery } from '../queries'
import { ServiceCard } from './ServiceCard'
import styles from './Services.module.css'

export function Services() {
  const { t } = useTranslation()
  // After a failed load isLoading is false and data is undefined, so the page is left with its
  // header alone.
  const { data, isLoading } = useQuery(clanServicesQuery)

  return (
    <Page narrow className={styles.page}>
      <PageHeader title={t('services.title')} subtitle={t('services.subtitle')} />
      {isLoading && <LoadingState title={t('common.states.loading')} />}
      {data?.data.map((service) => (
        <ServiceCard key={service.feature} service={service} />
      ))}
    </Page>
  )
}
