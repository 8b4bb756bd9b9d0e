/*
 * Shows one party, picked by the id in the route, below a breadcrumb back to the list. The query
 * here serves only the last crumb, which is blank until the title arrives; the manager is given
 * the id and does not wait.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { useParams } from 'react-router'
import { partyQuery } from '@/api/queries/parties'
import { Breadcrumbs } from '@/components/Breadcrumbs/Breadcrumbs'
import { IconUsers } from '@/components/icons/IconUsers'
import { Page } from '@/components/Page/Page'
import { ROUTES } from '@/utils/routes'
import { PartyManager } from '../party/PartyManager'

export function PartyDetail() {
  const { t } = useTranslation()
  const { id = '' } = useParams()
  const party = useQuery(partyQuery(id)).data
  return (
    <Page>
      <Breadcrumbs
        items={[
          { label: t('parties.title'), href: ROUTES.PARTIES, icon: <IconUsers /> },
          { label: party?.title ?? '' },
        ]}
      />
      <PartyManager partyId={id} />
    </Page>
  )
}
