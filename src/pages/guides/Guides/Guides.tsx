/*
 * Shows the guides page with two tabs, all and saved, plus a search, a tag filter and the dialogs
 * for creating, editing and deleting. The active tab picks one of two queries; its records become
 * list items, which are then narrowed by search text and tags. Filtering happens in the browser,
 * so typing sends no request. useGuideDialogs owns the form and the delete question, and this page
 * only opens them and renders the element it returns.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { Button } from '@/components/Button/Button'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconBook } from '@/components/icons/IconBook'
import { IconBookmark } from '@/components/icons/IconBookmark'
import { IconList } from '@/components/icons/IconList'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconSearch } from '@/components/icons/IconSearch'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { SearchField } from '@/components/SearchField/SearchField'
import { Tabs } from '@/components/Tabs/Tabs'
import { TextButton } from '@/components/TextButton/TextButton'
import { buildPath, ROUTES } from '@/utils/routes'
import { allGuidesQuery, savedGuidesQuery } from '../queries'
import { canChangeWorkOf } from '../rights'
import { GuideCard } from './GuideCard'
import { collectTags, filterGuides, toGuideListItem } from './guideList'
import styles from './Guides.module.css'
import { TagFilter } from './TagFilter'
import { useGuideDialogs } from './useGuideDialogs'

/**
 * Ties the tabs to the panel they control; both sides must use the same id.
 */
const PANEL_ID = 'guides-tabpanel'

export function Guides() {
  const { t } = useTranslation()
  const navigate = useNavigate()
  // Search text and selected tags are kept apart from the tab, so they stay in force when the tab
  // changes.
  const [tab, setTab] = useState<'all' | 'saved'>('all')
  const [search, setSearch] = useState('')
  const [selectedTags, setSelectedTags] = useState<string[]>([])
  // Takes both kinds of id: list items carry strings, while a freshly created guide reports a
  // number.
  const openGuide = (id: string | number) => void navigate(buildPath(ROUTES.GUIDE_DETAIL, { id }))

  // Both queries are declared on every render, as hooks must be, but just the one for the active
  // tab may fetch. Saved guides are not requested until that tab is opened.
  const all = useQuery({ ...allGuidesQuery, enabled: tab === 'all' })
  const saved = useQuery({ ...savedGuidesQuery, enabled: tab === 'saved' })
  const list = tab === 'all' ? all : saved
  const guides = (list.data ?? []).map(toGuideListItem)
  // Has to stay above the early returns below, because React needs the same hooks in the same
  // order on each render. It gets the unfiltered list, so a search cannot hide the guide being
  // edited from it.
  const { dialogs, isFormOpen, openForm, askToDelete } = useGuideDialogs(guides, openGuide)

  // Only the first load of all guides takes over the whole page. Loading the saved ones is handled
  // in drawPanel, which leaves the header and tabs in place.
  if (all.isLoading) return <LoadingState page title={t('common.states.loading')} />
  // A read that fails behind the form must not take what has been typed with it.
  if (list.isLoadingError && !isFormOpen)
    return <EmptyState title={t('guides.error.title')} description={t('guides.error.description')} />

  const shown = filterGuides(guides, search, selectedTags)

  // Both filters must be cleared, since a guide has to pass the two of them to be shown.
  function clearFilters() {
    setSearch('')
    setSelectedTags([])
  }

  // The order of the checks matters. Pending comes first because a list without data is also
  // empty; then a list that is empty in itself, and last one emptied by the filters. With 5 guides
  // and a search that matches none, guides.length is 5 and shown.length is 0, so the reader gets
  // the message with the reset button.
  function drawPanel() {
    if (list.isPending) return <LoadingState title={t('common.states.loading')} />
    if (guides.length === 0)
      return (
        <EmptyState
          icon={<IconBookmark />}
          title={t(`guides.empty.${tab}.title`)}
          description={t(`guides.empty.${tab}.description`)}
        />
      )
    if (shown.length === 0)
      return (
        <EmptyState
          icon={<IconSearch />}
          title={t('guides.empty.filtered.title')}
          description={t('guides.empty.filtered.description')}
          action={
            <Button variant="secondary" size="s" onClick={clearFilters}>
              {t('guides.empty.filtered.reset')}
            </Button>
          }
        />
      )
    // Without the right to change a guide, the spread adds no handlers, and the card then leaves
    // out its menu.
    return (
      <div role="list" className={styles.grid}>
        {shown.map((guide) => (
          <GuideCard
            key={guide.id}
            guide={guide}
            onClick={() => openGuide(guide.id)}
            {...(canChangeWorkOf(guide.creatorUser?.id) && {
              // Passing the guide opens the form for editing; the create button calls openForm
              // with nothing instead.
              onEditDetails: () => openForm(guide),
              onDelete: () => askToDelete(guide),
            })}
          />
        ))}
      </div>
    )
  }

  // The tag chips come from the unfiltered guides, so choosing one tag doesn't remove the others
  // from the choice.
  return (
    <Page>
      <PageHeader
        title={t('sidebar.guides')}
        titleAddon={
          <Tabs
            variant="segmented"
            aria-label={t('guides.tabs.label')}
            panelId={PANEL_ID}
            value={tab}
            onChange={setTab}
            items={[
              { value: 'all', label: t('guides.tabs.all'), icon: <IconList /> },
              { value: 'saved', label: t('guides.tabs.saved'), icon: <IconBookmark /> },
            ]}
          />
        }
        actions={
          <div className={styles.actions}>
            <SearchField size="s" placeholder={t('guides.search_placeholder')} value={search} onChange={setSearch} />
            <Button size="s" startIcon={<IconPlus />} data-tour="guides-create" onClick={() => openForm()}>
              {t('guides.actions.create')}
            </Button>
          </div>
        }
      />
      <div className={styles.filters}>
        <TagFilter tags={collectTags(guides)} selected={selectedTags} onChange={setSelectedTags} />
        <TextButton size="s" startIcon={<IconBook />} onClick={() => void navigate(ROUTES.GUIDE_HOW_TO)}>
          {t('guides.how_to.card_title')}
        </TextButton>
      </div>
      <div id={PANEL_ID} role="tabpanel" aria-label={t(`guides.tabs.${tab}`)}>
        {drawPanel()}
      </div>
      {dialogs}
    </Page>
  )
}
