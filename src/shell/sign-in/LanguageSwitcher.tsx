/*
 * Shows the flag of the current language as a button that opens a menu of the available ones, with
 * the list and the change itself coming from `useLanguage`.
 */
import { useTranslation } from 'react-i18next'
import { Menu } from '@/components/Menu/Menu'
import { useLanguage } from '@/hooks/useLanguage'
import { assetUrls } from '@/utils/assets'
import styles from './SignIn.module.css'

export function LanguageSwitcher() {
  const { t } = useTranslation()
  const { availableLanguages, currentLanguage, changeLanguage, getLanguageInfo } = useLanguage()

  // The flags in the menu have an empty `alt` because the language's own name stands beside them
  // as the label.
  const items = availableLanguages.map(({ code, nativeName }) => ({
    label: nativeName,
    startIcon: <img src={assetUrls.flag[code]} alt="" className={styles.menuFlag} />,
    selected: code === currentLanguage,
    onClick: () => void changeLanguage(code),
  }))

  return (
    <Menu position="bottom-end" items={items}>
      <button
        type="button"
        className={styles.languageButton}
        aria-label={t('sign_in.change_language')}
        aria-haspopup="menu"
      >
        <img src={assetUrls.flag[currentLanguage]} alt={getLanguageInfo(currentLanguage)?.nativeName} />
      </button>
    </Menu>
  )
}
