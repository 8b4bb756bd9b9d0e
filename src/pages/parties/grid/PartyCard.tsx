/*
 * Shows a party as a card that opens a panel with details and actions. On a mobile layout the
 * panel is in a modal and the card's own click handler opens it; otherwise a popover wraps the
 * card and controls the same open state. Both variants share one panel element, so its actions are
 * the same in either. The card face is a div in the role of a button, and key presses are turned
 * into clicks so that both ways of opening work from the keyboard.
 */
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { Party } from '@/api/records/party'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { Card } from '@/components/Card/Card'
import { DischargeGroupBadge } from '@/components/DischargeGroupBadge/DischargeGroupBadge'
import { IconUsers } from '@/components/icons/IconUsers'
import { Modal } from '@/components/Modal/Modal'
import { Popover } from '@/components/Popover/Popover'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { Typography } from '@/components/Typography/Typography'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { onActivationKey } from '@/utils/activationKeys'
import { DATE_FORMATS, formatDate } from '@/utils/dates'
import styles from './PartyCard.module.css'
import { PartyCardPopover } from './PartyCardPopover'
import { cardFigures, partyDisplayTitle } from './partyList'

type PartyAction = (party: Party) => void

interface PartyCardProps {
  party: Party
  /**
   * The three actions are optional, and one that is left out has no button in the panel.
   */
  onEdit?: PartyAction
  onDelete?: PartyAction
  onOpen?: PartyAction
}

export function PartyCard({ party, onEdit, onDelete, onOpen }: PartyCardProps) {
  const isMobile = useIsMobileLayout()
  const [isOpen, setOpen] = useState(false)
  const title = partyDisplayTitle(party)

  // Wraps an action so that the panel closes before the action runs, and does not stay open over
  // the form or confirmation that follows. A missing action stays undefined, which matters because
  // the panel shows a button for each handler it gets.
  const afterClosing = (action?: PartyAction) =>
    action &&
    (() => {
      setOpen(false)
      action(party)
    })
  // Opening the detail page skips that wrapper, so the panel's state is left as it is when onOpen
  // is called.
  const panel = (
    <PartyCardPopover
      party={party}
      onEdit={afterClosing(onEdit)}
      onDelete={afterClosing(onDelete)}
      onOpenDetail={onOpen && (() => onOpen(party))}
    />
  )

  return (
    <div role="listitem" className={styles.item}>
      {isMobile ? (
        <>
          <CardFace party={party} onClick={() => setOpen(true)} />
          <Modal open={isOpen} onClose={() => setOpen(false)} title={title}>
            {panel}
          </Modal>
        </>
      ) : (
        <Popover
          content={panel}
          aria-label={title}
          placement="right-start"
          offset={12}
          fullWidth
          className={styles.popover}
          open={isOpen}
          onOpenChange={setOpen}
        >
          <CardFace party={party} />
        </Popover>
      )}
    </div>
  )
}

/**
 * Gets onClick only in the mobile layout. On the desktop the surrounding popover reacts to the
 * click instead, so a handler here would be a second one.
 */
function CardFace({ party, onClick }: { party: Party; onClick?: () => void }) {
  const { t } = useTranslation()
  // Lets the key handler fire a real click on the element, which bubbles up to the popover.
  // Calling onClick directly would do nothing on the desktop, where it is undefined.
  const ref = useRef<HTMLDivElement>(null)
  const { kd, damage } = cardFigures(party)
  // Stays empty for a party without a deactivation date, and the footer then leaves out the
  // warning. The same text fills the tooltip, since the visible line may be truncated.
  const inactiveSince =
    party.deactivatedAt &&
    t('my_party.status.inactive_since', { date: formatDate(party.deactivatedAt, DATE_FORMATS.DATE_TIME) })

  return (
    <Card
      ref={ref}
      role="button"
      tabIndex={0}
      elevated={false}
      interactive
      className={styles.card}
      onClick={onClick}
      // The popover around the card listens for clicks only.
      onKeyDown={(event) => onActivationKey(() => ref.current?.click())(event)}
    >
      <div className={styles.head}>
        <ClassAvatar size="m" icon={party.partyType?.icon} text={party.partyType?.title ?? party.title} />
        <div className={styles.names}>
          <Typography type="m-strong" truncate>
            {partyDisplayTitle(party)}
          </Typography>
          <Typography type="s-body" color="tertiary" truncate>
            {party.pl?.nickname || '-'}
          </Typography>
        </div>
        {party.dischargeGroup ? (
          <span className={styles.corner}>
            <DischargeGroupBadge group={party.dischargeGroup} />
          </span>
        ) : null}
      </div>
      <div className={styles.figures}>
        <Figure label={t('parties.card.avg_kd_ratio')} value={kd} />
        <Figure label={t('parties.card.avg_pvp_damage')} value={damage} />
      </div>
      <div className={styles.footer}>
        <IconUsers size={14} aria-hidden />
        <Typography
          type="xs-body"
          color="tertiary"
          noWrap
        >{`${party.membersCount} ${t('parties.card.members', { count: party.membersCount })}`}</Typography>
        {inactiveSince && (
          <Tooltip content={inactiveSince} holderClassName={styles.inactive}>
            <Typography type="xs-body" color="warning" truncate>
              {inactiveSince}
            </Typography>
          </Tooltip>
        )}
      </div>
    </Card>
  )
}

/**
 * Shows a value that is already text, so number formatting has to happen before it gets here.
 */
function Figure({ label, value }: { label: string; value: string }) {
  return (
    <div className={styles.figure}>
      <Typography type="xs-body" color="tertiary" truncate>
        {label}
      </Typography>
      <Typography type="l-strong">{value}</Typography>
    </div>
  )
}
