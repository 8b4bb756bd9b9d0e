/*
 * Lists rated AI answers, filtered by rating, and shows the conversation behind the selected one.
 * The filter and the list length are local state from which the query is built, while the selected
 * id comes from the parent and returns to it through onSelect. The detail is taken from the loaded
 * rows, so an id that is not among them is replaced by that of the first row.
 */
import { useQuery } from '@tanstack/react-query'
import { AnswerRating } from '@tarnwick/common'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Card } from '@/components/Card/Card'
import { IconList } from '@/components/icons/IconList'
import { IconThumbDown } from '@/components/icons/IconThumbDown'
import { IconThumbUp } from '@/components/icons/IconThumbUp'
import { SelectField } from '@/components/SelectField/SelectField'
import { toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { DATE_FORMATS, formatDate } from '@/utils/dates'
import { ClanTag } from '../../clan/ClanTag'
import { ConsoleInbox, InboxRow, type InboxTabProps } from '../ConsoleInbox'
import styles from '../inbox.module.css'
import { ratingsQuery } from '../queries'
import { ConversationView } from './ConversationView'

/**
 * ALL exists only for the select field; the query gets undefined in its place.
 */
type RatingFilter = AnswerRating | 'ALL'

export function RatingsInbox({ clans, selectedId, onSelect }: InboxTabProps) {
  const { t } = useTranslation()
  // Kept in one state so that a new filter and a return to the first step land in the same update.
  // After two presses of "Show more" the count is 3, and choosing another filter sets it back to
  // 1.
  const [{ filter, pageCount }, setView] = useState<{ filter: RatingFilter; pageCount: number }>({
    filter: 'ALL',
    pageCount: 1,
  })
  const list = useQuery(ratingsQuery(filter === 'ALL' ? undefined : filter, pageCount))
  // Both read 0 while there is no data, which happens at the start and may happen again after a
  // change of filter.
  const { up, down } = list.data?.totals ?? { up: 0, down: 0 }
  const selected = list.data?.data.find(({ id }) => id === selectedId)

  // Undefined when the selected row is loaded, when the list has not arrived and when it is empty,
  // and in these cases the effect does nothing. With rows 9, 8 and 7 loaded and 4 selected it is
  // 9.
  const fallbackId = selected ? undefined : list.data?.data[0]?.id
  // Selecting updates the parent, so it has to wait for an effect rather than happen during
  // render. Once the new id comes back as selectedId, the row is found, fallbackId turns undefined
  // and the effect rests.
  useEffect(() => {
    if (fallbackId !== undefined) onSelect(fallbackId)
  }, [fallbackId, onSelect])

  // The summary gives the share of good ratings: 7 up and 2 down make 700 / 9, rounded to 78. It
  // is left out when there are no ratings, where the division would give NaN.
  return (
    <ConsoleInbox
      list={list}
      selectedId={selectedId}
      onSelect={onSelect}
      onMore={() => setView({ filter, pageCount: pageCount + 1 })}
      label={t('admin.feedback.tabs.ai')}
      empty={t('admin.ai_ratings.empty')}
      renderRow={(row) => (
        <InboxRow
          marker={<RatingThumb rating={row.rating} />}
          title={row.title}
          at={row.updatedAt}
          nickname={row.userNickname}
        >
          <ClanTag slug={row.tenantSlug} clans={clans} />
        </InboxRow>
      )}
      header={
        <>
          <SelectField<RatingFilter>
            size="s"
            aria-label={t('admin.ai_ratings.filter')}
            value={filter}
            onChange={(next) => next && setView({ filter: next, pageCount: 1 })}
            options={[
              { value: 'ALL', label: `${t('admin.ai_ratings.all')} · ${up + down}`, startIcon: <IconList /> },
              {
                value: AnswerRating.DOWN,
                label: `${t('admin.ai_ratings.bad')} · ${down}`,
                startIcon: <RatingThumb rating={AnswerRating.DOWN} />,
              },
              {
                value: AnswerRating.UP,
                label: `${t('admin.ai_ratings.good')} · ${up}`,
                startIcon: <RatingThumb rating={AnswerRating.UP} />,
              },
            ]}
          />
          {up + down > 0 && (
            <Typography type="xs-body" color="tertiary">
              {t('admin.ai_ratings.summary', { share: Math.round((up * 100) / (up + down)) })}
            </Typography>
          )}
        </>
      }
      detail={
        selected && (
          <>
            <div className={styles.meta}>
              <RatingThumb rating={selected.rating} />
              <ClanTag slug={selected.tenantSlug} clans={clans} />
              <span>{selected.userNickname}</span>
              <span>{formatDate(selected.updatedAt, DATE_FORMATS.DATE_TIME)}</span>
            </div>
            <Card padding="m" elevated={false}>
              <ConversationView transcript={selected.transcript} />
            </Card>
          </>
        )
      }
    />
  )
}

/**
 * The label sits on the span and the icon is hidden from screen readers, so the rating is
 * announced once. Anything but UP is drawn as bad.
 */
function RatingThumb({ rating }: { rating: AnswerRating }) {
  const { t } = useTranslation()
  const isGood = rating === AnswerRating.UP
  return (
    <span
      role="img"
      aria-label={t(isGood ? 'admin.ai_ratings.good' : 'admin.ai_ratings.bad')}
      className={cx(styles.toned, toneClass(isGood ? 'success' : 'danger'))}
    >
      {isGood ? <IconThumbUp size={14} aria-hidden /> : <IconThumbDown size={14} aria-hidden />}
    </span>
  )
}
