/*
 * Shows one member's boost answers in a side panel and saves them for users who may edit. The
 * query reads the member's check while the panel is open, the answer form holds the values that
 * the cards show and change, and a save turns them into the full list of answers. That list is
 * built on a read made inside the mutation, so the order is read, combine, send. The member's
 * class filters the attributes, and a section left without any is skipped.
 */
import type { UserRole } from '@tarnwick/common'
import { useIsMutating, useQuery } from '@tanstack/react-query'
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { boostCheckApi } from '@/api/boostCheck'
import { queryKeys } from '@/api/queryKeys'
import { readNow } from '@/api/readLatest'
import type { BoostCheckAnswer, BoostCheckMember, BoostCheckScope, UserBoostCheck } from '@/api/records/boostCheck'
import { UserAvatar } from '@/components/Avatar/UserAvatar'
import { Button } from '@/components/Button/Button'
import { Divider } from '@/components/Divider/Divider'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { MemberIdentity } from '@/components/Member/MemberIdentity'
import { Progress } from '@/components/Progress/Progress'
import { SideModal } from '@/components/SideModal/SideModal'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import { useLanguage } from '@/hooks/useLanguage'
import { useOpening } from '@/hooks/useOpening'
import { isClanLeadership, isPartyLeadership } from '@/store/roles'
import { getStoredUser } from '@/store/session'
import { singleClick } from '@/utils/singleClick'
import { appliesTo } from '../applicability'
import { scopeScoreOf } from '../members/scores'
import { memberCheckKey, memberCheckQuery } from '../queries'
import { AttributeCard } from './AttributeCard'
import styles from './MemberBoostModal.module.css'
import { useAnswerForm } from './useAnswerForm'
import { useAttributeHighlight } from './useAttributeHighlight'

interface MemberBoostModalProps {
  open: boolean
  onClose: () => void
  member: BoostCheckMember | undefined
  /** Whose table to refresh after a save. */
  partyId: number | undefined
  scope: BoostCheckScope
  scrollToAttributeId?: number
  /**
   * Roles that may edit in addition to the leadership; null or a missing list adds none.
   */
  allowedEditorRoles?: readonly UserRole[] | null
}

interface AnswersSave {
  /**
   * The id and scope travel with the save, because the props may already describe another member
   * when the request runs.
   */
  id: number
  scope: BoostCheckScope
  /**
   * Called inside the mutation with the check as just read, not at the press of the button.
   */
  answersTo: (latest: UserBoostCheck) => BoostCheckAnswer[]
}

/**
 * Party leadership counts only in the 'party' scope. In another scope such a user needs a listed
 * role like everyone else, so an empty list gives false, as does having no stored user.
 */
function mayEdit(scope: BoostCheckScope, allowedRoles: readonly UserRole[]): boolean {
  if (isClanLeadership() || (scope === 'party' && isPartyLeadership())) return true
  const role = getStoredUser()?.role
  return role !== undefined && allowedRoles.includes(role)
}

