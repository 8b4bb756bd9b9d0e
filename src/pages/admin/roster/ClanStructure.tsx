/*
 * Shows a clan's people by leadership, parties and those left free, with a search and a switch for
 * online people only. The structure is built from all users first and filtered afterwards, so the
 * party and free totals in the toolbar don't move with the filters. The switch hides people,
 * whereas the search picks sections and highlights matches. The sections draw people through one
 * shared function, which applies visibility and highlighting alike everywhere.
 */
import { ClientType } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { TenantUser } from '@/api/records/tenant'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconUsers } from '@/components/icons/IconUsers'
import { SearchField } from '@/components/SearchField/SearchField'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { Typography } from '@/components/Typography/Typography'
import { OnlineClientCounts } from '../presence/OnlineClients'
import { OnlineDot } from '../presence/OnlineDot'
import { buildClanStructure, mainLineUp } from './buildClanStructure'
import styles from './ClanStructure.module.css'
import { FreeSection, PartySection, type RenderPerson } from './PartySection'
import type { PersonHandlers } from './PersonCard'
import { PersonRow } from './PersonRow'

/**
 * Whatever isn't the user list is collected as handlers and passed on to each person's row.
 */
export function ClanStructure({ users, ...handlers }: PersonHandlers & { users: readonly TenantUser[] }) {
  const { t } = useTranslation()
  const [search, setSearch] = useState('')
  const [isOnlineOnly, setOnlineOnly] = useState(false)
  const query = search.trim().toLowerCase()

  // False for an empty search, so that nobody is highlighted then. Otherwise nickname and login
  // are compared together and without regard to case: "WREN" finds the nickname "Wren".
  const matches = ({ nickname, login }: TenantUser) =>
    query !== '' && `${nickname} ${login}`.toLowerCase().includes(query)
  // Looks only at the switch. The search has no say here, so the companions of a person found stay
  // visible in their party.
  const isVisible = (person: TenantUser) => !isOnlineOnly || person.isOnline
  // Both conditions must hold for the same person. With the switch on, a party whose only match is
  // offline is left out, even if others in it are online.
  const passes = (person: TenantUser) => isVisible(person) && (query === '' || matches(person))
  // Somebody connected from both kinds counts in both, so the two numbers can add up to more than
  // the people online.
  const connectedFrom = (kind: ClientType) => users.filter(({ onlineClients }) => onlineClients.includes(kind)).length

  const structure = buildClanStructure(users)
  // A search keeps a party whole, so that the person found is seen among their people.
  const parties = structure.parties.filter((party) => [...mainLineUp(party), ...party.reserve].some(passes))
  // Leadership and free people are filtered one by one, unlike parties, which stay or go as a
  // whole.
  const leadership = structure.leadership.filter(passes)
  const free = structure.free.filter(passes)
  // Needs an active filter, so the message about an empty result isn't shown merely because a clan
  // has no people.
  const isFilteredOut = (query !== '' || isOnlineOnly) && parties.length + leadership.length + free.length === 0

  // Gives false for a hidden person, which React draws as nothing. The callers can therefore map
  // over whole lists without filtering them.
  const renderPerson: RenderPerson = (person, place) =>
    isVisible(person) && (
      <PersonRow key={person.id} person={person} highlighted={matches(person)} {...place} {...handlers} />
    )

  // When search and switch are both active and nothing is left, the text for an empty search wins.
  return (
    <>
      <div className={styles.toolbar}>
        <div className={styles.stats}>
          <span>
            <b>{users.length}</b> {t('admin.clan.stats.people')}
          </span>
          <Tooltip
            content={
              <OnlineClientCounts desktop={connectedFrom(ClientType.DESKTOP)} web={connectedFrom(ClientType.WEB)} />
            }
          >
            <button
              type="button"
              aria-pressed={isOnlineOnly}
              className={styles.toggle}
              onClick={() => setOnlineOnly(!isOnlineOnly)}
            >
              <OnlineDot />
              <span>
                <b>{users.filter(({ isOnline }) => isOnline).length}</b> {t('admin.clan.stats.online')}
              </span>
            </button>
          </Tooltip>
          <span>
            <b>{structure.parties.length}</b> {t('admin.clan.stats.parties')}
          </span>
          <span>
            <b>{structure.free.length}</b> {t('admin.clan.stats.free')}
          </span>
        </div>
        <SearchField
          size="s"
          debounce={250}
          placeholder={t('admin.clan.search')}
          className={styles.search}
          onChange={setSearch}
        />
      </div>

      {leadership.length > 0 && (
        <section aria-label={t('admin.clan.leadership')} className={styles.leadership}>
          <Typography tag="h2" type="xs-strong" color="tertiary" uppercase>
            {t('admin.clan.leadership')}
          </Typography>
          <div className={styles.leaders}>{leadership.map((person) => renderPerson(person))}</div>
        </section>
      )}

      {isFilteredOut ? (
        <EmptyState icon={<IconUsers />} title={t(query ? 'admin.clan.empty_search' : 'admin.clan.nobody_online')} />
      ) : (
        <div className={styles.grid}>
          {parties.map((party) => (
            <PartySection key={party.id} party={party} isVisible={isVisible} renderPerson={renderPerson} />
          ))}
          {free.length > 0 && <FreeSection people={free} renderPerson={renderPerson} />}
        </div>
      )}
    </>
  )
}
