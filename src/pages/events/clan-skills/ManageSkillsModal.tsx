/*
 * Lets the user set how many charges of each clan skill their own party brings to a division. The
 * stored counts are fetched while the form is open and fill one number field for each skill passed
 * in. Until both the party and its counts are known, a loader or an error takes the place of the
 * fields and the footer stays hidden. Submitting passes the counts on display, the skill types and
 * the form's `over` function to the save hook, which does the merging and writing.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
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
import { useCurrentUser } from '@/hooks/useCurrentUser'
import { skillCountsQuery, toSkillCounts, useSaveSkillCounts } from './skillCounts'

/**
 * The message key in `COUNT_RULES` spells out nine, so a different limit needs a different message
 * too.
 */
const MAX_CHARGES = 9
const COUNT_RULES = [min(0, 'common.validation.min_zero'), max(MAX_CHARGES, 'common.validation.max_nine')]

interface ManageSkillsModalProps {
  open: boolean
  onClose: () => void
  divisionId: number
  /**
   * The skill's type is the field name, so each type may occur once here; two skills of one type
   * would share a field.
   */
  skills: readonly ClanSkill[]
}

export function ManageSkillsModal({ open, onClose, divisionId, skills }: ManageSkillsModalProps) {
  const { t } = useTranslation()
  const partyId = useCurrentUser().user?.party?.id
  const counts = useQuery({ ...skillCountsQuery(divisionId, partyId), enabled: open })
  // Bundles what the save needs, so one falsy check covers the body, the footer and the submit
  // handler.
  const shown = counts.data && partyId !== undefined && { divisionId, partyId, counts: counts.data }
  const save = useSaveSkillCounts()
  const types = skills.map(({ type }) => type)

  function body() {
    if (!shown) {
      if (counts.isFetching) return <LoadingState title={t('common.states.loading')} />
      // Without a party the query has `skipToken` in place of a fetch function, so a retry could
      // load nothing and the button is left out.
      const retry = partyId !== undefined && (
        <Button variant="secondary" size="s" onClick={() => counts.refetch()}>
          {t('common.page_error.retry')}
        </Button>
      )
      return <EmptyState icon={<IconWarning />} title={t('division.skills_load_error')} action={retry} />
    }
    return skills.map(({ id, type, title, imageUrl }) => (
      <BoundNumberField<SkillCountsInput>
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
    <FormSideModal<SkillCountsInput>
      open={open}
      onClose={onClose}
      title={t('division.manage_skills_modal.title')}
      icon={<IconWizardHat />}
      submitLabel={t('common.actions.save')}
      hideFooter={!shown}
      initialValues={toSkillCounts(counts.data, types)}
      validationSchema={Object.fromEntries(types.map((type) => [type, COUNT_RULES]))}
      onSubmit={async (_values, { over }) => shown && save.mutateAsync({ ...shown, types, over })}
    >
      {body()}
    </FormSideModal>
  )
}
