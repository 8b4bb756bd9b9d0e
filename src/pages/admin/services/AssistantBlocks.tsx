/*
 * Provides the two assistant blocks of a service card: one reads and shows how much the clan has
 * asked, the other edits the daily limits by role. The usage block fetches its own data, while the
 * limits block is controlled and reports each edit to its parent, which keeps the draft and saves
 * it.
 */
import { useQuery } from '@tanstack/react-query'
import { AI_DAILY_LIMIT_MAX } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { AssistantLimits } from '@/api/records/assistant'
import type { Tenant } from '@/api/records/tenant'
import { IconChartBars } from '@/components/icons/IconChartBars'
import { IconSliders } from '@/components/icons/IconSliders'
import { NumberField } from '@/components/NumberField/NumberField'
import { Progress } from '@/components/Progress/Progress'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { formatGroupedInteger } from '@/utils/numbers'
import { assistantUsageQuery } from '../queries'
import { ServiceBlockTitle } from './ServiceBlockTitle'
import styles from './services.module.css'
import { DEFAULT_LIMITS, LIMIT_ROLES } from './terms'

/**
 * Until the usage has loaded, only the title is drawn. The maximum of the bar is at least 1, so a
 * capacity of 0 with no questions gives an empty bar of 0 out of 1 instead of 0 out of 0.
 */
export function AssistantUsageBlock({ tenant }: { tenant: Tenant }) {
  const { t } = useTranslation()
  const { data: usage } = useQuery(assistantUsageQuery(tenant.slug))
  return (
    <div className={styles.block}>
      <ServiceBlockTitle icon={<IconChartBars />}>{t('services.admin.usage')}</ServiceBlockTitle>
      {usage && (
        <>
          <p>
            <Typography type="3xl-strong">{formatGroupedInteger(usage.today.questions)}</Typography>{' '}
            <Typography type="s-body" color="secondary">
              {t('services.admin.today_of', { capacity: formatGroupedInteger(usage.today.capacity) })}
            </Typography>
          </p>
          <Progress
            aria-label={t('services.admin.usage')}
            value={usage.today.questions}
            max={Math.max(usage.today.capacity, 1)}
          />
          <Typography tag="p" type="xs-body" color="tertiary">
            {t('ai_assistant.admin.month', {
              questions: formatGroupedInteger(usage.month.questions),
              cost: usage.month.costUsd.toFixed(2),
            })}
          </Typography>
        </>
      )}
    </div>
  )
}

interface AssistantLimitsBlockProps {
  /**
   * A null limit means that the default applies, which the field shows as its placeholder.
   */
  limits: AssistantLimits
  onChange: (limits: AssistantLimits) => void
}

/**
 * Each edit sends a complete new object with one role replaced. Starting from all nulls, typing 30
 * for member gives 30 there and null for the other two. Clearing the field turns it back into
 * null, so the placeholder 20 shows again, whereas a typed 0 stays 0 and is a real limit.
 */
export function AssistantLimitsBlock({ limits, onChange }: AssistantLimitsBlockProps) {
  const { t } = useTranslation()
  return (
    <div className={cx(styles.block, styles.wide)}>
      <ServiceBlockTitle icon={<IconSliders />}>{t('services.admin.limits')}</ServiceBlockTitle>
      <div className={styles.limits}>
        {LIMIT_ROLES.map((role) => (
          <NumberField
            key={role}
            size="s"
            label={t(`ai_assistant.admin.${role}`)}
            placeholder={String(DEFAULT_LIMITS[role])}
            min={0}
            max={AI_DAILY_LIMIT_MAX}
            precision={0}
            value={limits[role]}
            onChange={(limit) => onChange({ ...limits, [role]: limit ?? null })}
          />
        ))}
      </div>
      <Typography tag="p" type="xs-body" color="tertiary">
        {t('ai_assistant.admin.description', DEFAULT_LIMITS)}
      </Typography>
    </div>
  )
}
