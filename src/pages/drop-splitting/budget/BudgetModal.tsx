/*
 * One dialog serves both creating and editing a budget, and the presence of the budget prop
 * switches between the two. The form starts from budgetValues, is checked against budgetSchema and
 * on submit goes to the save mutation, which makes the same choice between create and update.
 * Field names must match the keys of BudgetValues, as they link inputs, rules and the request.
 */
import { BudgetStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { Budget } from '@/api/records/budget'
import { BoundCombinedSelect } from '@/components/form/BoundCombinedSelect'
import { BoundDatepickerField } from '@/components/form/BoundDatepickerField'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextarea } from '@/components/form/BoundTextarea'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { IconCoins } from '@/components/icons/IconCoins'
import { currentDate, startOfDay } from '@/utils/dates'
import { lowerCase } from '@/utils/text'
import styles from './BudgetModal.module.css'
import { budgetSchema, budgetValues, type BudgetValues } from './forms'
import { useSaveBudget } from './useBudgetMutations'
import { useCurrencyOptions } from './useCurrencyOptions'

/**
 * The open and onClose props are handed on to the side modal untouched.
 */
interface BudgetModalProps {
  open: boolean
  onClose: () => void
  /** None for a new budget. */
  budget?: Budget
}

/**
 * Two fields depend on the mode. The currency can be chosen for a new budget but is locked on an
 * existing one, in line with budgetUpdate, which sends no currency. The status select appears just
 * for an existing budget; a new one keeps the ACTIVE that budgetValues fills in, and budgetInput
 * leaves it out of the request. The earliest day the datepicker offers is today, taken at its
 * start so that today itself can still be picked.
 */
export function BudgetModal({ budget, ...dialog }: BudgetModalProps) {
  const { t } = useTranslation()
  const currencyOptions = useCurrencyOptions()
  // Its promise is returned from onSubmit, so the form can wait for the outcome. The form's over
  // function travels along because the mutation applies it to a more recent record than the one
  // shown here.
  const save = useSaveBudget()

  return (
    <FormSideModal
      {...dialog}
      size="m"
      icon={<IconCoins />}
      title={t(budget ? 'clan_budget.edit_budget' : 'clan_budget.create_budget')}
      submitLabel={t(budget ? 'common.actions.save' : 'common.actions.create')}
      initialValues={budgetValues(budget)}
      validationSchema={budgetSchema}
      onSubmit={(values, { over }) => save.mutateAsync({ budget, values, over })}
    >
      <BoundTextField<BudgetValues>
        name="title"
        label={t('clan_budget.form.title')}
        placeholder={t('clan_budget.form.title_placeholder')}
      />
      <BoundTextarea<BudgetValues>
        name="description"
        rows={3}
        label={t('clan_budget.form.description')}
        placeholder={t('clan_budget.form.description_placeholder')}
      />
      <BoundCombinedSelect<BudgetValues>
        selectName="currencyUnit"
        inputName="targetAmount"
        formatNumber
        showAvatar
        selectDisabled={budget !== undefined}
        options={currencyOptions}
        label={t('clan_budget.form.target_amount')}
        inputPlaceholder={t('clan_budget.form.target_amount_placeholder')}
      />
      <div className={styles.row}>
        <BoundDatepickerField<BudgetValues>
          name="deadline"
          clearable
          minDate={startOfDay(currentDate())}
          label={t('clan_budget.form.deadline')}
        />
        {budget && (
          <BoundSelectField<BudgetValues>
            name="status"
            label={t('clan_budget.form.status')}
            placeholder={t('clan_budget.form.status_placeholder')}
            options={Object.values(BudgetStatus).map((value) => ({
              value,
              label: t(`clan_budget.status.${lowerCase(value)}`),
            }))}
          />
        )}
      </div>
    </FormSideModal>
  )
}
