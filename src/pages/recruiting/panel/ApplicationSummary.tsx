/*
 * Lays out what an applicant sent: classes, contact, sending time, a table of facts, comment and
 * screenshot. Empty values are treated in two ways: a fact keeps its row and shows a dash, while
 * the contact, comment and screenshot disappear altogether. Wording and fallbacks come from the
 * helpers that the cards use, so both views describe an entry alike. Opening the image is left to
 * the parent.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { RecruitingEntry } from '@/api/records/recruiting'
import { IconCamera } from '@/components/icons/IconCamera'
import { IconClock } from '@/components/icons/IconClock'
import { IconHeadphones } from '@/components/icons/IconHeadphones'
import { IconStar } from '@/components/icons/IconStar'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { IconUser } from '@/components/icons/IconUser'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Picture } from '@/components/Picture/Picture'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { openTelegramContact } from '@/store/openTelegramContact'
import { relativeTime } from '@/utils/dateLabels'
import { lowerCase } from '@/utils/text'
import { classLabels } from '../characterClasses'
import { memberKindKey, sentAt, telegramHandle } from '../entries/applicant'
import { ClassPortrait } from '../entries/ClassPortrait'
import { PrimeTimeIcon } from '../entries/PrimeTimeIcon'
import styles from './ApplicationSummary.module.css'

/**
 * Any falsy value becomes a dash, so null, an empty string and a level of 0 look the same. Values
 * for which that would be wrong must be turned into text first, as is done for Mumble, where false
 * becomes a translated "no". The wrapping div keeps each term and its description together inside
 * the list.
 */
function Fact({ icon, label, value }: { icon: ReactNode; label: string; value: ReactNode }) {
  return (
    <div className={styles.fact}>
      <dt>
        <IconWrapper icon={icon} aria-hidden />
        {label}
      </dt>
      <dd>{value || '—'}</dd>
    </div>
  )
}

interface ApplicationSummaryProps {
  entry: RecruitingEntry
  /**
   * Gets the screenshot's address; the parent decides how to enlarge it.
   */
  onOpenImage: (url: string) => void
}

/**
 * Expects a loaded entry, so the caller has to deal with loading and errors before rendering it.
 */
export function ApplicationSummary({ entry, onOpenImage }: ApplicationSummaryProps) {
  const { t, i18n } = useTranslation()
  // Taking these out as constants lets the checks below hold inside the click handlers too, where
  // username and screenshotUrl must be strings.
  const { username, level, online, primeTime, comment, screenshotUrl } = entry

  // The portrait keeps its default of showing the other classes as small avatars, and the line
  // beside it names them all. Time online and prime time are tested before their translation keys
  // are built, so a missing one reaches the fact as an empty value and shows the dash. The picture
  // has an empty alt because the button around it already has a label; a second text would add
  // nothing for a screen reader.
  return (
    <>
      <section aria-label={t('recruiting.panel.summary')} className={styles.summary}>
        <ClassPortrait size="l" classes={entry.class} level={level} />
        <div className={styles.about}>
          <Typography type="m-strong">{classLabels(entry.class, t)}</Typography>
          {username && (
            <TextButton size="s" startIcon={<IconTelegram />} onClick={() => openTelegramContact(username)}>
              {telegramHandle(username)}
            </TextButton>
          )}
          <Typography type="s-body" color="tertiary">
            {t('recruiting.card.sent', { time: relativeTime(sentAt(entry), i18n.language) })}
          </Typography>
        </div>
      </section>

      <dl className={styles.facts}>
        <Fact icon={<IconStar />} label={t('recruiting.facts.level')} value={level} />
        <Fact
          icon={<IconClock />}
          label={t('recruiting.facts.online')}
          value={online && t(`common.online_time.${lowerCase(online)}`)}
        />
        <Fact
          icon={<PrimeTimeIcon primeTime={primeTime} />}
          label={t('recruiting.facts.prime_time')}
          value={primeTime && t(`common.prime_time.${lowerCase(primeTime)}`)}
        />
        <Fact
          icon={<IconHeadphones />}
          label={t('recruiting.facts.mumble_label')}
          value={t(entry.withMumble ? 'common.yes' : 'common.no')}
        />
        <Fact icon={<IconUser />} label={t('recruiting.facts.member_kind')} value={t(memberKindKey(entry))} />
      </dl>

      {comment && <blockquote className={styles.comment}>{comment}</blockquote>}

      {screenshotUrl && (
        <button
          type="button"
          className={styles.screenshot}
          aria-label={t('recruiting.panel.open_screenshot')}
          onClick={() => onOpenImage(screenshotUrl)}
        >
          <Picture src={screenshotUrl} alt="" />
          <span className={styles.caption}>
            <IconCamera size={14} aria-hidden />
            {t('recruiting.panel.screenshot')}
          </span>
        </button>
      )}
    </>
  )
}
