/*
 * Previews the posts about one party's drop split, in the language of the chat. A period is picked
 * from the party's published ones, and its report supplies both halves of the preview. The first
 * half is the attendance table from the drop splitting pages, scaled down to fit like a picture.
 * The second is the text message, with the total, the dates and what each member earned. A period
 * without a report gives a notice instead.
 */
import { useQuery } from '@tanstack/react-query'
import { Currency, type BotLanguage } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { Party } from '@/api/records/party'
import type { InPartyDropReport, PartyPeriod } from '@/api/records/partySplit'
import { useCurrency } from '@/hooks/useCurrency'
import { useInPartyMemberColumns } from '@/pages/drop-splitting/in-party/table/useInPartyMemberColumns'
import { SplitTable } from '@/pages/drop-splitting/shared/SplitTable'
import { formatGroupedInteger } from '@/utils/numbers'
import { lowerCase } from '@/utils/text'
import { BotPost } from './BotPost'
import { formatPeriod, latestPeriod } from './figures'
import styles from './post.module.css'
import { CurrencyIcon, MemberName, PairTable, PostHeading } from './postParts'
import { publishedPartyPeriodsQuery } from './queries'
import { ScaledToFit } from './ScaledToFit'

interface TelegramDropSplitPreviewProps {
  party: Party
  language: BotLanguage
}

export function TelegramDropSplitPreview({ party, language }: TelegramDropSplitPreviewProps) {
  const { data, isLoading } = useQuery(publishedPartyPeriodsQuery(party.id))
  // Unlike the clan's preview this one applies no filter of its own, and leaves the choice of
  // periods to the query.
  const period = latestPeriod(data?.data)

  // The report is handed over beside the period because the check here proves that it exists,
  // which the type of the period alone does not say.
  return (
    <BotPost language={language} isLoading={isLoading}>
      {(t) =>
        period?.report ? (
          <PartySplit {...{ t, party, language, period }} report={period.report} />
        ) : (
          <p>{t('settings.telegram_bot_unified.drop_split_preview_no_data')}</p>
        )
      }
    </BotPost>
  )
}

/**
 * Adds what is known only after loading: the translator, the period and a report that is certain
 * to be there.
 */
interface PartySplitProps extends TelegramDropSplitPreviewProps {
  t: TFunction
  period: PartyPeriod
  report: InPartyDropReport
}

/**
 * Stands in for the handlers that the column hook takes. The table is inert, so they have nothing
 * to do.
 */
const doNothing = () => undefined

/**
 * Kept apart from the parent so that its hooks run only once there is a report, and not behind a
 * condition.
 */
function PartySplit({ t, party, language, period, report }: PartySplitProps) {
  // When the currency is gold and ownGoldName is not set, the last table's header uses the
  // preview's own wording. Otherwise it uses currencyName.
  const { currencyIcon, currencyName, ownGoldName } = useCurrency(lowerCase(language))
  // The report's currency comes first, then the period's, and gold when neither has one. The icon,
  // the columns and the header all use this one value, so they cannot disagree.
  const currency = report.currencyUnit ?? period.currencyUnit ?? Currency.GOLD
  // Used twice: to build the columns and to count the static ones. With nine columns and four
  // events, 9 - 4 leaves five static, which relies on the hook giving one column to each event.
  const eventsList = report.eventsList ?? []
  // A report without party data leaves both tables without rows and does not fail.
  const drops = report.partyData?.memberDrops ?? []
  const columns = useInPartyMemberColumns({
    language: lowerCase(language),
    goldPerPoint: report.goldPerPoint ?? 0,
    dropType: lowerCase(currency),
    eventsList,
    onEditEvent: doNothing,
    onDeleteEvent: doNothing,
    onAttendanceClick: doNothing,
  })

  // Shared by both headings. The title stored in the report wins over the party's present one,
  // while the icon comes from the party itself.
  const heading = { subject: report.partyData?.partyInfo?.title ?? party.title, partyIconClass: party.partyType?.icon }
  const coin = <CurrencyIcon src={currencyIcon(currency)} />
  // Formatted once, for the badge above the attendance table and for the amount in the message.
  const total = formatGroupedInteger(Number(period.gold))

  return (
    <>
      <div className={styles.sheet}>
        <div className={styles.sheetHeader}>
          <PostHeading {...heading} topic={t('settings.telegram_bot_unified.drop_split_preview_attendance_title')} />
          <strong className={styles.badge}>
            {coin} {total}
          </strong>
        </div>
        {/* In the chat this table is a picture, so nothing in it can be pressed. */}
        <div inert>
          <ScaledToFit>
            <SplitTable
              autoWidth
              mobileLayout="scroll"
              columns={columns}
              data={drops}
              rowKey="userId"
              staticColumnsCount={columns.length - eventsList.length}
            />
          </ScaledToFit>
        </div>
      </div>
      <PostHeading {...heading} topic={t('settings.telegram_bot_unified.drop_split_preview_heading')}>
        {' '}
        <span className={styles.amount}>
          ({total} {coin})
        </span>
      </PostHeading>
      <p className={styles.period}>{formatPeriod(period.startDate, period.endDate)}</p>
      <PairTable
        headers={[
          t('settings.telegram_bot_unified.drop_split_preview_member'),
          <>
            {coin}{' '}
            {currency === Currency.GOLD && !ownGoldName
              ? t('settings.telegram_bot_unified.drop_split_preview_currency')
              : currencyName(currency)}
          </>,
        ]}
        rows={drops.map((drop) => ({
          label: <MemberName member={drop} />,
          value: formatGroupedInteger(drop.goldEarned ?? 0),
        }))}
      />
    </>
  )
}
