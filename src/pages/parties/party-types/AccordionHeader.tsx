/*
 * Header row of a party type in the accordion: icon, title, status, coefficient and setup count,
 * followed by the row actions and a chevron. The expanded state and its toggle come from the
 * accordion, and this component holds no state of its own. The toggle is an empty button beside
 * the visible summary, so the facts on screen are repeated in its label.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { PartyType } from '@/api/records/party'
import type { AccordionHeaderState } from '@/components/Accordion/Accordion'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { IconChartUp } from '@/components/icons/IconChartUp'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconClipboard } from '@/components/icons/IconClipboard'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Status } from '@/components/Status/Status'
import { Typography } from '@/components/Typography/Typography'
import styles from './AccordionHeader.module.css'
import { RowActions, type RowActionsProps } from './RowActions'

interface AccordionHeaderProps extends AccordionHeaderState, RowActionsProps {
  partyType: PartyType
}

/**
 * What is left after the named props are taken out goes to RowActions as it is.
 */
export function AccordionHeader({ partyType, isExpanded, toggle, contentId, ...actions }: AccordionHeaderProps) {
  const { t } = useTranslation()
  const { icon, isActive } = partyType
  // Only a missing coefficient becomes 1; a stored 0 is kept.
  const coefficient = partyType.coefficient ?? 1
  const title = partyType.title || t('party_setup.untitled')
  const status = t(isActive ? 'party_setup.active' : 'party_setup.inactive')
  const setupCount = partyType.setups?.length ?? 0
  // The summary is hidden from screen readers, so this label is how they learn the title, status
  // and figures. A fact added to the summary has to be added here as well. The coefficient is not
  // rounded here, so 1 is read as 1 while the pill shows 1.0.
  const name = [
    title,
    status,
    `${t('party_setup.coefficient')}: ${coefficient}`,
    `${setupCount} ${t('party_setup.schemas')}`,
  ].join(', ')

  // aria-controls points at contentId, which must be the id of the panel this header opens.
  // RowActions sits outside both the toggle and the hidden summary, so its buttons stay reachable.
  return (
    <div className={styles.header}>
      <button
        type="button"
        aria-label={name}
        aria-expanded={isExpanded}
        aria-controls={contentId}
        className={styles.toggle}
        onClick={toggle}
      />
      <div aria-hidden className={styles.summary}>
        <span className={styles.identity}>
          <ClassAvatar size="sm" icon={icon} text={partyType.title} />
          <Typography type="m-strong" truncate>
            {title}
          </Typography>
          <Status dot live={false} color={isActive ? 'success' : 'default'}>
            {status}
          </Status>
        </span>
        <span className={styles.pills}>
          <Pill icon={<IconChartUp />} value={coefficient.toFixed(1)} label={t('party_setup.coefficient')} />
          <Pill icon={<IconClipboard />} value={setupCount} label={t('party_setup.schemas')} />
        </span>
      </div>
      <RowActions {...actions} />
      <IconChevron size={16} direction={isExpanded ? 'up' : 'down'} className={styles.chevron} aria-hidden />
    </div>
  )
}

/**
 * A figure with its icon and caption. value is a ReactNode, so it takes the formatted coefficient
 * string as well as the plain count.
 */
function Pill({ icon, value, label }: { icon: ReactNode; value: ReactNode; label: string }) {
  return (
    <span className={styles.pill}>
      <IconWrapper icon={icon} />
      <Typography type="s-strong">{value}</Typography>
      <Typography type="xs-body" color="tertiary">
        {label}
      </Typography>
    </span>
  )
}
