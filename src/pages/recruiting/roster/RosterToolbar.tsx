/*
 * Draws the controls above the member table: search, party and online filters, and for clan
 * leadership the create and delete buttons. It keeps no filter state itself; each control shows a
 * value from the roster object and hands changes back to it, which leads to a new query there.
 * Creating and deleting are left to the parent through callbacks.
 */
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { Chip } from '@/components/Chip/Chip'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconTrash } from '@/components/icons/IconTrash'
import { SearchField } from '@/components/SearchField/SearchField'
import { SelectField } from '@/components/SelectField/SelectField'
import { Status } from '@/components/Status/Status'
import { useOnlineUsers } from '@/hooks/useOnlineUsers'
import { usePartyOptions } from '@/hooks/usePartyOptions'
import { isClanLeadership } from '@/store/roles'
import styles from './RosterToolbar.module.css'
import type { Roster } from './useRoster'

interface RosterToolbarProps {
  roster: Roster
  onCreate: () => void
  /**
   * Is not handed the ids, so the parent has to take them from the roster's selection.
   */
  onDeleteSelected: () => void
}

/**
 * A party select that reports undefined is turned into '' by the default parameter, and useRoster
 * leaves an empty party out of the request.
 */
export function RosterToolbar({ roster, onCreate, onDeleteSelected }: RosterToolbarProps) {
  const { t } = useTranslation()
  const partyOptions = usePartyOptions({ includeAll: true })
  // The hook is given no filter, so the number on the chip does not follow the search or the
  // party.
  const online = useOnlineUsers()
  // Holds only ticked rows that are on the current page. With three ticked and one moved away by
  // sorting, the delete button says 2.
  const { filter, selected } = roster

  return (
    <div className={styles.toolbar}>
      <SearchField
        size="s"
        className={styles.search}
        placeholder={t('members.search_placeholder')}
        debounce={250}
        value={filter.search}
        onChange={(search) => roster.narrow({ search })}
      />
      <SelectField
        size="s"
        className={styles.party}
        placeholder={t('members.filter_party_placeholder')}
        avatarShape="square"
        options={partyOptions}
        value={filter.partyId}
        onChange={(partyId = '') => roster.narrow({ partyId })}
      />
      {online.enabled && (
        <Chip
          color="success"
          startIcon={<Status dot color="success" />}
          selected={filter.onlineOnly}
          onSelect={roster.toggleOnlineOnly}
        >
          {t('online.filter', { count: online.onlineIds.size })}
        </Chip>
      )}
      {isClanLeadership() && (
        <div className={styles.actions}>
          {selected.length > 0 && (
            <Button size="s" variant="danger" startIcon={<IconTrash />} onClick={onDeleteSelected}>
              {t('members.delete_selected', { number: selected.length })}
            </Button>
          )}
          <Button size="s" startIcon={<IconPlus />} data-tour="members-create" onClick={onCreate}>
            {t('members.create_member')}
          </Button>
        </div>
      )}
    </div>
  )
}
