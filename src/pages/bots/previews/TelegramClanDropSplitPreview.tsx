/*
 * Previews the post about a clan's drop split in the language of the chat. The recent periods are
 * fetched, the unpublished ones are left out and one of the rest is picked. BotPost supplies the
 * translator, and ClanSplit then draws the pictures, the total, the dates and a table of what each
 * party earned. Without a period that has report rows, a short notice takes the place of the
 * split.
 */
import { useQuery } from '@tanstack/react-query'
import { Currency, TelegramMessageKind, type BotLanguage } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { ClanEventPeriod } from '@/api/records/dropSplit'
import { useCurrency } from '@/hooks/useCurrency'
import { formatCompact, formatGroupedInteger } from '@/utils/numbers'
import { lowerCase } from '@/utils/text'
import { BotPost } from './BotPost'
import { formatPeriod, latestPeriod } from './figures'
import styles from './post.module.css'
import { CurrencyIcon, PairTable, PartyName, PostHeading } from './postParts'
import { recentClanPeriodsQuery } from './queries'
import { TelegramBotPictures } from './TelegramBotPictures'

export function TelegramClanDropSplitPreview({ language }: { language: BotLanguage }) {
  const { data, isLoading } = useQuery(recentClanPeriodsQuery)
  // Filtering comes before picking, so an unpublished period cannot hide a published one. While
  // nothing is loaded the filter is skipped and latestPeriod receives undefined.
  const period = latestPeriod(data?.data.filter(({ isPublished }) => isPublished))

  // The body is a function because its texts need the translator that BotPost loads. The check on
  // the report's rows lets ClanSplit read report.data without testing it again.
  return (
    <BotPost language={language} isLoading={isLoading}>
      {(t) =>
        period?.report?.data?.length ? (
          <ClanSplit t={t} period={period} language={language} />
        ) : (
          <p>{t('settings.telegram_bot_unified.drop_split_preview_no_data')}</p>
        )
      }
    </BotPost>
  )
}

/**
 * A component of its own, so the currency hook runs only when there is a split to draw.
 */
function ClanSplit({ t, period, language }: { t: TFunction; period: ClanEventPeriod; language: BotLanguage }) {
  const { currencyIcon, currencyName } = useCurrency(lowerCase(language))
  const { currencyUnit, report } = period
  const coin = <CurrencyIcon src={currencyIcon(currencyUnit)} />
  // Shares in adena are shortened, while other currencies keep all their digits in groups. The
  // total above the table is written in full for either.
  const formatShare = currencyUnit === Currency.ADENA ? formatCompact : formatGroupedInteger
  // A party without earnings counts as 0 and so sinks to the bottom. The map makes a new array, so
  // sorting it does not reorder the report held in the query cache.
  const shares = report.data
    .map(({ partyInfo, goldEarned }) => ({ ...partyInfo, earned: goldEarned ?? 0 }))
    .sort((a, b) => b.earned - a.earned)

  return (
    <>
      <TelegramBotPictures kind={TelegramMessageKind.DROP_SPLIT} language={language} />
      <PostHeading
        subject={t('settings.telegram_bot_unified.drop_split_preview_clan_title')}
        topic={t('settings.telegram_bot_unified.drop_split_preview_heading')}
      />
      <strong>
        {formatGroupedInteger(Number(period.gold))} {coin}
      </strong>
      <p className={styles.period}>{formatPeriod(period.startDate, period.endDate)}</p>
      <PairTable
        headers={[
          t('settings.telegram_bot_unified.clan_stats_preview_party'),
          <>
            {coin} {currencyName(currencyUnit)}
          </>,
        ]}
        rows={shares.map(({ title, partyType, earned }) => ({
          label: <PartyName title={title} icon={partyType?.icon} />,
          value: <strong>{formatShare(earned)}</strong>,
        }))}
      />
    </>
  )
}
