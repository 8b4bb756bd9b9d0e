/*
 * Lets an administrator search and filter requests, open one and change its status. The open
 * request is put together from up to three sources: its row in the loaded list, a copy kept in
 * lastWritten and a fetch by id. Saving a status stores the server's answer as that copy and then
 * invalidates the queries under REQUESTS_KEY, so lists and counts catch up.
 */
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { FeedbackStatus } from '@tarnwick/common'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { FeedbackRequest } from '@/api/records/feedback'
import { userFeedbackApi } from '@/api/userFeedback'
import { IconList } from '@/components/icons/IconList'
import { SearchField } from '@/components/SearchField/SearchField'
import { SelectField } from '@/components/SelectField/SelectField'
import { ConsoleInbox, type InboxTabProps } from '../ConsoleInbox'
import { requestCountQuery, type RequestFilter, requestQuery, REQUESTS_KEY, requestsQuery } from '../queries'
import { RequestDetail, RequestRow, StatusIcon } from './RequestViews'

export function RequestsInbox({ clans, selectedId, onSelect }: InboxTabProps) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const [{ filter, search, pageCount }, setView] = useState<{
    filter: RequestFilter
    search: string
    pageCount: number
  }>({ filter: 'new', search: '', pageCount: 1 })
  // Keeps a request on screen after a change of its status, or of the filter, has taken it off the list.
  const [lastWritten, setLastWritten] = useState<FeedbackRequest>()

  const list = useQuery(requestsQuery(filter, search, pageCount))
  const findRow = (id: number | undefined) => list.data?.data.find((row) => row.id === id)
  const listed = findRow(selectedId)
  // The copy counts only while its own id is selected, so it cannot show under another request's
  // id.
  const written = lastWritten?.id === selectedId ? lastWritten : undefined
  // Fetches by id only when the list has arrived and neither it nor the copy has the request, as
  // when a link leads to a closed request while the filter is at new.
  const single = useQuery({ ...requestQuery(selectedId), enabled: list.data !== undefined && !listed && !written })
  // The copy's fields win over the row's, so a status just saved shows before the list is fetched
  // again. Once the row has left the list, spreading undefined adds nothing and the copy stands
  // alone.
  const request = written ? { ...listed, ...written } : (listed ?? single.data)

  const firstId = list.data?.data[0]?.id
  // An id that is merely off the list keeps its place while it is fetched; only a missing id or a
  // failed fetch moves the selection to the first row. With an empty list there is no first row
  // and the selection stays as it is.
  const needsSelection = selectedId === undefined || (!request && single.isError)
  useEffect(() => {
    if (needsSelection && firstId !== undefined) onSelect(firstId)
  }, [needsSelection, firstId, onSelect])

  const changeStatus = useMutation({
    // The id goes into the path and the remaining field, the status, becomes the body.
    mutationFn: ({ id, ...body }: Pick<FeedbackRequest, 'id' | 'status'>) =>
      userFeedbackApi.update({ params: { id }, body }),
    // Under the new filter, a request set to resolved drops out of the refetched list; the copy
    // stored here keeps it open.
    onSuccess: (updated) => {
      setLastWritten(updated)
      void client.invalidateQueries({ queryKey: REQUESTS_KEY })
    },
  })

  // A new search or filter starts again from one step, while "Show more" keeps both and lengthens
  // the list.
  return (
    <ConsoleInbox
      list={list}
      selectedId={selectedId}
      onSelect={(id) => {
        // Keeps the row at the moment of the click, while the list still has it. The effect above
        // calls the parent's onSelect directly, so a request selected that way is fetched by id if
        // it leaves the list.
        setLastWritten(findRow(id))
        onSelect(id)
      }}
      onMore={() => setView({ filter, search, pageCount: pageCount + 1 })}
      label={t('admin.feedback.tabs.requests')}
      empty={t('admin.feedback.empty')}
      renderRow={(row) => <RequestRow request={row} clans={clans} />}
      header={
        <>
          <SearchField
            size="s"
            debounce={250}
            placeholder={t('admin.feedback.filters.search_placeholder')}
            onChange={(text) => setView({ filter, search: text, pageCount: 1 })}
          />
          <StatusFilter value={filter} onChange={(next) => setView({ filter: next, search, pageCount: 1 })} />
        </>
      }
      detail={
        request && (
          <RequestDetail
            key={request.id}
            request={request}
            clans={clans}
            isSaving={changeStatus.isPending}
            onChangeStatus={(status) => changeStatus.mutate({ id: request.id, status })}
          />
        )
      }
    />
  )
}

function StatusFilter({ value, onChange }: { value: RequestFilter; onChange: (filter: RequestFilter) => void }) {
  const { t } = useTranslation()
  // The same options as the count on the page's tab, so both read one cache entry and agree after
  // a status change.
  const { data: pending } = useQuery(requestCountQuery(FeedbackStatus.PENDING))
  const { data: inProgress } = useQuery(requestCountQuery(FeedbackStatus.IN_PROGRESS))

  // A count that is 0 or not loaded yet is left off the label; a count of 3 adds " · 3". Without a
  // status the option gets the list icon.
  const option = (filter: RequestFilter, status?: FeedbackStatus, count?: number) => ({
    value: filter,
    label: t(`admin.feedback.pills.${filter}`) + (count ? ` · ${count}` : ''),
    startIcon: status ? <StatusIcon status={status} /> : <IconList />,
  })

  return (
    <SelectField
      size="s"
      aria-label={t('admin.feedback.filters.status')}
      value={value}
      onChange={(next) => next && onChange(next)}
      options={[
        option('new', FeedbackStatus.PENDING, pending),
        option('in_progress', FeedbackStatus.IN_PROGRESS, inProgress),
        option('closed', FeedbackStatus.RESOLVED),
        option('all'),
      ]}
    />
  )
}
