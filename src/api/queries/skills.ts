/*
 * Query options for the clan, party and personal skill lists, each pairing a cache key with a
 * fetch function.
 */
import { queryOptions } from '@tanstack/react-query'
import { fetchPartySkills } from '../partySkills'
import { fetchPersonalSkills } from '../personalSkills'
import { queryKeys } from '../queryKeys'
import { skillsApi } from '../skills'

/**
 * Shared by two queries with different keys, so the list is cached twice and refreshing one copy
 * leaves the other alone.
 */
const fetchClanSkills = () => skillsApi.getList({ query: {} })

export const clanSkillsQuery = () => queryOptions({ queryKey: queryKeys.skills, queryFn: fetchClanSkills })

/** The same list as the settings area keeps it. */
export const clanSkillsSettingsQuery = () =>
  queryOptions({ queryKey: queryKeys.skillsSettings, queryFn: fetchClanSkills })

export const partySkillsQuery = () => queryOptions({ queryKey: queryKeys.partySkills, queryFn: fetchPartySkills })

export const personalSkillsQuery = () =>
  queryOptions({ queryKey: queryKeys.personalSkills, queryFn: fetchPersonalSkills })
