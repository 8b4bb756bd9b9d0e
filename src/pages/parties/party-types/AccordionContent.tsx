/*
 * Body of an expanded party type: its description beside a numbered list of its setups, each drawn
 * as a card with a row of class slots. Clicks are handed up through the callbacks with the setup
 * they concern, so nothing is saved or deleted here. Whether the user belongs to the clan
 * leadership decides if the add button and the click-to-edit covers appear.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { PartySetup, PartyType } from '@/api/records/party'
import { Avatar } from '@/components/Avatar/Avatar'
import { IconPlus } from '@/components/icons/IconPlus'
import { SafeHtml } from '@/components/SafeHtml/SafeHtml'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { isClanLeadership } from '@/store/roles'
import { getAssetUrl } from '@/utils/assets'
import { repeatRender } from '@/utils/repeatRender'
import styles from './AccordionContent.module.css'
import { SETUP_SLOT_COUNT } from './formValues'
import { RowActions, type RowActionsProps } from './RowActions'

interface AccordionContentProps {
  partyType: PartyType
  onAddSetup: () => void
  onEditSetup: (setup: PartySetup) => void
  onDeleteSetup: (setup: PartySetup) => void
  isLoading: boolean
}

/**
 * isLoading disables the add button and is passed on to every card's row actions.
 */
export function AccordionContent({
  partyType,
  onAddSetup,
  onEditSetup,
  onDeleteSetup,
  isLoading,
}: AccordionContentProps) {
  const { t } = useTranslation()
  // isClanLeadership is passed as a function, so React calls it once, on mount. A role change
  // while this stays mounted does not alter canEdit.
  const [canEdit] = useState(isClanLeadership)
  // A type that comes without a setups list is shown like one with an empty list.
  const setups = partyType.setups ?? []

  return (
    <div className={styles.columns}>
      {partyType.description && <SafeHtml html={partyType.description} className={styles.description} />}
      <div className={styles.setups}>
        {setups.length === 0 ? (
          <Typography tag="p" type="s-body" color="tertiary">
            {t('party_setup.no_schemas')}
          </Typography>
        ) : (
          <ol className={styles.list}>
            {setups.map((setup, index) => (
              <SetupCard
                key={setup.id}
                setup={setup}
                position={index + 1}
                canEdit={canEdit}
                onEdit={() => onEditSetup(setup)}
                onDelete={() => onDeleteSetup(setup)}
                isLoading={isLoading}
              />
            ))}
          </ol>
        )}
        {canEdit && (
          <TextButton size="s" startIcon={<IconPlus />} disabled={isLoading} onClick={onAddSetup}>
            {t('party_setup.add_schema')}
          </TextButton>
        )}
      </div>
    </div>
  )
}

/**
 * Builds on the row action props, so the edit handler, delete handler and loading flag pass
 * through the card as a group.
 */
interface SetupCardProps extends RowActionsProps {
  setup: PartySetup
  position: number
  canEdit: boolean
}

/**
 * position is the setup's place in the list, counted from 1, and not a stored number. canEdit is
 * taken out of the props so that it is not spread onto RowActions with the rest.
 */
function SetupCard({ setup, position, canEdit, ...actions }: SetupCardProps) {
  const { t } = useTranslation()

  // Draws one slot of the setup. A slot with no class becomes an empty span, so the row shows
  // SETUP_SLOT_COUNT places even when classes is shorter.
  function renderSlot(slot: number) {
    const value = setup.classes[slot]
    if (!value) return <span className={styles.emptySlot} />
    // Underscores become spaces in the avatar's text, so a value such as A_B reads as A B.
    return (
      <Avatar size="xs" shape="square" src={getAssetUrl('characterClass', value)} text={value.replaceAll('_', ' ')} />
    )
  }

  // The edit button is an empty sibling of the content rather than a wrapper, because RowActions
  // must not be nested inside another button. Its aria-label is its only name.
  return (
    <li className={styles.setup}>
      {canEdit && (
        <button
          type="button"
          aria-label={t('party_setup.click_to_edit')}
          className={styles.cover}
          onClick={actions.onEdit}
        />
      )}
      <div className={styles.heading}>
        <span className={styles.position}>{position}</span>
        <Typography type="s-strong" truncate className={styles.title}>
          {setup.title || t('party_setup.untitled_schema')}
        </Typography>
        <RowActions {...actions} />
      </div>
      {setup.description && <SafeHtml html={setup.description} className={styles.notes} />}
      <div className={styles.slots}>{repeatRender(SETUP_SLOT_COUNT, renderSlot)}</div>
    </li>
  )
}
