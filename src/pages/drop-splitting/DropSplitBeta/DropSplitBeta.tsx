/*
 * Lets clan leadership change the split settings and see the resulting split before saving.
 * `DropSplitBeta` checks the role and loads the stored settings, then hands them to
 * `SettingsEditor`. There the panels and the preview all report changes through one `edit`, which
 * updates the working copy; that copy, paired with the filters, is debounced and sent to the
 * preview query. Nothing is stored until the save button runs `saveSettings`.
 */
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate } from 'react-router'
import type { DropSplitSettings } from '@/api/records/dropSplit'
import { Alert } from '@/components/Alert/Alert'
import { Button } from '@/components/Button/Button'
import { Card } from '@/components/Card/Card'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { Typography } from '@/components/Typography/Typography'
import { useDebouncedValue } from '@/hooks/useDebouncedValue'
import { isClanLeadership } from '@/store/roles'
import { ROUTES } from '@/utils/routes'
import { singleClick } from '@/utils/singleClick'
import { hasValidBounds } from '../method'
import { SplitPreview } from '../preview/SplitPreview'
import { previewQuery, splitSettingsQuery, useSaveSplitSettings, useSplitHistory } from '../queries'
import { ClanSettings } from '../settings/ClanSettings'
import { ClassBonusSettings } from '../settings/ClassBonusSettings'
import { PointsSettings } from '../settings/PointsSettings'
import { TypeSettings } from '../settings/TypeSettings'
import { DropSplittingFilters } from '../shared/DropSplittingFilters'
import { hasRange, useReportedFilters } from '../shared/filters'
import { useKept } from '../shared/useKept'
import styles from './DropSplitBeta.module.css'
import { useWorkingCopy } from './useWorkingCopy'

/**
 * Rendered only once the stored settings are loaded, so the working copy has a base from its first
 * render. `readAt` is the time the query last received them.
 */
function SettingsEditor({ stored, readAt }: { stored: DropSplitSettings; readAt: number }) {
  const { t } = useTranslation()
  const save = useSaveSplitSettings('drop_split_beta.saved')
  const { settings, isDirty, edit, ...copy } = useWorkingCopy(stored, readAt)
  const { filters, isSettled, filterBarProps } = useReportedFilters()
  const { rangeBounds } = useSplitHistory()
  // Filters and settings are debounced as one value, so a request does not combine new filters
  // with settings from before the delay. `useMemo` keeps the pair the same object until one of the
  // two changes.
  const pair = useDebouncedValue(useMemo(() => ({ filters, settings }), [filters, settings]))
  const { data: preview, isFetching, isError } = useQuery(previewQuery(pair))
  const types = useKept(preview?.types)
  // Both buttons wait for a running save, so the draft cannot be discarded under a request that is
  // still storing it.
  const canAct = isDirty && !save.isPending

  function saveSettings() {
    // One `startSave` call supplies both functions: `over` lays the changes on the settings the
    // mutation passes in, and `markSaved` runs only on success. After a failed save the changes
    // therefore still count as unsaved.
    const { over, markSaved } = copy.startSave()
    save.mutate(
      // Party bonuses are given on the split's own page, even if the assistant's proposal holds some.
      (latest) => ({ ...over(latest), partyBonuses: latest.partyBonuses ?? [] }),
      { onSuccess: markSaved },
    )
  }

  // The order of the checks matters. A settled filter without a range shows the empty state even
  // if a preview from an earlier range is still at hand. Next, a missing preview shows either the
  // error text or the loader. A preview that is present stays on screen through a later fetch or
  // failure, with `aria-busy` on the card marking the fetch.
  function renderResults() {
    const isNothingLeft = isSettled && !hasRange(filters)
    if (isNothingLeft || preview?.parties.length === 0) return <EmptyState title={t('drop_split_beta.empty')} />
    if (!preview) return isError ? <EmptyState title={t('common.states.no_data')} /> : <LoadingState />
    return (
      <>
        {preview.fallbackToManual && (
          <Alert color="warning" title={t('drop_split_beta.fallback_title')}>
            {t('drop_split_beta.fallback_text')}
          </Alert>
        )}
        <SplitPreview
          preview={preview}
          settings={settings}
          hasGold={filters.amount > 0}
          dropType={filters.dropType}
          onChange={edit}
        />
      </>
    )
  }

  // Cancel does not ask for valid bounds, unlike save, so a draft with wrong bounds can still be
  // thrown away.
  const actions = (
    <>
      {isDirty && (
        <Typography type="s-midi" color="warning" className={styles.unsaved}>
          {t('drop_split_beta.unsaved')}
        </Typography>
      )}
      <Button size="s" variant="secondary" disabled={!canAct} onClick={copy.discard}>
        {t('common.actions.cancel')}
      </Button>
      <Button size="s" disabled={!canAct || !hasValidBounds(settings)} onClick={singleClick(saveSettings)}>
        {t('drop_split_beta.save')}
      </Button>
    </>
  )

  return (
    <Page>
      <PageHeader
        breadcrumbs={[
          { label: t('sidebar.drop_split_new'), href: ROUTES.DROP_SPLIT_NEW },
          { label: t('drop_split_beta.settings_page') },
        ]}
        actions={actions}
      />
      {copy.isFromAssistant && isDirty && (
        <Alert color="info" title={t('drop_split_beta.assistant_draft_title')}>
          {t('drop_split_beta.assistant_draft_text')}
        </Alert>
      )}
      <div className={styles.areas}>
        <div className={styles.settings}>
          <ClanSettings settings={settings} onChange={edit} />
          <PointsSettings settings={settings} onChange={edit} />
          <ClassBonusSettings settings={settings} onChange={edit} />
          <TypeSettings settings={settings} types={types ?? []} onChange={edit} />
        </div>
        <Card padding="m" elevated={false} className={styles.results} aria-busy={isFetching}>
          <div className={styles.head}>
            <Typography type="l-strong" tag="h2">
              {t('drop_split_beta.ladder_title')}
            </Typography>
            <DropSplittingFilters hideDates {...filterBarProps} {...rangeBounds} />
          </div>
          {renderResults()}
        </Card>
      </div>
    </Page>
  )
}

export function DropSplitBeta() {
  // Read on mount and kept, so a role that changes while the page is open takes effect when it is
  // mounted again.
  const [isLeadership] = useState(isClanLeadership)
  const { data: stored, dataUpdatedAt } = useQuery({ ...splitSettingsQuery, enabled: isLeadership })

  // `replace` puts the split page in place of this history entry; otherwise the back button would
  // lead here and straight into the redirect again.
  if (!isLeadership) return <Navigate replace to={ROUTES.DROP_SPLIT_NEW} />
  // Even the assistant's proposal waits for the stored settings, which are what it changes.
  return stored ? <SettingsEditor stored={stored} readAt={dataUpdatedAt} /> : <LoadingState page />
}
