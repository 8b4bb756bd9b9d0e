/*
 * Lists the schemas of a party or of the clan and lets the user create, edit, activate and delete
 * them. The party comes from the page's query string, and the user's role decides whether the page
 * counts as a party's or the clan's. One state opens the same form for creating and for editing.
 * Activation and deletion are each requested from a card and then confirmed in a dialog of their
 * own.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useSearchParams } from 'react-router'
import { partyQuery } from '@/api/queries/parties'
import type { BoostCheckSchema } from '@/api/records/boostCheck'
import { Alert } from '@/components/Alert/Alert'
import { Button } from '@/components/Button/Button'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconPlus } from '@/components/icons/IconPlus'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { Status } from '@/components/Status/Status'
import { isClanLeadership } from '@/store/roles'
import { latestOf } from '@/utils/records'
import { ROUTES } from '@/utils/routes'
import { schemasQuery } from '../queries'
import { SchemaCard } from '../schemas/SchemaCard'
import { SchemaFormModal } from '../schemas/SchemaFormModal'
import { useSchemaConfirmations } from '../schemas/useSchemaActions'
import styles from './BoostCheckSchemas.module.css'

export function BoostCheckSchemas() {
  const { t } = useTranslation()
  // With `||`, a parameter that is present but has no value counts as no party, which `??` would
  // not do.
  const partyId = useSearchParams()[0].get('partyId') || undefined
  // Only clan leadership gets a managed party. For other users the party's title is not loaded,
  // and the breadcrumb keeps its general text.
  const managedPartyId = isClanLeadership() ? partyId : undefined
  // Example: clan leadership with `partyId=7` gets a party page and without it the clan's page.
  // Anyone else gets a party page in both cases.
  const isPartyPage = managedPartyId !== undefined || !isClanLeadership()

  // Uses the party from the query string whatever the role is. The default list keeps the code
  // below free of checks for missing data.
  const { data: schemas = [], isLoading, isFetched } = useQuery(schemasQuery(partyId))
  // The fallback only satisfies the parameter's type, because the query is disabled whenever there
  // is no managed party.
  const { data: party } = useQuery({ ...partyQuery(managedPartyId ?? ''), enabled: managedPartyId !== undefined })
  const { activation, deletion } = useSchemaConfirmations()
  // Undefined means closed, an object without a schema creates one, and an object with a schema
  // edits it. The schema kept here is the one that was clicked; `latestOf` gets it together with
  // the current list before the form does.
  const [form, setForm] = useState<{ schema?: BoostCheckSchema }>()

  // After a failed first read, a new attempt counts as loading again. `isFetched` is true by then,
  // so the page and a form open on it do not give way to the loading screen.
  if (isLoading && !isFetched) return <LoadingState page />

  return (
    <Page>
      <PageHeader
        breadcrumbs={[
          { label: t('boost_check.title'), href: ROUTES.BOOST_CHECK },
          { label: party?.title ?? t('boost_check_schemas.title') },
        ]}
        actions={
          <Button size="s" startIcon={<IconPlus />} onClick={() => setForm({})}>
            {t('boost_check_schemas.create_new')}
          </Button>
        }
      />
      <Alert
        color="info"
        title={t('boost_check_schemas.page_title')}
        actions={
          <Status variant="filled" pill color={isPartyPage ? 'success' : 'accent'}>
            {t(isPartyPage ? 'boost_check_schemas.scope_party' : 'boost_check_schemas.scope_clan')}
          </Status>
        }
      >
        {t('boost_check_schemas.guide.description')}
      </Alert>
      {schemas.length === 0 ? (
        <EmptyState title={t('boost_check_schemas.no_schemas')} />
      ) : (
        <div role="list" className={styles.grid}>
          {schemas.map((schema) => (
            <SchemaCard
              key={schema.id}
              schema={schema}
              onEdit={() => setForm({ schema })}
              onActivate={() => activation.request(schema)}
              onDelete={() => deletion.request(schema)}
            />
          ))}
        </div>
      )}

      <SchemaFormModal
        open={form !== undefined}
        onClose={() => setForm(undefined)}
        schema={latestOf(schemas, form?.schema)}
        partyId={partyId}
        isPartyPage={isPartyPage}
      />
      <ConfirmModal
        {...activation.modalProps}
        title={t('boost_check_schemas.activate_title')}
        message={t('boost_check_schemas.activate_confirmation', { name: activation.target?.name })}
        confirmLabel={t('common.actions.confirm')}
      />
      <ConfirmModal
        {...deletion.modalProps}
        variant="danger"
        title={t('boost_check_schemas.delete_title')}
        message={t('boost_check_schemas.delete_confirmation', { name: deletion.target?.name })}
        confirmLabel={t('common.actions.delete')}
      />
    </Page>
  )
}
