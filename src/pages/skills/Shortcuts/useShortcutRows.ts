/*
 * Loads the three kinds of skills and maps them to shortcut rows. Leadership is offered all kinds,
 * everyone else party skills only, while the known set holds whatever the queries returned.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { clanSkillsSettingsQuery, partySkillsQuery, personalSkillsQuery } from '@/api/queries/skills'
import { isClanLeadership } from '@/store/roles'
import { selectActive, selectActiveInEvents } from '../queries'
import { clanSkillRow, timerRow } from './shortcutRows'

export function useShortcutRows() {
  // The function itself is passed as initializer, so the role is read once per mount and stays
  // fixed until then.
  const [isLeadership] = useState(isClanLeadership)
  // Disabling a query stops the fetch, but data already in the cache is still returned. That is
  // why the role is checked again below.
  const clanSkills = useQuery({ ...clanSkillsSettingsQuery(), select: selectActiveInEvents, enabled: isLeadership })
  const partySkills = useQuery({ ...partySkillsQuery(), select: selectActive })
  const personalSkills = useQuery({ ...personalSkillsQuery(), enabled: isLeadership })

  const clan = (clanSkills.data ?? []).map(clanSkillRow)
  const party = (partySkills.data ?? []).map((skill) => timerRow('party', skill))
  const allPersonal = personalSkills.data?.data ?? []
  // Inactive personal skills are not offered, yet they stay in the known set, since a binding they
  // still hold can cause a conflict that needs a name.
  const personal = allPersonal.filter((skill) => skill.isActive).map((skill) => timerRow('personal', skill))

  return {
    isLoading: clanSkills.isLoading || partySkills.isLoading || personalSkills.isLoading,
    // Other pages fill the same cache entries for every role.
    offered: isLeadership ? { clan, party, personal } : { clan: [], party, personal: [] },
    /** Every skill that a conflict warning can name. */
    known: [...clan, ...party, ...allPersonal.map((skill) => timerRow('personal', skill))],
  }
}
