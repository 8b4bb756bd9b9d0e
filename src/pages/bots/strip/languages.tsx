/*
 * Gives the chips their shared language pieces: flag, name, note and menu items. Lower-cased
 * BotLanguage values serve as keys for both flag images and translations, so a new language needs
 * an entry in each.
 */
import { BotLanguage } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import { useTranslation } from 'react-i18next'
import type { MenuItemData } from '@/components/Menu/Menu'
import { assetUrls } from '@/utils/assets'
import { lowerCase } from '@/utils/text'
import styles from './strip.module.css'

export function LanguageFlag({ language }: { language: BotLanguage }) {
  return <img src={assetUrls.flag[lowerCase(language)]} alt="" className={styles.flag} />
}

/**
 * Starts with its own separator, so it belongs after other text on the line.
 */
export function LanguageNote({ language, asClan }: { language: BotLanguage; asClan?: boolean }) {
  const { t } = useTranslation()
  return (
    <>
      {' · '}
      <LanguageFlag language={language} /> {t(`settings.telegram_bot_page.writes.${lowerCase(language)}`)}
      {asClan && ` ${t('settings.telegram_bot_page.as_clan_suffix')}`}
    </>
  )
}

export const languageName = (language: BotLanguage, t: TFunction) =>
  t(`profile_settings.preferences.languages.${lowerCase(language)}`)

/**
 * Makes one item per BotLanguage value, in the enum's order. A null selection matches none of
 * them, so nothing is ticked.
 */
export function languageItems(
  selected: BotLanguage | null,
  onChoose: (language: BotLanguage) => void,
  t: TFunction,
): MenuItemData[] {
  return Object.values(BotLanguage).map((language) => ({
    label: languageName(language, t),
    startIcon: <LanguageFlag language={language} />,
    selected: language === selected,
    onClick: () => onChoose(language),
  }))
}