export function MemberBoostModal({
  open,
  onClose,
  member,
  partyId,
  scope,
  scrollToAttributeId,
  allowedEditorRoles,
}: MemberBoostModalProps) {
  const { t } = useTranslation()
  const { getLocalizedText } = useLanguage()
  // A closed panel reads nothing. The member may be undefined at that time, hence the optional id.
  const read = useQuery({ ...memberCheckQuery(member?.id, scope), enabled: open })
  const { data: check, isLoading } = read
  const form = useAnswerForm({ member, scope, check, readAt: read.dataUpdatedAt })
  // The value is the member's id while the panel is open and false once it is closed, so it
  // changes both on closing and on switching to another member.
  const opening = useOpening(open && member?.id)
  const listRef = useRef<HTMLDivElement>(null)
  // There is no target until the check has loaded, because the cards to scroll to are not drawn
  // before that.
  const highlightedId = useAttributeHighlight(listRef, open && check ? scrollToAttributeId : undefined)
  // Also affects closing: a read-only panel closes on a click outside, but an editable one does so
  // only while nothing has changed, so a stray click does not discard answers.
  const isEditable = mayEdit(scope, allowedEditorRoles ?? [])
  const characterClass = member?.class

  const mutationKey = memberCheckKey(member?.id)
  // A member's save keeps their panel waiting, also when another member's has been open since, but no other panel.
  const isSaving = useIsMutating({ mutationKey }) > 0
  const save = useMutationWithToast({
    mutationKey,
    // All answers go back together, so the unchanged ones are those that are stored now.
    async mutationFn({ id, scope: view, answersTo }: AnswersSave) {
      // `view` is the scope that the save was started with. The read and the write both use it, so
      // the answers go back to the same view that they were combined with.
      const body = answersTo(await readNow(memberCheckQuery(id, view)))
      return boostCheckApi.updateUserBoostCheck({ params: { id }, query: { scope: view }, body })
    },
    invalidates: [queryKeys.boostCheck.byParty(partyId), mutationKey],
    success: 'boost_check.modal.edit_success',
    failure: 'boost_check.modal.edit_error',
  })

  function submit({ id }: BoostCheckMember) {
    // Has to be taken before the request starts, so that the reply can be matched to this opening
    // of the panel.
    const isStillOpen = opening.remember()
    // `answersTo` is called later with the fresh read, and `markSaved` only after a success in the
    // same opening.
    const { answersTo, markSaved } = form.startSave()
    const onSuccess = () => {
      // The user may have closed the panel or opened it for another member during the save, and
      // closing it now would shut the one in use.
      if (!isStillOpen()) return
      markSaved()
      onClose()
    }
    save.mutate({ id, scope, answersTo }, { onSuccess })
  }

  // A panel that is read-only or has no member gets no footer, and so no save button.
  const footer = isEditable && member && (
    <>
      <Button variant="secondary" onClick={onClose}>
        {t('common.actions.cancel')}
      </Button>
      <Button data-tour="boost-save" disabled={!form.isChanged || isSaving} onClick={singleClick(() => submit(member))}>
        {t(isSaving ? 'common.states.loading' : 'common.actions.save')}
      </Button>
    </>
  )

  return (
    <SideModal
      open={open}
      onClose={onClose}
      size="m"
      title={t('boost_check.modal.title', { nickname: member?.nickname })}
      closeOnOverlay={!isEditable || !form.isChanged}
      footer={footer}
    >
      {isLoading ? (
        <LoadingState title={t('common.states.loading')} />
      ) : (
        <div ref={listRef} className={styles.sections}>
          {member && <MemberHeader member={member} score={scopeScoreOf(member, scope)} />}
          {check?.sections.map(({ id, title, attributes }) => {
            // The divider counts what is left here: with five attributes, two of them for other
            // classes, its label ends in (3).
            const shown = attributes.filter(({ expected }) => appliesTo(expected, characterClass))
            if (shown.length === 0) return null
            return (
              <section key={id}>
                <Divider spacing="m" label={`${getLocalizedText(title)} (${shown.length})`} />
                {characterClass && (
                  <div className={styles.cards}>
                    {shown.map(({ expected }) => (
                      <AttributeCard
                        key={expected.id}
                        attribute={expected}
                        characterClass={characterClass}
                        values={form.values}
                        onChange={form.change}
                        // A change made during the save would pass for saved without having been sent.
                        disabled={!isEditable || isSaving}
                        isHighlighted={expected.id === highlightedId}
                      />
                    ))}
                  </div>
                )}
              </section>
            )
          })}
        </div>
      )}
    </SideModal>
  )
}

/**
 * Expects the score as a percentage already chosen for the scope: the same number is printed
 * before the % sign and fills the progress bar, without rounding.
 */
function MemberHeader({ member, score }: { member: BoostCheckMember; score: number }) {
  return (
    <div className={styles.header}>
      <MemberIdentity
        nickname={
          <Typography type="m-strong" truncate>
            {member.nickname}
          </Typography>
        }
        characterClass={member.class}
        avatar={<UserAvatar user={member} size="m" aria-hidden />}
      />
      <div className={styles.score}>
        <Typography type="l-strong" color="accent">
          {score}%
        </Typography>
        <Progress value={score} />
      </div>
    </div>
  )
}
