/*
 * Renders the how-to guide as a page: a translated header with cover and badge, above a document
 * that is built from messages in code and laid out by GuideColumns.
 */
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { Page } from '@/components/Page/Page'
import { Status } from '@/components/Status/Status'
import { GuideColumns } from '../reading/GuideColumns'
import { GuideHeader } from '../reading/GuideHeader'
import { buildHowToDocument } from './buildHowToDocument'
import { HOW_TO_PICTURES } from './pictures'

export function GuideHowTo() {
  const { t } = useTranslation()
  // A language change hands out a new t and so rebuilds the document; other renders reuse the same
  // object.
  const content = useMemo(() => buildHowToDocument(t), [t])

  return (
    <Page>
      <GuideHeader
        title={t('guides.how_to.card_title')}
        description={t('guides.how_to.description')}
        cover={HOW_TO_PICTURES.cover}
        eyebrow={
          <Status color="info" live={false}>
            {t('guides.how_to.badge')}
          </Status>
        }
      />
      <GuideColumns content={content} />
    </Page>
  )
}
