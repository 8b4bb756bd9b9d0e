import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { clanEventDivisionsApi } from '@/api/clanEventDivisions'
import { queryKeys } from '@/api/queryKeys'
import type { SkillCountsInput } from '@/api/records/event'
import type { ClanSkill } from '@/api/records/skill'
import { Button } from '@/components/Button/Button'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { BoundNumberField } from '@/components/form/BoundNumberField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { max, min } from '@/components/form/rules'
import { IconWarning } from '@/components/icons/IconWarning'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useCurrentUser } from '@/hooks/useCurrentUser'

const MAX_CHARGES = 9
const COUNT_RULES = [min(0, 'common.validation.min_zero'), max(MAX_CHARGES, 'common.validation.max_nine')]

interface ManageSkillsModalProps {
  open: boolean
  onClose: () => void
  divisionId: number
  skills: readonly ClanSkill[]
}

export function ManageSkillsModal({ open, onClose, divisionId, skills }: ManageSkillsModalProps) {
  const { t } = useTranslation()
  const partyId = useCurrentUser().user?.party?.id
  const params = { id: divisionId, partyId: partyId ?? '' }
  const countsKey = queryKeys.clanEventDivisions.party(divisionId, partyId)

  const counts = useQuery({
    queryKey: countsKey,
    queryFn: () => clanEventDivisionsApi.getParty({ params }),
    enabled: open && partyId !== undefined,
  })

  const save = useMutationWithToast({
    mutationFn: (body: SkillCountsInput) => clanEventDivisionsApi.updateParty({ params, body }),
    invalidates: [queryKeys.clanEventDivisions.detail(divisionId), countsKey],
    success: 'division.skills_updated',
    failure: 'division.skills_update_error',
  })

  const bySkill = <Value,>(valueOf: (skill: ClanSkill) => Value) =>
    Object.fromEntries(skills.map((skill) => [skill.type, valueOf(skill)]))

  function body() {
    if (!counts.data) {
      if (counts.isFetching) return <LoadingState title={t('common.states.loading')} />
      const retry = partyId !== undefined && (
        <Button variant="secondary" size="s" onClick={() => counts.refetch()}>
          {t('common.page_error.retry')}
        </Button>
      )
      return <EmptyState icon={<IconWarning />} title={t('division.skills_load_error')} action={retry} />
    }
    return skills.map(({ id, type, title, imageUrl }) => (
      <BoundNumberField
        key={id}
        name={type}
        label={t('division.manage_skills_modal.enter_count_of', { skill: title })}
        placeholder="0"
        min={0}
        max={MAX_CHARGES}
        precision={0}
        avatar={{ src: imageUrl, text: title, shape: 'square' }}
      />
    ))
  }

  return (
    <FormSideModal<Record<string, number | undefined>>
      open={open}
      onClose={onClose}
      title={t('division.manage_skills_modal.title')}
      icon={<IconWizardHat />}
      submitLabel={t('common.actions.save')}
      hideFooter={!counts.data}
      isLoading={save.isPending}
      initialValues={bySkill(({ type }) => counts.data?.skills?.find((entry) => entry.type === type)?.count ?? 0)}
      validationSchema={bySkill(() => COUNT_RULES)}
      reads={[counts]}
      onSubmit={(values) => save.mutateAsync(bySkill(({ type }) => Math.round(values[type] ?? 0)))}
    >
      {body()}
    </FormSideModal>
  )
}
