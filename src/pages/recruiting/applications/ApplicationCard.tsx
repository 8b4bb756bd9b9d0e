/*
 * Draws one application in a list as a card that opens the whole application when pressed. The
 * name, handle and sending time come from the shared applicant helpers, while the status picks the
 * card's tone and pill. A transparent layout trick does the opening: an empty button is the card's
 * control, and the screenshot thumbnail repeats its click. Nothing is fetched or kept here; the
 * entry arrives as a prop and goes back unchanged through the callback.
 */
import { RecruitingStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { RecruitingEntry } from '@/api/records/recruiting'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { IconCamera } from '@/components/icons/IconCamera'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Picture } from '@/components/Picture/Picture'
import { Status } from '@/components/Status/Status'
import { toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { relativeTime } from '@/utils/dateLabels'
import { classLabel } from '@/utils/options'
import { classLabels } from '../characterClasses'
import { applicantName, sentAt, telegramHandle } from '../entries/applicant'
import { ClassPortrait } from '../entries/ClassPortrait'
import card from '../entries/EntryCard.module.css'
import { Facts } from '../entries/Facts'
import { RECRUITING_STATUS_TONES } from '../entries/statuses'
import { StatusPill } from '../entries/StatusPill'
import styles from './ApplicationCard.module.css'

interface ApplicationCardProps {
  application: RecruitingEntry
  /**
   * Receives the same entry object the card was given, so the caller need not look it up by id.
   */
  onOpen: (application: RecruitingEntry) => void
}

export function ApplicationCard({ application, onOpen }: ApplicationCardProps) {
  const { t, i18n } = useTranslation()
  const { status, nickname, username, comment, screenshotUrl } = application
  // The helper gives the trimmed nickname, else the handle, and undefined when both are blank;
  // only then does the translated fallback appear. The same name goes into the button's label, so
  // the two agree.
  const name = applicantName(application) ?? t('recruiting.card.no_name')
  // Drives both the highlighted card style and the dot in the footer.
  const isNew = status === RecruitingStatus.NEW
  // Shared by the thumbnail and the covering button, so both routes open the same application.
  const open = () => onOpen(application)

  return (
    <li className={cx(card.card, styles.toned, toneClass(RECRUITING_STATUS_TONES[status]), isNew && styles.fresh)}>
      <div className={card.head}>
        <ClassPortrait classes={application.class} level={application.level} withOthers={false} />
        <div className={card.names}>
          <Typography type="l-strong" truncate>
            {name}
          </Typography>
          {nickname?.trim() && username && (
            <span className={cx(card.withIcon, card.dimmed)}>
              <IconWrapper icon={<IconTelegram />} aria-hidden />
              <Typography type="s-body" color="inherit" truncate>
                {telegramHandle(username)}
              </Typography>
            </span>
          )}
        </div>
        <StatusPill status={status} />
      </div>

      <ul aria-label={t('recruiting.card.classes')} className={styles.classes}>
        {application.class.map((each) => (
          <li key={each} className={styles.chip}>
            <ClassAvatar size="xxs" icon={each} />
            {classLabel(each, t)}
          </li>
        ))}
      </ul>
      <Facts
        entry={application}
        mumbleLabel={t(application.withMumble ? 'recruiting.facts.mumble' : 'recruiting.facts.no_mumble')}
      />
      {comment && <p className={cx(card.comment, styles.twoLines)}>{comment}</p>}

      <div className={card.footer}>
        {isNew && <Status dot color="accent" />}
        {t('recruiting.card.sent', { time: relativeTime(sentAt(application), i18n.language) })}
        {screenshotUrl && (
          // It lies above the card's button so that its title can show, and so has to pass the click on.
          <span
            role="presentation"
            className={styles.thumbnail}
            title={t('recruiting.card.has_screenshot')}
            onClick={open}
          >
            <IconCamera size={14} aria-hidden />
            <Picture src={screenshotUrl} alt={t('recruiting.card.has_screenshot')} loading="lazy" />
          </span>
        )}
      </div>
      <button
        type="button"
        className={styles.cover}
        aria-label={t('recruiting.card.open', { name, classes: classLabels(application.class, t) })}
        onClick={open}
      />
    </li>
  )
}
