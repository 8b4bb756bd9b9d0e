/*
 * Loads the recruitment statistics and draws them as charts: a row of funnel stages, then the
 * weekly trend and the class distribution. RecruitingStatistics decides between skeleton, charts
 * and a message that there is no data, and mounts Charts only once data exists. Charts can
 * therefore rely on its figures without checks of its own, apart from the weekly ones.
 */
import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import type { RecruitmentStatistics } from '@/api/records/recruiting'
import { recruitmentBotApi } from '@/api/recruitmentBot'
import { Card } from '@/components/Card/Card'
import { IconChartUp } from '@/components/icons/IconChartUp'
import { Page } from '@/components/Page/Page'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Typography } from '@/components/Typography/Typography'
import { repeatRender } from '@/utils/repeatRender'
import { ChartCard } from '../statistics/ChartCard'
import { SegmentChart, WeeklyChart } from '../statistics/charts'
import { ClassDistributionList } from '../statistics/ClassDistributionList'
import { funnelStages } from '../statistics/figures'
import styles from './RecruitingStatistics.module.css'

/**
 * Draws count cards with two lines of text and a block of the given height, standing in for a
 * title, a hint and a chart.
 */
function placeholderCards(count: number, height: number) {
  return repeatRender(count, () => (
    <Card elevated={false} padding="m" className={styles.placeholder}>
      <Skeleton variant="text" width={180} height={18} />
      <Skeleton variant="text" width="100%" height={14} />
      <Skeleton width="100%" height={height} />
    </Card>
  ))
}

/**
 * Works from total.member for both the stages and the class distribution, so these cover members
 * and not the whole of total.
 */
function Charts({ statistics: { total, weekly } }: { statistics: RecruitmentStatistics }) {
  const { t } = useTranslation()
  // Depends on the translation function as well, because the stages contain finished texts and
  // must be rebuilt when the language changes.
  const stages = useMemo(() => funnelStages(total.member, t), [total, t])
  // The stage's title doubles as the React key, so no two stages may share one. Without weekly
  // figures the trend card keeps its title and hint but has no chart inside.
  return (
    <>
      <div className={styles.funnel}>
        {stages.map((stage) => (
          <ChartCard key={stage.title} title={stage.title} hint={stage.hint} legend={stage.segments}>
            <SegmentChart stage={stage} />
          </ChartCard>
        ))}
      </div>
      <div className={styles.trends}>
        <ChartCard
          title={t('telegram_bots.recruitment.stats.weekly_trend')}
          hint={t('telegram_bots.recruitment.stats.weekly_trend_hint')}
        >
          {weekly && <WeeklyChart weeks={weekly} />}
        </ChartCard>
        <ChartCard
          title={t('telegram_bots.recruitment.stats.class_distribution')}
          hint={t('telegram_bots.recruitment.stats.class_distribution_hint')}
        >
          <ClassDistributionList distribution={total.member.classDistribution} />
        </ChartCard>
      </div>
    </>
  )
}

export function RecruitingStatistics() {
  const { t } = useTranslation()
  // The key has no parameters, so every use of it shares one cached result.
  const { data, isLoading } = useQuery({
    queryKey: ['recruitment-statistics'],
    queryFn: () => recruitmentBotApi.getStatistics(),
  })

  // True while the first load is running. A later refetch in the background keeps the charts on
  // screen. The skeleton uses the same two rows as the charts, with two cards in the lower one, so
  // that the layout moves little when the data arrives.
  if (isLoading) {
    return (
      <Page aria-busy>
        <div className={styles.funnel}>{placeholderCards(3, 170)}</div>
        <div className={styles.trends}>{placeholderCards(2, 200)}</div>
      </Page>
    )
  }

  // The page has no visible title, so the hidden heading names it for screen readers. A request
  // that failed without earlier data also leaves data undefined and ends in the message below.
  return (
    <Page>
      <h1 className="visually-hidden">{t('sidebar.recruiting_statistics')}</h1>
      {data ? (
        <Charts statistics={data} />
      ) : (
        <div className={styles.noData}>
          <IconChartUp size={48} opacity={0.5} aria-hidden />
          <Typography tag="p" color="tertiary" align="center">
            {t('telegram_bots.recruitment.stats.no_data')}
          </Typography>
        </div>
      )}
    </Page>
  )
}
