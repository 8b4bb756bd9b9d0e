/*
 * Edits the clan's name, logo and currency in a side modal. The stored setting is converted to
 * form values for display, and on submit the changes are applied to the setting that saveSetting
 * supplies, then converted back. Conversions, limits and validation rules live in clanDataForm, so
 * this component only connects fields, mutation and modal. Field names must match the keys of
 * ClanDataValues.
 */
import { SettingType } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { settingsQuery } from '@/api/queries/settings'
import { queryKeys } from '@/api/queryKeys'
import type { ClanSetting } from '@/api/records/setting'
import { saveSetting } from '@/api/saveSetting'
import { BoundMediaLibraryImageField } from '@/components/form/BoundMediaLibraryImageField'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import styles from './clanData.module.css'
import { CLAN_DATA_RULES, type ClanDataValues, GOLD_NAME_MAX_LENGTH, toClanData, toFormValues } from './clanDataForm'
import { ClanLogoField } from './ClanLogoField'

interface ClanDataModalProps {
  open: boolean
  onClose: () => void
  /**
   * Fills the form's initial values only; saving starts from the stored setting and not from this
   * prop.
   */
  setting: ClanSetting<'CLAN_DATA'>
}

export function ClanDataModal({ open, onClose, setting }: ClanDataModalProps) {
  const { t } = useTranslation()

  // After a save both the settings list and the current user's query are invalidated, so views
  // reading either one fetch the new clan data.
  const save = useMutationWithToast({
    // Takes the form's over function and not its finished values. saveSetting passes in the stored
    // setting, toFormValues turns it into form shape, over produces the values to keep from it,
    // and toClanData converts those back. That is why onSubmit ignores its first argument: saving
    // those values directly would bypass the stored setting. It returns mutateAsync's promise,
    // which rejects on failure, so the form can follow the outcome.
    mutationFn: ({ over }: Pick<FormSave<ClanDataValues>, 'over'>) =>
      saveSetting(SettingType.CLAN_DATA, (stored) => toClanData(over(toFormValues(stored)))),
    invalidates: [settingsQuery.queryKey, queryKeys.me],
    success: 'settings.clan_data.update_success',
    failure: 'settings.clan_data.update_error',
  })

  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      size="m"
      title={t('settings.clan_data.modal_title')}
      submitLabel={t('common.actions.save')}
      initialValues={toFormValues(setting.meta)}
      validationSchema={CLAN_DATA_RULES}
      onSubmit={(_values, { over }) => save.mutateAsync({ over })}
    >
      <BoundTextField<ClanDataValues>
        name="clanName"
        label={t('settings.clan_data.fields.clan_name')}
        placeholder={t('settings.clan_data.placeholders.clan_name')}
      />
      <ClanLogoField name="clanLogo" label={t('settings.clan_data.fields.clan_logo')} />
      <div className={styles.currency}>
        <Typography tag="h3" type="m-strong">
          {t('settings.clan_data.currency_title')}
        </Typography>
        <Typography tag="p" type="s-body" color="tertiary">
          {t('settings.clan_data.currency_hint')}
        </Typography>
        <div className={styles.currencyFields}>
          <BoundMediaLibraryImageField<ClanDataValues>
            name="goldIcon"
            label={t('settings.clan_data.fields.gold_icon')}
          />
          <BoundTextField<ClanDataValues>
            name="goldName"
            label={t('settings.clan_data.fields.gold_name')}
            placeholder="Gold"
            maxLength={GOLD_NAME_MAX_LENGTH}
          />
        </div>
      </div>
    </FormSideModal>
  )
}
