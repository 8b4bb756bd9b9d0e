/*
 * Shows the user's own feedback requests as an inbox whose detail pane holds either one request or
 * the form for a new one. The pane's content is not stored but derived on each render from the
 * query, the chosen id and the form flag.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { IconPlus } from '@/components/icons/IconPlus'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { Inbox } from '../inbox/Inbox'
import { myFeedbackQuery } from '../queries'
import { EMPTY_DRAFT, NewRequestForm } from '../requests/NewRequestForm'
import { RequestDetail, RequestRow } from '../requests/RequestViews'

export function Feedback() {
  const { t } = useTranslation()
  const { data, isLoading, isFetched } = useQuery(myFeedbackQuery)
  const [chosenId, setChosenId] = useState<number>()
  const [isFormRequested, setFormRequested] = useState(false)
  // Held here, so that it outlasts a look at another request.
  const [draft, setDraft] = useState(EMPTY_DRAFT)

  const requests = data?.data ?? []
  // An empty list brings up the form by itself, but not while the first fetch is under way, or it
  // would flash up before the requests arrive. isFetched also turns true after a failed attempt,
  // so a retry does not take the form away.
  const isFormShown = isFormRequested || ((isFetched || !isLoading) && requests.length === 0)
  // With requests 8, 5 and 3, a chosenId of 5 shows 5. No choice, or an id the list does not hold
  // yet, shows 8.
  const shown = isFormShown ? undefined : (requests.find(({ id }) => id === chosenId) ?? requests[0])

  function choose(id: number) {
    // The flag has to go as well, since a requested form takes precedence over the chosen request.
    setChosenId(id)
    setFormRequested(false)
  }

  // Once written in, the form stays: a list that failed to load is read again when the connection returns.
  const form = (
    <NewRequestForm
      draft={draft}
      onDraftChange={setDraft}
      onEdit={() => setFormRequested(true)}
      onSent={({ id }) => choose(id)}
    />
  )

  return (
    <Page>
      <PageHeader title={t('feedback.title')} subtitle={t('feedback.subtitle')} />
      <Inbox
        items={requests}
        itemKey={(request) => request.id}
        selectedKey={shown?.id}
        onSelect={choose}
        renderRow={(request) => <RequestRow request={request} />}
        label={t('feedback.mine')}
        empty={t('feedback.empty_list')}
        isLoading={isLoading}
        detailOpened={isFormShown}
        onBack={requests.length > 0 ? () => setFormRequested(false) : undefined}
        detail={isFormShown ? form : shown && <RequestDetail request={shown} />}
        footer={
          <Button startIcon={<IconPlus />} disabled={isFormShown} onClick={() => setFormRequested(true)}>
            {t('feedback.new')}
          </Button>
        }
      />
    </Page>
  )
}
