import { useQuery } from '@tanstack/react-query'
import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams, useSearchParams } from 'react-router'
import { guidesApi } from '@/api/guides'
import type { Guide, GuideDocument } from '@/api/records/guide'
import { Button } from '@/components/Button/Button'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconBook } from '@/components/icons/IconBook'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { useToast } from '@/components/Toast/useToast'
import { getStoredUser } from '@/store/session'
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

/** `opening`: the editor was asked for, and waits for the guide's current text. Then it is the guide being edited. */
type Mode = 'view' | 'opening' | Guide

function useViewCount(id: string) {
  const counted = useRef('')
  useEffect(() => {
    if (counted.current === id || getStoredUser()?.viewAs?.readOnly) return
    counted.current = id
    guidesApi.view({ params: { id } }).catch(() => {})
  }, [id])
}

/** Each guide has a page of its own, so that no late answer or half-written comment reaches another guide's. */
export function GuideDetail() {
  const { id = '' } = useParams()
  return <GuidePage key={id} id={id} />
}

function GuidePage({ id }: { id: string }) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const navigate = useNavigate()
  const [searchParams] = useSearchParams()
  const [mode, setMode] = useState<Mode>(searchParams.get('edit') === '1' ? 'opening' : 'view')
  const { data: guide, isPending, isError, isFetching, refetch } = useQuery({ ...guideQuery(id), enabled: id !== '' })
  const comments = useGuideComments(id)
  const mutations = useGuideMutations(id)
  useViewCount(id)

  const edited = typeof mode === 'object' ? mode : undefined
  const canEdit = canChangeWorkOf((edited ?? guide)?.creator?.id)
  const startEditing = canEdit ? openEditor : undefined
  const isOpening = mode === 'opening' && canEdit
  const { saveMutation, rateMutation, updateContentMutation, undoAssistantEditMutation } = mutations

  async function openEditor() {
    setMode('opening')
    const { isError: isLost } = await refetch()
    if (!isLost) return
    setMode('view')
    showToast('danger', t('sign_in.errors.generic'))
  }

  async function saveContent(content: GuideDocument) {
    await updateContentMutation.mutateAsync(content)
    setMode('view')
  }

  // The editor takes the text once: started from an old copy, it would save over whatever was written since.
  // A bookmark on its way has cancelled the read, and an undo is about to change the text.
  const isAwaitingText = isFetching || saveMutation.isPending || undoAssistantEditMutation.isPending
  if (isOpening && guide && !isAwaitingText && !isError) setMode(guide)

  // No reread takes an open editor away, not even one that finds the guide deleted: its text may exist nowhere else.
  if (edited && canEdit)
    return (
      <GuideEditor
        guideId={id}
        isDraft={!edited.isPublished}
        title={edited.title}
        initialContent={edited.content}
        isSaving={updateContentMutation.isPending}
        onSave={saveContent}
        onCancel={() => setMode('view')}
      />
    )

  if (isPending || (isOpening && isAwaitingText)) return <LoadingState page title={t('common.states.loading')} />

  if (!guide || (isOpening && isError))
    return (
      <EmptyState
        icon={<IconBook />}
        title={t('guides.detail.not_found')}
        action={<Button onClick={() => void navigate(ROUTES.GUIDES)}>{t('guides.detail.back_to_guides')}</Button>}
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
