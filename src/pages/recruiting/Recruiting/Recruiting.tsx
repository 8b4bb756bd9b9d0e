/*
 * Shows the recruiting page, which lists either applications or party posts depending on the type
 * in the filter. useEntryList owns the filter and delivers the matching page of entries, and the
 * tabs, the toolbar and the empty state all change the list through its changeFilter. Cards open
 * the application panel or the post form, which are mounted beside the list. Clan leaders also get
 * the state of the recruiting bot.
 */
import { RecruitingType } from '@tarnwick/common'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import type { RecruitingEntry } from '@/api/records/recruiting'
import { Card } from '@/components/Card/Card'
import { IconHuntingHorn } from '@/components/icons/IconHuntingHorn'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { Pagination } from '@/components/Pagination/Pagination'
import { Tabs } from '@/components/Tabs/Tabs'
import { useRecruitingBotStatus } from '@/hooks/useRecruitingBotStatus'
import { isClanLeadership } from '@/store/roles'
import { latestOf } from '@/utils/records'
import { ROUTES } from '@/utils/routes'
import { ApplicationCard } from '../applications/ApplicationCard'
import { BotPlate } from '../applications/BotPlate'
import { NoApplications } from '../applications/NoApplications'
import { useOpenApplication } from '../applications/useOpenApplication'
import { EntryToolbar } from '../entries/EntryToolbar'
import { statusCountsQuery } from '../entries/queries'
import { statusFilterCount } from '../entries/statuses'
import { useEntryList } from '../entries/useEntryList'
import { ApplicationPanel } from '../panel/ApplicationPanel'
import { NoPosts } from '../posts/NoPosts'
import { PartyPostCard } from '../posts/PartyPostCard'
import { PostModal } from '../posts/PostModal'
import { TitleIcon } from '../TitleIcon'
import styles from './Recruiting.module.css'

export function Recruiting() {
  const { t } = useTranslation()
  const navigate = useNavigate()
  // The function itself is passed, so React calls it once on mount and keeps the answer. A role
  // that changes later is not noticed until the page is mounted again.
  const [leadsClan] = useState(isClanLeadership)
  const { filter, changeFilter, showsPosts, entries, isLoading, total, pagination } = useEntryList()
  // Undefined until the counts have loaded, and the page is drawn without waiting for them.
  const counts = useQuery(statusCountsQuery).data
  const { bot, hasSettings, isKnown, isLoading: isBotLoading } = useRecruitingBotStatus(leadsClan)
  const [openId, showApplication] = useOpenApplication()
  // Null means closed, a null post means a new one, and a post means editing that one.
  const [form, setForm] = useState<{ post: RecruitingEntry | null } | null>(null)

  // Until this is true the bot plate is left out and the empty state gets no bot name, so an
  // unknown status is not shown as if it were a real one.
  const knowsBot = leadsClan && isKnown && !isBotLoading
  // void drops the result of navigate, which may be a promise, as a click handler has no use for
  // it.
  const openBotSettings = () => void navigate(`${ROUTES.TELEGRAM_BOT_SETTINGS}#recruiting`)

  function renderList() {
    // Comes before the check for emptiness, so that a list still loading does not show the texts
    // for having no entries.
    if (isLoading) return <LoadingState title={t('common.states.loading')} className={styles.placeholder} />
    // Clearing the filters from here resets the search and the classes but leaves the type alone,
    // so the user stays on the same tab.
    if (entries.length === 0) {
      return (
        <Card className={styles.placeholder}>
          {showsPosts ? (
            <NoPosts leadsClan={leadsClan} />
          ) : (
            <NoApplications
              filter={filter}
              botUsername={knowsBot ? bot.botUsername : undefined}
              onClearFilters={() => changeFilter({ search: '', classes: [] })}
              onConnectBot={openBotSettings}
            />
          )}
        </Card>
      )
    }
    // The type of the list decides the card for every entry, so entries and showsPosts must belong
    // together; both come from the same useEntryList call. Applications are opened by id, whereas
    // posts are handed over whole to the form.
    return (
      <ul className={styles.grid}>
        {entries.map((entry) =>
          showsPosts ? (
            <PartyPostCard key={entry.id} post={entry} onEdit={(post) => setForm({ post })} />
          ) : (
            <ApplicationCard key={entry.id} application={entry} onOpen={({ id }) => showApplication(id)} />
          ),
        )}
      </ul>
    )
  }

  // The count on the posts tab is taken from total, which describes the list on display, so it
  // appears only while posts are shown and there is at least one. The applications tab uses the
  // separate counts and can show a number from either tab. Changing the type also empties the
  // classes. The panel gets its id even when the entry is not among those listed; the preview is
  // then undefined. With no new applications, or with counts not loaded, the plain subtitle is
  // used.
  return (
    <Page>
      <PageHeader
        className={styles.header}
        startSlot={
          <TitleIcon>
            <IconHuntingHorn />
          </TitleIcon>
        }
        title={t('recruiting.title')}
        subtitle={
          counts?.NEW ? (
            <span className={styles.waiting}>{t('recruiting.subtitle_new', { count: counts.NEW })}</span>
          ) : (
            t('recruiting.subtitle')
          )
        }
        actions={
          <>
            <Tabs
              variant="segmented"
              className={styles.types}
              aria-label={t('recruiting.tabs_label')}
              items={[
                {
                  value: RecruitingType.MEMBER,
                  label: t('recruiting.tabs.members'),
                  count: statusFilterCount('OPEN', counts),
                },
                {
                  value: RecruitingType.PARTY,
                  label: t(leadsClan ? 'recruiting.tabs.parties' : 'recruiting.tabs.my_requests'),
                  count: showsPosts && total > 0 ? total : undefined,
                },
              ]}
              value={filter.type}
              onChange={(type) => changeFilter({ type, classes: [] })}
            />
            {knowsBot && <BotPlate bot={bot} hasSettings={hasSettings} onOpen={openBotSettings} />}
          </>
        }
      />
      <EntryToolbar
        filter={filter}
        onChange={changeFilter}
        counts={counts}
        onCreatePost={() => setForm({ post: null })}
      />
      {renderList()}
      {pagination && <Pagination {...pagination} />}

      <ApplicationPanel
        applicationId={openId}
        preview={entries.find(({ id }) => id === openId)}
        onClose={() => showApplication(null)}
      />
      <PostModal
        open={form !== null}
        onClose={() => setForm(null)}
        post={latestOf(entries, form?.post ?? undefined) ?? null}
      />
    </Page>
  )
}
