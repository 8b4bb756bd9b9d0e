/*
 * Lists the guests in a party's drop report, each with the events attended and the gold received,
 * under a heading with the guests' total. It keeps no state: everything comes from the report, and
 * `renderLogo` joins a guest's event to the report's event list to find its picture. A guest whose
 * gold is null is shown as pending, while a gold of 0 is shown as a value.
 */
import { useId } from 'react'
import { useTranslation } from 'react-i18next'
import type { InPartyDropReport } from '@/api/records/partySplit'
import { Avatar } from '@/components/Avatar/Avatar'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { Card } from '@/components/Card/Card'
import { Typography } from '@/components/Typography/Typography'
import { GoldCell } from '../shared/GoldCell'
import styles from './GuestsBlock.module.css'

/** Cut from the text, so that no time zone can move the day. */
const dayAndMonth = (date: string) => `${date.slice(8, 10)}.${date.slice(5, 7)}`

export function GuestsBlock({ report: { guests, guestsGold, eventsList } }: { report: InPartyDropReport }) {
  const { t } = useTranslation()
  // Links the region to its heading for screen readers; a generated id stays unique even if the
  // block is rendered twice on a page.
  const headingId = useId()
  // Covers a missing list as well as an empty one, so no heading appears without guests below it.
  if (!guests?.length) return null

  function renderLogo(clanEventId: number) {
    // The event type is compared along with the id, so an event of another type that happens to
    // carry the same id does not lend its logo.
    const logoUrl = eventsList?.find(({ id, eventType }) => eventType === 'clan' && id === clanEventId)?.logoUrl
    // An event that is not in the list, or has no logo, renders nothing here, and its date and
    // name still show. The picture is hidden from screen readers because the name stands beside
    // it.
    return logoUrl && <Avatar src={logoUrl} size="xxs" shape="square" aria-hidden />
  }

  return (
    <Card padding="m" role="region" aria-labelledby={headingId}>
      <div className={styles.header}>
        <div className={styles.intro}>
          <Typography id={headingId} tag="h2" type="m-strong">
            {t('in_party_drop_splitting.guests.title')}
          </Typography>
          <Typography tag="p" type="s-body" color="secondary">
            {t('in_party_drop_splitting.guests.description')}
          </Typography>
        </div>
        {(guestsGold ?? 0) > 0 && (
          <div className={styles.total}>
            <Typography type="s-body" color="secondary">
              {t('in_party_drop_splitting.guests.total')}
            </Typography>
            <GoldCell compact value={guestsGold} />
          </div>
        )}
      </div>
      <ul>
        {guests.map((guest) => (
          <li key={guest.userId} className={styles.guest}>
            <ClassAvatar icon={guest.class} text={guest.nickname} size="sm" />
            <Typography type="s-midi" truncate>
              {guest.nickname}
            </Typography>
            <ul className={styles.events} aria-label={t('in_party_drop_splitting.guests.events')}>
              {guest.events?.map(({ clanEventId, date, name }) => (
                <li key={clanEventId} className={styles.event}>
                  {renderLogo(clanEventId)}
                  <Typography type="xs-strong">{dayAndMonth(date)}</Typography>
                  <Typography type="xs-body" color="secondary" truncate>
                    {name}
                  </Typography>
                </li>
              ))}
            </ul>
            {guest.gold === null ? (
              <Typography type="s-body" color="tertiary">
                {t('in_party_drop_splitting.guests.pending')}
              </Typography>
            ) : (
              <GoldCell compact value={guest.gold} />
            )}
          </li>
        ))}
      </ul>
    </Card>
  )
}
