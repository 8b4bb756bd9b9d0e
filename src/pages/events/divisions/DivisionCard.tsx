/*
 * Shows one tier of an event as a card with its parties, the tools for clan leadership and a
 * button to enter. The tier may have no division yet, in which case the card still has its heading
 * and an empty state. The card changes no data itself: each button hands the tier or the division
 * to a callback of the parent. Which tools appear depends on whether the division exists and
 * whether the event has started.
 */
import { CLAN_LEADERSHIP_ROLES, type DivisionTier, isClanLeadershipRole } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ClanEventDivision } from '@/api/records/event'
import { Button } from '@/components/Button/Button'
import { Card } from '@/components/Card/Card'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconButton, type IconButtonProps } from '@/components/IconButton/IconButton'
import { IconClearAll } from '@/components/icons/IconClearAll'
import { IconDungeon } from '@/components/icons/IconDungeon'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconWingCloak } from '@/components/icons/IconWingCloak'
import { Permissions } from '@/components/Permissions/Permissions'
import { useCurrentUser } from '@/hooks/useCurrentUser'
import { divisionLabel, divisionNumeral } from '../divisionTiers'
import styles from './DivisionCard.module.css'
import { PartyAvatar } from './PartyAvatar'

interface DivisionCardProps {
  /**
   * Passed apart from the division because the heading and the add button need the tier even when
   * no division exists.
   */
  divisionType: DivisionTier
  division: ClanEventDivision | undefined
  /**
   * Before the start the division can be edited or cleared; afterwards the one tool left is adding
   * parties.
   */
  hasStarted: boolean
  /**
   * Gets the tier, since there is no division to pass at that point; the other callbacks get the
   * division itself.
   */
  onAdd: (tier: DivisionTier) => void
  onEdit: (division: ClanEventDivision) => void
  onClear: (division: ClanEventDivision) => void
  onAddParties: (division: ClanEventDivision) => void
  onEntry: (division: ClanEventDivision) => void
}

/**
 * The three tool conditions exclude one another. No division gives "add", a division after the
 * start gives "add party", and a division before the start gives "edit" and "clear". A new
 * condition should keep that split, or two plus buttons of different meaning could appear side by
 * side.
 */
export function DivisionCard({
  divisionType,
  division,
  hasStarted,
  onAdd,
  onEdit,
  onClear,
  onAddParties,
  onEntry,
}: DivisionCardProps) {
  const { t } = useTranslation()
  const { user } = useCurrentUser()
  // A missing division and one without parties are treated alike: both count 0 and show the empty
  // state.
  const entries = division?.parties ?? []
  // Clan leadership may enter any division that has parties, and other users only one that holds
  // their own party. As `some` is false for an empty list, nobody gets the entry button while the
  // division has no parties, whatever their role.
  const canEnter = entries.some(({ partyId }) => isClanLeadershipRole(user?.role) || partyId === user?.party?.id)

  return (
    <Card role="listitem" className={styles.card}>
      <div className={styles.header}>
        <span className={styles.numeral} aria-hidden>
          {divisionNumeral(divisionType)}
        </span>
        <h3 className={styles.title}>
          {divisionLabel(divisionType, t)} <span className={styles.count}>({entries.length})</span>
        </h3>
        <Permissions allowedRoles={CLAN_LEADERSHIP_ROLES}>
          <div role="toolbar" aria-label={t('event_detail.division_actions')} className={styles.tools}>
            {!division && (
              <Tool
                label={t('common.actions.add')}
                icon={<IconPlus />}
                color="success"
                onClick={() => onAdd(divisionType)}
              />
            )}
            {division && hasStarted && (
              <Tool
                label={t('event_detail.add_party')}
                icon={<IconPlus />}
                color="success"
                onClick={() => onAddParties(division)}
              />
            )}
            {division && !hasStarted && (
              <>
                <Tool label={t('common.actions.edit')} icon={<IconEdit />} onClick={() => onEdit(division)} />
                <Tool
                  label={t('event_detail.clear_parties')}
                  icon={<IconClearAll />}
                  color="danger"
                  onClick={() => onClear(division)}
                />
              </>
            )}
          </div>
        </Permissions>
      </div>

      {entries.length === 0 ? (
        <EmptyState icon={<IconWingCloak />} title={t('event_detail.no_parties')} className={styles.empty} />
      ) : (
        <ul aria-label={t('event_detail.parties_list')} className={styles.parties}>
          {entries.map(
            ({ id, party }) =>
              party && (
                <li key={id} className={styles.party}>
                  <PartyAvatar party={party} size="xs" />
                  <span className={styles.name} title={party.title}>
                    {party.title}
                  </span>
                  <span aria-hidden>•</span>
                  <span className={styles.leader} title={party.pl?.nickname}>
                    {party.pl?.nickname || t('event_detail.no_leader')}
                  </span>
                </li>
              ),
          )}
        </ul>
      )}

      {division && canEnter && (
        <div className={styles.footer}>
          <Button size="s" endIcon={<IconDungeon />} onClick={() => onEntry(division)}>
            {t('event_detail.entry')}
          </Button>
        </div>
      )}
    </Card>
  )
}

/**
 * The button shows only an icon, so the label serves as both its accessible name and its tooltip.
 * Variant and size are set after the spread, which keeps the tools uniform.
 */
function Tool({ label, ...button }: { label: string } & Pick<IconButtonProps, 'icon' | 'color' | 'onClick'>) {
  return <IconButton {...button} variant="ghost" size="s" aria-label={label} title={label} />
}
