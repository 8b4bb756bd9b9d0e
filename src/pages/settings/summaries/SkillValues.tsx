/*
 * Shows the active clan skills, the active personal skills and the user's assigned shortcuts as
 * tiles. The two skill lists come from queries and show cooldowns; the shortcuts come from the
 * local store and are matched against those queries and the party skills to get a title and
 * picture.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { clanSkillsSettingsQuery, partySkillsQuery, personalSkillsQuery } from '@/api/queries/skills'
import type { ClanSkill, PersonalSkill } from '@/api/records/skill'
import { getStoredUser } from '@/store/session'
import { getClanSkillShortcuts, getPartySkillShortcuts, getPersonalSkillShortcuts } from '@/store/shortcuts'
import { formatCooldown } from './formatCooldown'
import { PictureTile, TileGrid } from './TileGrid'

type Skill = ClanSkill | PersonalSkill

/**
 * Passed straight to `map` by both skill lists, so it must stay usable with the skill as its first
 * argument.
 */
const cooldownTile = ({ id, title, imageUrl, cooldown }: Skill) => (
  <PictureTile key={id} title={title} imageUrl={imageUrl} time={formatCooldown(cooldown)} />
)

/**
 * Three placeholders stand in while loading; afterwards the skills flagged as active clan events
 * remain.
 */
export function SkillsValue() {
  const { t } = useTranslation()
  const { data, isLoading } = useQuery(clanSkillsSettingsQuery())
  return (
    <TileGrid placeholders={isLoading ? 3 : 0} emptyText={t('settings.skills.no_active')}>
      {data?.data.filter((skill) => skill.isActiveClanEvent).map(cooldownTile)}
    </TileGrid>
  )
}

export function GeneralSkillsValue() {
  const { t } = useTranslation()
  const { data, isLoading } = useQuery(personalSkillsQuery())
  return (
    <TileGrid placeholders={isLoading ? 3 : 0} emptyText={t('skills.general_skills.empty')}>
      {data?.data.filter((skill) => skill.isActive).map(cooldownTile)}
    </TileGrid>
  )
}

/** A shortcut whose skill is gone gets no tile. */
function shortcutTiles(
  family: string,
  shortcuts: Partial<Record<string, string>>,
  findSkill: (name: string) => Skill | undefined,
) {
  // `flatMap` lets an entry give one tile or none. The family is part of the key because ids may
  // repeat between families: `party-3` and `personal-3` stay distinct in the joined list.
  return Object.entries(shortcuts).flatMap(([name, accelerator]) => {
    const skill = findSkill(name)
    return skill
      ? [
          <PictureTile
            key={`${family}-${name}`}
            title={skill.title}
            imageUrl={skill.imageUrl}
            accelerator={accelerator}
          />,
        ]
      : []
  })
}

export function ShortcutsValue() {
  const { t } = useTranslation()
  // Read once when the component mounts, so all later renders look up shortcuts for the same user.
  const [userId] = useState(() => getStoredUser()?.id)
  // Until a list has loaded, its lookups find nothing and that family has no tiles.
  const clan = useQuery(clanSkillsSettingsQuery()).data?.data
  const party = useQuery(partySkillsQuery()).data?.data
  const personal = useQuery(personalSkillsQuery()).data?.data

  // Clan shortcuts are stored under the skill's type, the other two under its id. Object keys are
  // strings, so "12" is turned into 12 before the strict comparison; without that no party or
  // personal skill would match.
  const tiles = [
    ...shortcutTiles('clan', getClanSkillShortcuts(userId), (type) => clan?.find((skill) => skill.type === type)),
    ...shortcutTiles('party', getPartySkillShortcuts(userId), (id) => party?.find((skill) => skill.id === Number(id))),
    ...shortcutTiles('personal', getPersonalSkillShortcuts(userId), (id) =>
      personal?.find((skill) => skill.id === Number(id)),
    ),
  ]
  return <TileGrid emptyText={t('settings.shortcuts.none_assigned')}>{tiles}</TileGrid>
}
