/*
 * Shows the party skills in a window of their own. SeparateWindow is given the functions that read
 * and save the configuration, and passes section props to its child function, which hands them on
 * to PartySkillsSection.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { partySkillsQuery } from '@/api/queries/skills'
import { getPartySkillsRouteConfig, savePartySkillsRouteConfig } from '@/store/overlaySettings'
import styles from '../overlay/overlay.module.css'
import { SeparateWindow } from '../overlay/SeparateWindow'
import { PartySkillsSection } from '../sections/PartySkillsSection'

export function PartySkillsWindowRoute() {
  const { t } = useTranslation()
  // Only the loading flag is used here. It is true for a first fetch without cached data, so later
  // refetches do not bring the notice back.
  const { isLoading } = useQuery(partySkillsQuery())
  return (
    <SeparateWindow
      kind="party"
      title={t('my_party.skills.title')}
      readConfig={getPartySkillsRouteConfig}
      saveConfig={savePartySkillsRouteConfig}
      editableInBrowser
    >
      {(section) => (
        <>
          {isLoading && <p className={styles.notice}>{t('common.states.loading')}</p>}
          <PartySkillsSection {...section} />
        </>
      )}
    </SeparateWindow>
  )
}
