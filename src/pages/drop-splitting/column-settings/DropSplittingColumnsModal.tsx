/*
 * Shows a side modal with a form that switches the factors of the split on or off and sets the
 * class bonuses. The saved settings come from a query, toFormValues turns them into initial
 * values, and the fields edit those by name until the save mutation sends them. The switches are
 * drawn from DROP_SPLIT_FACTORS, the list toFormValues also walks, so each switch finds a value
 * under its key.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { BoundSwitch } from '@/components/form/BoundSwitch'
import { FormSideModal } from '@/components/form/FormSideModal'
import { IconSliders } from '@/components/icons/IconSliders'
import { Typography } from '@/components/Typography/Typography'
import { DROP_SPLIT_FACTORS } from '../method'
import { columnSettingsQuery, useSaveColumnSettings } from '../queries'
import { ClassBonusFields } from './ClassBonusFields'
import { type ColumnsFormValues, toFormValues } from './columnsForm'
import styles from './DropSplittingColumnsModal.module.css'

export function DropSplittingColumnsModal({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useTranslation()
  // Each opening reads them again: another leader may have changed them since the page was opened.
  const { data: settings = {} } = useQuery({ ...columnSettingsQuery, enabled: open })
  // The submit handler hands on `over` and leaves the form's first argument aside. mutateAsync
  // returns a promise, which mutate doesn't, so the form can wait for the save and notice when it
  // fails.
  const save = useSaveColumnSettings()

  // Until the settings arrive they are an empty object, which toFormValues reads as each factor
  // switched on and no class bonus. The chosen classes come from the live form values, so picking
  // a class adds its row before anything is saved.
  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      size="l"
      icon={<IconSliders />}
      title={t('drop_splitting.columns.title')}
      submitLabel={t('common.actions.save')}
      initialValues={toFormValues(settings)}
      onSubmit={(_, { over }) => save.mutateAsync({ over })}
    >
      {({ values }) => (
        <>
          <Typography type="s-body" color="secondary" tag="p">
            {t('drop_splitting.columns.hint')}
          </Typography>
          <Typography type="s-midi" color="accent" tag="p" className={styles.formula}>
            {t('drop_splitting.columns.formula')}
          </Typography>
          <div className={styles.factors}>
            {DROP_SPLIT_FACTORS.map(({ key, labelKey }) => (
              <div key={key} className={styles.factor}>
                <BoundSwitch<ColumnsFormValues> name={key} label={t(labelKey)} />
                <Typography type="xs-body" color="tertiary" tag="p">
                  {t(`drop_splitting.columns.desc.${key}`)}
                </Typography>
              </div>
            ))}
          </div>
          <Typography type="s-body" color="secondary" tag="p">
            {t('drop_splitting.columns.gold')}
          </Typography>
          <ClassBonusFields chosen={values.classBonusClasses} />
        </>
      )}
    </FormSideModal>
  )
}
