/*
 * Lists contributions as an ordered list of cards, in the order they are passed in. Each entry
 * shows who gave how much for which party, when, and with what verdict, plus the note and the
 * rejection reason if they are filled in. One tone derived from the status colours both the entry
 * and its badge. Viewing a proof is left to the caller, who receives the link.
 */
import { useTranslation } from 'react-i18next'
import type { BudgetContribution } from '@/api/records/budget'
import { Avatar } from '@/components/Avatar/Avatar'
import { Card } from '@/components/Card/Card'
import { MemberIdentity } from '@/components/Member/MemberIdentity'
import { Status } from '@/components/Status/Status'
import { toneClass, type Tone } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { relativeDayLabel } from '@/utils/dateLabels'
import { formatAbbreviatedShort } from '@/utils/numbers'
import { lowerCase } from '@/utils/text'
import styles from './ContributionsTimeline.module.css'
import { ScreenshotButton } from './ScreenshotButton'

/**
 * Keys are the upper-case statuses as they arrive. Partial makes a lookup possibly undefined for
 * the type checker, which is what calls for the fallback where it is read.
 */
const STATUS_TONES: Partial<Record<string, Tone>> = { APPROVED: 'success', REJECTED: 'danger' }

interface ContributionsTimelineProps {
  contributions: readonly BudgetContribution[]
  /**
   * Called with the link of the clicked entry; entries without one get no button.
   */
  onViewScreenshot: (url: string) => void
}

/**
 * Names fall back with || and not ??, so an empty nickname or party title is replaced by the
 * "unknown" text as well as a missing one. The amount keeps its plus sign and colour whatever the
 * status; the verdict shows in the tone and the badge.
 */
export function ContributionsTimeline({ contributions, onViewScreenshot }: ContributionsTimelineProps) {
  const { t } = useTranslation()
  return (
    <ol>
      {contributions.map(
        ({ id, submittedBy, party, amount, status, createdAt, screenshotUrl, note, rejectionReason }) => {
          // APPROVED gives success and REJECTED danger; any other status, such as one still
          // waiting, gives warning. The badge text is looked up separately by the lower-cased
          // status, so APPROVED reads clan_budget.contribution_approved, and a new status needs a
          // translation even though its colour falls back.
          const tone = STATUS_TONES[status] ?? 'warning'
          return (
            <li key={id} className={cx(styles.entry, toneClass(tone))}>
              <Card padding="s" className={styles.card}>
                <div className={styles.who}>
                  <MemberIdentity
                    size="s"
                    avatar={<Avatar size="sm" text={submittedBy?.nickname || '?'} aria-hidden />}
                    nickname={submittedBy?.nickname || t('common.states.unknown_user')}
                    subtitle={party?.title || t('common.states.unknown_party')}
                  />
                  <Typography type="m-strong" color="success">
                    +{formatAbbreviatedShort(amount)}
                  </Typography>
                </div>
                <div className={styles.footer}>
                  <Typography type="xs-body" color="tertiary" className={styles.day}>
                    {relativeDayLabel(createdAt, t)}
                  </Typography>
                  <Status dot variant="outline" live={false} color={tone}>
                    {t(`clan_budget.contribution_${lowerCase(status)}`)}
                  </Status>
                  <ScreenshotButton url={screenshotUrl} onView={onViewScreenshot} />
                </div>
                {note && (
                  <Typography tag="p" type="s-body" color="secondary" className={styles.note}>
                    {note}
                  </Typography>
                )}
                {rejectionReason && (
                  <Typography tag="p" type="s-body" color="secondary">
                    <Typography type="s-midi" color="danger">
                      {t('clan_budget.rejection_reason')}:
                    </Typography>{' '}
                    {rejectionReason}
                  </Typography>
                )}
              </Card>
            </li>
          )
        },
      )}
    </ol>
  )
}
