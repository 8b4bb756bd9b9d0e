/*
 * Draws one party, or the people without one, as a section with a heading and rows. How a person
 * looks and whether they appear is decided by the function passed in; the sections only choose
 * order and tags. The order in a party is leader, deputy, main line-up, then reserve.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { TenantUser } from '@/api/records/tenant'
import { Status } from '@/components/Status/Status'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { mainLineUp, type StructureParty } from './buildClanStructure'
import styles from './ClanStructure.module.css'
import { ClassTile } from './ClassTile'
import { leadershipTag, type PersonPlace } from './personTag'

/**
 * The place is optional: only the leader and the deputy get one here, and the rest are drawn
 * without it.
 */
export type RenderPerson = (person: TenantUser, place?: PersonPlace) => ReactNode

interface PartySectionProps {
  party: StructureParty
  /**
   * Used for the reserve heading alone, since the rows are already hidden by the render function.
   */
  isVisible: (person: TenantUser) => boolean
  renderPerson: RenderPerson
}

/**
 * The counts under the title cover the whole party, also while some of its people are hidden. The
 * reserve count is left out when it is 0.
 */
export function PartySection({ party, isVisible, renderPerson }: PartySectionProps) {
  const { t } = useTranslation()
  const { title, icon, isActive, leader, deputy, main, reserve } = party
  // The leader shows their leadership tag if they have one and "PL" otherwise. The reserve heading
  // needs at least one visible person in reserve, or it would stand above nothing.
  return (
    <section aria-label={title} className={cx(styles.section, !isActive && styles.inactive)}>
      <div className={styles.header}>
        <ClassTile characterClass={icon} size={32} />
        <div className={styles.heading}>
          <Typography tag="h2" type="s-strong" truncate>
            {title}
          </Typography>
          <Typography type="xs-body" color="tertiary">
            {t('admin.clan.main_count', { count: mainLineUp(party).length })}
            {reserve.length > 0 && ` · ${t('admin.clan.reserve_count', { count: reserve.length })}`}
          </Typography>
        </div>
        {!isActive && <Status live={false}>{t('admin.clan.inactive')}</Status>}
      </div>
      <div className={styles.people}>
        {renderPerson(leader, { tag: leadershipTag(leader) ?? 'PL', lead: true })}
        {deputy && renderPerson(deputy, { tag: 'PSL' })}
        {main.map((person) => renderPerson(person))}
        {reserve.some(isVisible) && <div className={styles.reserve}>{t('admin.clan.reserve')}</div>}
        {reserve.map((person) => renderPerson(person))}
      </div>
    </section>
  )
}

/**
 * Expects people who are already filtered, so the number in its header is that of the list it was
 * given.
 */
export function FreeSection({ people, renderPerson }: { people: TenantUser[]; renderPerson: RenderPerson }) {
  const { t } = useTranslation()
  return (
    <section aria-label={t('admin.clan.free')} className={cx(styles.section, styles.free)}>
      <div className={styles.header}>
        <Typography tag="h2" type="s-strong" className={styles.heading}>
          {t('admin.clan.free')}
        </Typography>
        <Typography type="xs-body" color="tertiary">
          {people.length}
        </Typography>
      </div>
      <div className={styles.people}>{people.map((person) => renderPerson(person))}</div>
    </section>
  )
}
