/*
 * Shows the empty state of the party page when there is no party to display; it offers no action.
 */
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconUsers } from '@/components/icons/IconUsers'

export function NoParty() {
  const { t } = useTranslation()
  return (
    <EmptyState
      icon={<IconUsers />}
      title={t('my_party.no_party')}
      description={t('my_party.no_party_message')}
      transparent={false}
    />
  )
}
