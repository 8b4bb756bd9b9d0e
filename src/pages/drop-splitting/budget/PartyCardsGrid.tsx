/*
 * Shows one card per party with its standing, its progress towards the recommended amount and its
 * contributions that still wait for a decision. The grid splits the pending contributions by party
 * id and gives each card its share, which PendingList renders with the approve and reject buttons
 * for a clan leader. Decisions aren't made here: the callbacks pass the contribution's id to the
 * parent, and the cards change when new data comes in.
 */
import { useTranslation } from 'react-i18next'
import type { BudgetContribution, BudgetPartySummary } from '@/api/records/budget'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { Card } from '@/components/Card/Card'
import { ActionButton } from '@/components/IconButton/ActionButton'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconClose } from '@/components/icons/IconClose'
import { MemberIdentity } from '@/components/Member/MemberIdentity'
import { Progress } from '@/components/Progress/Progress'
import { Status, type StatusColor } from '@/components/Status/Status'
import { Typography } from '@/components/Typography/Typography'
import { formatAbbreviatedShort } from '@/utils/numbers'
import { partyProgress } from './amounts'
import styles from './PartyCardsGrid.module.css'
import { ScreenshotButton } from './ScreenshotButton'

/**
 * Standings are lower case, unlike the contribution statuses. Anything but complete or partial
 * falls back to danger where the badge is drawn.
 */
const STANDING_COLORS: Partial<Record<string, StatusColor>> = { complete: 'success', partial: 'warning' }

/**
 * Shared by the grid and the list inside each card, so the grid can hand most of these on without
 * naming them.
 */
interface PendingProps {
  /** The pending ones. */
  contributions: readonly BudgetContribution[]
  /**
   * Without it the pending entries and their proofs are still visible, but the two decision
   * buttons are left out.
   */
  isClanLeader: boolean
  onViewScreenshot: (url: string) => void
  /**
   * Takes the id of the contribution, not that of the party or the budget.
   */
  onApprove: (id: number) => void
  onReject: (id: number) => void
}

interface PartyCardsGridProps extends PendingProps {
  partySummaries: readonly BudgetPartySummary[]
  /**
   * The same figure applies to each party. At 0 the bar stays empty, as partyProgress avoids
   * dividing by it.
   */
  recommendedAmount: number
}

function PendingList({ contributions, isClanLeader, onViewScreenshot, onApprove, onReject }: PendingProps) {
  const { t } = useTranslation()
  // Keeps an empty box and a count of 0 out of cards with nothing pending. It has to stay below
  // the hook, because React needs the same hooks to run on each render.
  if (contributions.length === 0) return null
  return (
    <div className={styles.pending}>
      <Typography tag="p" type="xs-strong" color="warning" className={styles.pendingCount}>
        {contributions.length} {t('clan_budget.pending_contributions')}
      </Typography>
      {contributions.map(({ id, submittedBy, amount, screenshotUrl }) => {
        // An empty nickname counts as unknown too.
        const nickname = submittedBy?.nickname || t('common.states.unknown_user')
        // Built once because it is both shown and part of the group's label, for example "Ann
        // +1.5K". That label tells screen reader users which entry the otherwise identical approve
        // and reject buttons belong to.
        const sum = `+${formatAbbreviatedShort(amount)}`
        return (
          <div key={id} role="group" aria-label={`${nickname} ${sum}`} className={styles.contribution}>
            <Typography type="s-body" truncate>
              {nickname}
            </Typography>
            <Typography type="s-strong" className={styles.amount}>
              {sum}
            </Typography>
            <ScreenshotButton url={screenshotUrl} onView={onViewScreenshot} />
            {isClanLeader && (
              <>
                <ActionButton
                  label={t('clan_budget.actions.approve')}
                  icon={<IconCheck />}
                  color="success"
                  onClick={() => onApprove(id)}
                />
                <ActionButton
                  label={t('clan_budget.actions.reject')}
                  icon={<IconClose />}
                  color="danger"
                  onClick={() => onReject(id)}
                />
              </>
            )}
          </div>
        )
      })}
    </div>
  )
}

/**
 * The rest object holds isClanLeader and the three callbacks. The full contributions list is taken
 * out of it on purpose and replaced per card by the filtered one, so a contribution whose partyId
 * matches no summary appears nowhere. Progress is capped: 50 of 200 fills a quarter of the bar and
 * 300 of 200 fills it completely, while the text beside it still shows the real sum.
 */
export function PartyCardsGrid({ partySummaries, contributions, recommendedAmount, ...review }: PartyCardsGridProps) {
  const { t } = useTranslation()
  return (
    <div role="list" className={styles.grid}>
      {partySummaries.map(({ partyId, partyName, partyLeaderName, partyIcon, totalContributed, status }) => (
        <Card key={partyId} role="listitem" padding="m" className={styles.card}>
          <div className={styles.party}>
            <MemberIdentity
              size="s"
              nickname={partyName}
              subtitle={partyLeaderName}
              avatar={<ClassAvatar icon={partyIcon} text={partyName} />}
            />
            <Status dot variant="outline" live={false} color={STANDING_COLORS[status] ?? 'danger'}>
              {t(`clan_budget.status_${status}`)}
            </Status>
          </div>
          <div className={styles.party}>
            <Progress value={partyProgress(totalContributed, recommendedAmount)} aria-label={partyName} />
            <Typography type="s-body" color="secondary" noWrap>
              <Typography type="s-strong" color="accent">
                {formatAbbreviatedShort(totalContributed)}
              </Typography>{' '}
              / {formatAbbreviatedShort(recommendedAmount)}
            </Typography>
          </div>
          <PendingList {...review} contributions={contributions.filter((one) => one.partyId === partyId)} />
        </Card>
      ))}
    </div>
  )
}
