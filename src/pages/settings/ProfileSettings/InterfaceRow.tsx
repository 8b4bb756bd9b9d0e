/*
 * Lets the user choose the language and the scale of the interface. There is no form and no save
 * button: each choice goes straight to the hook that owns the setting, and the hook's current
 * value comes back as the selected option.
 */
import { useTranslation } from 'react-i18next'
import { SelectField } from '@/components/SelectField/SelectField'
import { useAppScale } from '@/hooks/useAppScale'
import { useLanguage } from '@/hooks/useLanguage'
import { assetUrls } from '@/utils/assets'
import styles from './ProfileSettings.module.css'
import { SettingsRow } from './SettingsRow'

export function InterfaceRow() {
  const { t } = useTranslation()
  // The language code is the option's value and also picks its label and flag, so a new language
  // needs a translation key and a flag asset. An empty choice is ignored.
  const { currentLanguage, availableLanguages, changeLanguage } = useLanguage()
  // The select works with strings, so factors are converted on the way in and back with `Number`.
  // Labels are rounded because of floating point: 1.1 * 100 gives 110.00000000000001, shown as
  // 110%.
  const { scale, setScale, options } = useAppScale()

  return (
    <SettingsRow
      id="interface"
      title={t('profile_settings.preferences.title')}
      description={t('profile_settings.preferences.description')}
    >
      <div className={styles.fields}>
        <SelectField
          label={t('profile_settings.preferences.language')}
          options={availableLanguages.map(({ code }) => ({
            value: code,
            label: t(`profile_settings.preferences.languages.${code}`),
            avatar: { src: assetUrls.flag[code] },
          }))}
          value={currentLanguage}
          onChange={(code) => code && void changeLanguage(code)}
        />
        <SelectField
          label={t('profile_settings.preferences.scale')}
          helperText={t('profile_settings.preferences.scale_hint')}
          options={options.map((factor) => ({ value: String(factor), label: `${Math.round(factor * 100)}%` }))}
          value={String(scale)}
          onChange={(factor) => factor && setScale(Number(factor))}
        />
      </div>
    </SettingsRow>
  )
}
