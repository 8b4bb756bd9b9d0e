/*
 * Lists an event's parties by division and marks the viewer's own. The full groups, read from the
 * event query, give the total and the layout, while the rows come from a cut made by
 * `pickHeroParties`. With no parties at all, a list of the empty divisions takes the place of the
 * rows.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { eventQuery } from '@/api/queries/events'
import type { DivisionParty } from '@/api/records/event'
import { useCurrentUser } from '@/hooks/useCurrentUser'
import { cx } from '@/utils/cx'
import banner from '../banner.module.css'
import { divisionLabel, divisionNumeral, EVENT_DIVISION_TIERS, partyTypeIconUrl } from '../divisionTiers'
import styles from './HeroRoster.module.css'
import { HERO_PARTY_LIMIT, HERO_SINGLE_COLUMN_MAX, isOwnEntry, pickHeroParties, rosterGroups } from './roster'

export function HeroRoster({ eventId }: { eventId: number }) {
  const { t } = useTranslation()
  // Undefined for a viewer without a party; then no entry counts as their own and the cut is
  // simply the first ten.
  const ownPartyId = useCurrentUser().user?.party?.id
  // The query's data is undefined until the event has been read. `rosterGroups` accepts that, so
  // there is no separate loading branch.
  const groups = rosterGroups(useQuery(eventQuery(eventId)).data)
  // Counted before the cut: of 13 parties the caption says 13, ten entries are picked and the
  // closing line speaks of 3 more.
  const total = groups.flatMap((group) => group.parties).length
  // Five parties in one division get the single column; six, or three and two in separate
  // divisions, do not.
  const isSingleColumn = groups.length === 1 && total <= HERO_SINGLE_COLUMN_MAX

  return (
    <div className={styles.roster}>
      <p className={banner.caption}>
        {t('events.hero.parties_title')} {total > 0 && <span className={styles.total}>{total}</span>}
      </p>
      {total === 0 && (
        <ul className={styles.vacant} aria-label={t('events.hero.no_parties')}>
          {EVENT_DIVISION_TIERS.map((tier) => (
            <li key={tier} className={styles.group}>
              <span className={styles.numeral}>{divisionNumeral(tier)}</span>
              <span className={styles.vacancy}>{t('events.hero.division_empty')}</span>
            </li>
          ))}
        </ul>
      )}
      {pickHeroParties(groups, ownPartyId, HERO_PARTY_LIMIT).map(({ tier, parties }) => (
        <div key={tier} className={styles.group}>
          {groups.length > 1 && <span className={styles.numeral}>{divisionNumeral(tier)}</span>}
          <ul className={cx(styles.parties, isSingleColumn && styles.single)} aria-label={divisionLabel(tier, t)}>
            {parties.map((entry) => (
              <RosterParty key={entry.id} entry={entry} isOwn={isOwnEntry(entry, ownPartyId)} />
            ))}
          </ul>
        </div>
      ))}
      {total > HERO_PARTY_LIMIT && (
        <p className={styles.more}>{t('events.hero.more_parties', { count: total - HERO_PARTY_LIMIT })}</p>
      )}
    </div>
  )
}

/**
 * An entry can come without its party record and then draws no row. The icon's alt text is empty
 * because the party's title stands right beside it.
 */
function RosterParty({ entry: { party }, isOwn }: { entry: DivisionParty; isOwn: boolean }) {
  const { t } = useTranslation()
  if (!party) return null
  const icon = partyTypeIconUrl(party)
  return (
    <li className={cx(styles.party, isOwn && styles.own)} title={isOwn ? t('events.hero.your_party') : undefined}>
      {icon && <img src={icon} alt="" className={styles.icon} />}
      <span className={styles.name}>{party.title}</span>
    </li>
  )
}
