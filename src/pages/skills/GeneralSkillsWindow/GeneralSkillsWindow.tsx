/*
 * Shows the general skills section in a separate window. SeparateWindow gets the pair of functions
 * that read and save this window's own settings, and passes the section its props through the
 * render function.
 */
import { useTranslation } from 'react-i18next'
import { getGeneralSkillsWindowConfig, saveGeneralSkillsWindowConfig } from '@/store/overlaySettings'
import { SeparateWindow } from '../overlay/SeparateWindow'
import { GeneralSkillsSection } from '../sections/GeneralSkillsSection'

export function GeneralSkillsWindow() {
  const { t } = useTranslation()
  return (
    <SeparateWindow
      kind="general"
      title={t('skills.general_skills.title')}
      readConfig={getGeneralSkillsWindowConfig}
      saveConfig={saveGeneralSkillsWindowConfig}
    >
      {(section) => <GeneralSkillsSection {...section} />}
    </SeparateWindow>
  )
}
