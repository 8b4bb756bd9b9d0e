/*
 * Dialog for submitting a contribution to a budget: an amount, a proof as image or link, and an
 * optional note. The values are checked against contributionSchema and then sent through
 * useContribute together with the id of the budget. The size and length limits given to the
 * uploader come from the same module as the schema.
 */
import { Currency } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { Budget } from '@/api/records/budget'
import { BoundCombinedSelect } from '@/components/form/BoundCombinedSelect'
import { BoundFileUploader } from '@/components/form/BoundFileUploader'
import { BoundTextarea } from '@/components/form/BoundTextarea'
import { FormSideModal } from '@/components/form/FormSideModal'
import { IconCoins } from '@/components/icons/IconCoins'
import { contributionSchema, SCREENSHOT_LINK_MAX_LENGTH, SCREENSHOT_MAX_BYTES, type ContributionValues } from './forms'
import { useContribute } from './useBudgetMutations'
import { useCurrencyOptions } from './useCurrencyOptions'

interface ContributeModalProps {
  open: boolean
  onClose: () => void
  /** The one that is contributed to. */
  budget: Budget | undefined
}

/**
 * The currency starts as the budget's own, or Adena while there is no budget, and its select is
 * disabled: a contribution is made in the unit of its budget. It is there to be read, as the
 * request carries no currency.
 */
export function ContributeModal({ budget, ...dialog }: ContributeModalProps) {
  const { t } = useTranslation()
  const currencyOptions = useCurrencyOptions()
  // The request, its toasts and the refresh of the budget's contributions all sit in this
  // mutation; the dialog just feeds it.
  const contribution = useContribute()

  // Awaiting the mutation lets a failure reach the form as a rejected promise. With no budget
  // nothing is sent and the promise simply resolves.
  async function submit(values: ContributionValues) {
    // The id is read at submit time from the budget prop and sits beside the form values, none of
    // which is called budgetId, so the spread can't overwrite it.
    if (budget) await contribution.mutateAsync({ budgetId: budget.id, ...values })
  }

  return (
    <FormSideModal<ContributionValues>
      {...dialog}
      size="m"
      icon={<IconCoins />}
      title={t('clan_budget.contribute')}
      submitLabel={t('clan_budget.actions.submit_contribution')}
      initialValues={{
        amount: '',
        currencyUnit: budget?.currencyUnit ?? Currency.ADENA,
        note: '',
        screenshot: [],
        screenshotLink: '',
      }}
      validationSchema={contributionSchema}
      onSubmit={submit}
    >
      <BoundCombinedSelect<ContributionValues>
        selectName="currencyUnit"
        inputName="amount"
        formatNumber
        showAvatar
        selectDisabled
        options={currencyOptions}
        label={t('clan_budget.form.amount')}
        inputPlaceholder={t('clan_budget.form.amount_placeholder')}
      />
      <BoundFileUploader<ContributionValues>
        name="screenshot"
        linkName="screenshotLink"
        label={t('clan_budget.form.screenshot')}
        accept="image/*"
        maxSize={SCREENSHOT_MAX_BYTES}
        linkMaxLength={SCREENSHOT_LINK_MAX_LENGTH}
      />
      <BoundTextarea<ContributionValues>
        name="note"
        rows={2}
        label={t('clan_budget.form.note')}
        placeholder={t('clan_budget.form.note_placeholder')}
      />
    </FormSideModal>
  )
}
