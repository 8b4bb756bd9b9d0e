/*
 * Shows the clan's events as a hero section for one of them and a filtered grid of cards for the
 * rest. Hero and cards hand their edit and delete requests to the same form modal and the same
 * confirmation. When there is nothing to show, a night sky and an empty state take the place of
 * the grid.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { ClanEvent } from '@/api/records/event'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { cx } from '@/utils/cx'
import { latestOf } from '@/utils/records'
import { EventsEmpty } from '../empty-state/EventsEmpty'
import { NightSky } from '../empty-state/NightSky'
import { EventCard } from '../event-list/EventCard'
import { EventFormSideModal } from '../event-list/EventFormSideModal'
import { EventsToolbar } from '../event-list/EventsToolbar'
import { eventListQuery, useDeleteEvent } from '../event-list/queries'
import { useEventFilters } from '../event-list/useEventFilters'
import { HeroSection } from '../hero/HeroSection'
import { useHeroEvent } from '../hero/useHeroEvent'
import styles from './Events.module.css'

export function Events() {
  const { t } = useTranslation()
  const filters = useEventFilters()
  const { heroEvent, isHeroAwaited } = useHeroEvent()
  const list = useQuery(eventListQuery(filters.typeIds, filters.period))
  // The list waits for the hero too, since it has to leave that event out. Otherwise the event
  // could first appear as a card and then jump into the hero.
  const isLoading = isHeroAwaited || list.isLoading
  const events = isLoading ? [] : (list.data?.data.filter((event) => event.id !== heroEvent?.id) ?? [])
  // A hero with no other events is not empty as long as no filter is set. With one event in all,
  // shown as the hero, the unfiltered page keeps an empty grid, while a filter that leaves no
  // cards brings up the empty state.
  const isEmpty = !isLoading && events.length === 0 && (filters.isFiltered || !heroEvent)

  // Null means closed, an object without an event opens the form for a new one, and an object with
  // an event opens it for editing. The hero was filtered out of events, so it is put back in front
  // when latestOf looks up the edited event.
  const [form, setForm] = useState<{ event?: ClanEvent } | null>(null)
  const edit = (event: ClanEvent) => setForm({ event })
  const deletion = useDeleteEvent()

  return (
    <Page className={cx(isEmpty && styles.night)}>
      {isEmpty && <NightSky className={styles.sky} />}
      {heroEvent ? (
        <HeroSection event={heroEvent} onEdit={edit} onDelete={deletion.request} />
      ) : (
        <h1 className="visually-hidden">{t('events.title')}</h1>
      )}
      {!isHeroAwaited && <EventsToolbar filters={filters} onCreate={() => setForm({})} />}

      {isEmpty ? (
        <EventsEmpty filtered={filters.isFiltered} onResetFilters={filters.reset} />
      ) : (
        <div role="list" aria-label={t('events.title')} aria-busy={isLoading} className={styles.grid}>
          {isLoading && (
            <div role="listitem" className={styles.loading}>
              <LoadingState title={t('events.loading')} />
            </div>
          )}
          {events.map((event) => (
            <EventCard key={event.id} event={event} onEdit={edit} onDelete={deletion.request} />
          ))}
        </div>
      )}

      <EventFormSideModal
        open={form !== null}
        onClose={() => setForm(null)}
        event={latestOf(heroEvent ? [heroEvent, ...events] : events, form?.event)}
      />
      <ConfirmModal
        {...deletion.modalProps}
        title={t('events.delete_modal.title')}
        message={t('events.delete_modal.message', { title: deletion.target?.title ?? '' })}
        confirmLabel={t('common.actions.delete')}
        confirmLoadingLabel={t('events.modal.deleting')}
      />
    </Page>
  )
}
