import { Currency } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { BoundCombinedSelect } from '@/components/form/BoundCombinedSelect'
import { BoundFileUploader } from '@/components/form/BoundFileUploader'
import { BoundTextarea } from '@/components/form/BoundTextarea'
import { FormSideModal } from '@/components/form/FormSideModal'
import { IconCoins } from '@/components/icons/IconCoins'
import { contributionSchema, SCREENSHOT_LINK_MAX_LENGTH, SCREENSHOT_MAX_BYTES, type ContributionValues } from './forms'
import { useCurrencyOptions } from './useCurrencyOptions'

interface ContributeModalProps {
  open: boolean
  onClose: () => void
  onSubmit: (values: ContributionValues) => Promise<unknown>
  currencyUnit?: Currency
  isSubmitting: boolean
}

export function ContributeModal({ currencyUnit = Currency.ADENA, isSubmitting, ...dialog }: ContributeModalProps) {
  const { t } = useTranslation()
  const currencyOptions = useCurrencyOptions()

  return (
    <FormSideModal<ContributionValues>
      {...dialog}
      size="m"
      icon={<IconCoins />}
      title={t('clan_budget.contribute')}
      submitLabel={t('clan_budget.actions.submit_contribution')}
      initialValues={{ amount: '', currencyUnit, note: '', screenshot: [], screenshotLink: '' }}
      validationSchema={contributionSchema}
      isLoading={isSubmitting}
    >
      <BoundCombinedSelect
        selectName="currencyUnit"
        inputName="amount"
        formatNumber
        showAvatar
        selectDisabled
        options={currencyOptions}
        label={t('clan_budget.form.amount')}
        inputPlaceholder={t('clan_budget.form.amount_placeholder')}
      />
      <BoundFileUploader
        name="screenshot"
        linkName="screenshotLink"
        label={t('clan_budget.form.screenshot')}
        accept="image/*"
        maxSize={SCREENSHOT_MAX_BYTES}
        linkMaxLength={SCREENSHOT_LINK_MAX_LENGTH}
      />
      <BoundTextarea
        name="note"
        rows={2}
        label={t('clan_budget.form.note')}
        placeholder={t('clan_budget.form.note_placeholder')}
      />
    </FormSideModal>
  )
}
