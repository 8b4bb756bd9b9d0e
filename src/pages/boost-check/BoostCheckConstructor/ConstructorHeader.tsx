/*
 * Draws the constructor's page header, with breadcrumbs back to the schema list and the button
 * that publishes the schema. The schema may still be loading, so its id comes separately and each
 * read of the schema is optional. One flag, `needsPublish`, drives both the badge and the button,
 * so the two agree on whether there is something to publish.
 */
import { useTranslation } from 'react-i18next'
import type { BoostCheckSchema } from '@/api/records/boostCheck'
import { Button } from '@/components/Button/Button'
import { PageHeader } from '@/components/Page/PageHeader'
import { Spinner } from '@/components/Spinner/Spinner'
import { Status } from '@/components/Status/Status'
import { ROUTES } from '@/utils/routes'
import { singleClick } from '@/utils/singleClick'
import { usePublishSchema } from '../schemas/useSchemaActions'
import { schemasPath } from '../schemasPath'

export function ConstructorHeader({ schemaId, schema }: { schemaId: string; schema: BoostCheckSchema | undefined }) {
  const { t } = useTranslation()
  // Needs only the id, so it is ready before the schema arrives; until then `needsPublish` is
  // undefined and the button stays disabled.
  const { mutate: publish, isPending } = usePublishSchema(schemaId)

  return (
    <PageHeader
      breadcrumbs={[
        { label: t('boost_check.title'), href: ROUTES.BOOST_CHECK },
        { label: t('boost_check_schemas.title'), href: schemasPath(schema?.partyId) },
        { label: schema?.name ?? t('boost_check_constructor.loading') },
      ]}
      actions={
        <>
          {schema?.needsPublish && (
            <Status pill variant="outline" color="warning">
              {t('boost_check_constructor.unpublished')}
            </Status>
          )}
          <Button
            size="s"
            disabled={isPending || !schema?.needsPublish}
            startIcon={isPending ? <Spinner size="s" /> : undefined}
            onClick={singleClick(publish)}
          >
            {t(isPending ? 'boost_check_constructor.publishing' : 'boost_check_constructor.publish')}
          </Button>
        </>
      }
    />
  )
}
