import { useQuery } from '@tanstack/react-query'
import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams, useSearchParams } from 'react-router'
import { guidesApi } from '@/api/guides'
import { Button } from '@/components/Button/Button'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconBook } from '@/components/icons/IconBook'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { ROUTES } from '@/utils/routes'
import { CommentsSection } from '../comments/CommentsSection'
import { useGuideComments } from '../comments/useGuideComments'
import { isGuideContentEmpty } from '../document/content'
import { GuideEditor } from '../editor/GuideEditor'
import { guideQuery } from '../queries'
import { GuideColumns } from '../reading/GuideColumns'
import { canChangeWorkOf } from '../rights'
import { GuideBanners } from './GuideBanners'
import { GuideDetailHeader } from './GuideDetailHeader'
import { GuideRating } from './GuideRating'
import { useGuideMutations } from './useGuideMutations'

/** `opening`: the editor was asked for, and waits for the guide's current text. */
type Mode = 'view' | 'opening' | 'edit'

function useViewCount(id: string) {
  const counted = useRef('')
  useEffect(() => {
    if (counted.current === id) return
    counted.current = id
    guidesApi.view({ params: { id } }).catch(() => {})
  }, [id])
}

export function GuideDetail() {
  const { t } = useTranslation()
  const navigate = useNavigate()
  const { id = '' } = useParams()
  const [searchParams] = useSearchParams()
  const [mode, setMode] = useState<Mode>(searchParams.get('edit') === '1' ? 'opening' : 'view')
  const { data: guide, isPending, isError, isFetching } = useQuery({ ...guideQuery(id), enabled: id !== '' })
  const comments = useGuideComments(id)
  const mutations = useGuideMutations(id, () => setMode('view'))
  useViewCount(id)

  const canEdit = canChangeWorkOf(guide?.creator?.id)
  const isEditing = mode === 'edit' && canEdit
  const startEditing = canEdit ? () => setMode('opening') : undefined
  const isOpening = mode === 'opening' && canEdit
  const { saveMutation, rateMutation, undoAssistantEditMutation } = mutations

  // The editor reads the text once: started from a cached copy, it would save over whatever was written since.
  // A bookmark on its way has cancelled the read, and an undo is about to change the text.
  const isAwaitingText = isFetching || saveMutation.isPending || undoAssistantEditMutation.isPending
  if (isOpening && !isAwaitingText && !isError) setMode('edit')

  if (isPending || (isOpening && isAwaitingText)) return <LoadingState page title={t('common.states.loading')} />

  // A failed reread never takes an open editor away.
  if (!guide || (isError && !isEditing))
    return (
      <EmptyState
        icon={<IconBook />}
        title={t('guides.detail.not_found')}
        action={<Button onClick={() => void navigate(ROUTES.GUIDES)}>{t('guides.detail.back_to_guides')}</Button>}
      />
    )

  if (isEditing)
    return (
      <GuideEditor
        guideId={id}
        isDraft={!guide.isPublished}
        title={guide.title}
        initialContent={guide.content}
        isSaving={mutations.updateContentMutation.isPending}
        onSave={mutations.updateContentMutation.mutateAsync}
        onCancel={() => setMode('view')}
      />
    )

  return (
    <Page>
      <GuideDetailHeader
        guide={guide}
        commentCount={comments.comments.length}
        onEdit={startEditing}
        onToggleSaved={() => saveMutation.isPending || saveMutation.mutate(guide.isSavedByCurrentUser)}
      />
      {canEdit && <GuideBanners guide={guide} mutations={mutations} />}
      <GuideColumns
        content={guide.content}
        placeholder={
          isGuideContentEmpty(guide.content) && (
            <EmptyState
              icon={<IconBook />}
              title={t('guides.detail.no_content')}
              action={canEdit && <Button onClick={startEditing}>{t('guides.detail.start_editing')}</Button>}
            />
          )
        }
        belowBody={<CommentsSection {...comments} />}
        belowOutline={<GuideRating ownRating={guide.currentUserRating} rateMutation={rateMutation} />}
      />
    </Page>
  )
}
