/*
 * Shows the clan rankings for parties or members, with filters, champion tiles, an optional
 * comparison chart and a table. The view and the sort metric come from useRankingAddress, while
 * the filters and the open state of the chart are local. Both feed useRanking, whose entries are
 * ranked by the current metric and then handed on to the chart and the table. Tiles and table
 * headers change the metric through the same updateAddress, so the parts stay in step.
 */
import type { CharacterClass } from '@tarnwick/common'
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Card } from '@/components/Card/Card'
import { EMPTY_RANGE } from '@/components/DatepickerField/calendar'
import { DatepickerField } from '@/components/DatepickerField/DatepickerField'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconChartBars } from '@/components/icons/IconChartBars'
import { IconChartUp } from '@/components/icons/IconChartUp'
import { IconSwordwoman } from '@/components/icons/IconSwordwoman'
import { IconWingCloak } from '@/components/icons/IconWingCloak'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { SelectField } from '@/components/SelectField/SelectField'
import { Tabs } from '@/components/Tabs/Tabs'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { useClanEventTypeOptions } from '@/hooks/useClanEventTypeOptions'
import { useClassOptions } from '../characterClasses'
import { ChampionTiles } from '../rankings/ChampionTiles'
import { METRIC_LABEL_KEYS } from '../rankings/metrics'
import { racersOf, rankEntries, type RankingView } from '../rankings/ranking'
import { RankingTable } from '../rankings/RankingTable'
import { RankRaceChart } from '../rankings/RankRaceChart'
import { useRanking } from '../rankings/useRanking'
import { useRankingAddress } from '../rankings/useRankingAddress'
import { TitleIcon } from '../TitleIcon'
import styles from './Leadership.module.css'

export function Leadership() {
  const { t } = useTranslation()
  // updateAddress takes just the part that changes: the tabs pass a view, the tiles pass a sort.
  const [address, updateAddress] = useRankingAddress()
  const [range, setRange] = useState(EMPTY_RANGE)
  const [typeIds, setTypeIds] = useState<string[]>([])
  // Undefined stands for no class filter. The choice lives here and not in the select, so it
  // survives a switch to the parties view, where that select is not drawn.
  const [characterClass, setCharacterClass] = useState<CharacterClass>()
  const [isComparing, setComparing] = useState(false)
  // Inactive event types are asked for as well, so that they can be picked in the filter.
  const typeOptions = useClanEventTypeOptions({ includeInactive: true })
  const classOptions = useClassOptions()

  const { view, sort } = address
  // The sort is not passed on: a new metric reorders the entries already at hand in the next step.
  const { entries, scope, isLoading } = useRanking(view, { range, typeIds, characterClass })
  // Memoised so that opening the chart or another plain redraw does not rank again. racers depends
  // on this result, so it too stays the same object until the entries or the sort change.
  const ranking = useMemo(() => rankEntries(entries, sort), [entries, sort])
  const racers = useMemo(() => racersOf(ranking), [ranking])
  // Serves both as the visible heading and as the label of the table, so the two name the same
  // metric.
  const tableTitle = t('leadership.table_title', { metric: t(METRIC_LABEL_KEYS[sort]) })

  // Covers just the part below the filters. The header and the tabs are drawn outside it, so a
  // user who filters down to nothing can still change the filter.
  function renderContent() {
    // Loading has to be checked before emptiness, or a list that has not arrived yet would be
    // announced as having no data.
    if (isLoading) return <LoadingState page />
    if (entries.length === 0) {
      return (
        <Card padding="m">
          <EmptyState icon={<IconChartBars />} title={t('leadership.no_data')} />
        </Card>
      )
    }
    // The tiles get the unranked entries and the current metric as activeKey, while the table gets
    // the finished ranking. The chart is mounted only while isComparing is true, so closing it
    // also drops whatever state it holds, and aria-expanded tells screen readers which of the two
    // applies.
    return (
      <>
        <ChampionTiles entries={entries} activeKey={sort} onPick={(metric) => updateAddress({ sort: metric })} />
        <div className={styles.row}>
          <Typography tag="h2" type="m-strong">
            {tableTitle}
          </Typography>
          <TextButton
            startIcon={<IconChartUp />}
            aria-expanded={isComparing}
            onClick={() => setComparing(!isComparing)}
          >
            {t('leadership.compare')}
          </TextButton>
        </div>
        {isComparing && (
          <Card padding="m" role="region" aria-label={t('leadership.compare')}>
            <RankRaceChart kind={view} metric={sort} entities={racers} scope={scope} />
          </Card>
        )}
        <RankingTable ranking={ranking} address={address} onSort={updateAddress} label={tableTitle} />
      </>
    )
  }

  // The class select appears in the members view alone. The tabs report the chosen view to
  // updateAddress, and the new value comes back through address, so the selected tab and the
  // loaded ranking cannot differ.
  return (
    <Page>
      <PageHeader
        className={styles.header}
        startSlot={
          <TitleIcon>
            <IconChartBars />
          </TitleIcon>
        }
        title={t('leadership.title')}
        subtitle={t('leadership.description')}
        actions={
          <>
            <DatepickerField
              range
              clearable
              size="s"
              className={styles.field}
              placeholder={t('leadership.filter_by_date')}
              value={range}
              onChange={setRange}
            />
            <SelectField
              multiple
              clearable
              size="s"
              maxVisibleChips={2}
              avatarShape="square"
              className={styles.field}
              placeholder={t('leadership.all_events')}
              options={typeOptions}
              value={typeIds}
              onChange={setTypeIds}
            />
          </>
        }
      />
      <div className={styles.row}>
        <Tabs<RankingView>
          variant="segmented"
          className={styles.views}
          aria-label={t('leadership.view_label')}
          items={[
            { value: 'parties', label: t('leadership.tabs.parties'), icon: <IconWingCloak /> },
            { value: 'members', label: t('leadership.tabs.members'), icon: <IconSwordwoman /> },
          ]}
          value={view}
          onChange={(chosen) => updateAddress({ view: chosen })}
        />
        {view === 'members' && (
          <SelectField
            searchable
            clearable
            size="s"
            avatarShape="square"
            className={styles.field}
            placeholder={t('leadership.all_classes')}
            options={classOptions}
            value={characterClass}
            onChange={setCharacterClass}
          />
        )}
      </div>
      {renderContent()}
    </Page>
  )
}
