/*
 * Draws the header of an event type in an accordion, with a button that expands the editor and a
 * switch that turns the type on or off. The two are siblings, so each handles its own clicks. The
 * parent stores the new state and closes the editor; this component decides when to ask for that.
 */
import { useTranslation } from 'react-i18next'
import type { ClanEventType } from '@/api/records/event'
import type { AccordionHeaderState } from '@/components/Accordion/Accordion'
import { EventAvatar } from '@/components/Avatar/EventAvatar'
import { IconChevron } from '@/components/icons/IconChevron'
import { Picture } from '@/components/Picture/Picture'
import { Switch } from '@/components/Switch/Switch'
import { Typography } from '@/components/Typography/Typography'
import { useOpening } from '@/hooks/useOpening'
import { cx } from '@/utils/cx'
import banner from '../banner.module.css'
import styles from './EventTypeBanner.module.css'

interface EventTypeBannerProps extends AccordionHeaderState {
  type: ClanEventType
  summary: string | undefined
  /**
   * The promise must settle with the outcome of storing, since the closing waits for it and is
   * skipped when it rejects.
   */
  onToggleActive: (isActive: boolean) => Promise<unknown>
  /** Ends the editing once the switch was stored. */
  onClose: () => void
}

export function EventTypeBanner({
  type,
  summary,
  isExpanded,
  toggle,
  contentId,
  onToggleActive,
  onClose,
}: EventTypeBannerProps) {
  const { t } = useTranslation()
  const opening = useOpening(isExpanded)
  // An inactive type shows that it is inactive even if a summary exists. An active one without a
  // summary has no second line.
  const note = type.isActive ? summary : t('skills.inactive')

  // A rejection leaves the editor open and is swallowed by the switch's handler, so it doesn't
  // surface as an unhandled one.
  async function switchTo(isActive: boolean) {
    // Taken before the await and asked after it, because the viewer may close the editor while the
    // request is running. A late answer then doesn't call onClose for an opening that has already
    // ended.
    const isStillOpen = opening.remember()
    await onToggleActive(isActive)
    if (isStillOpen()) onClose()
  }

  return (
    <div className={cx(banner.shaded, styles.banner, !type.isActive && styles.inactive)}>
      {type.imageUrl && (
        <Picture src={type.imageUrl} fallback={null} alt="" className={cx(banner.picture, styles.picture)} />
      )}
      <button
        type="button"
        aria-expanded={isExpanded}
        aria-controls={contentId}
        className={styles.toggle}
        onClick={toggle}
      >
        <EventAvatar type={type} size="sm" shape="square" aria-hidden />
        <span className={styles.text}>
          <Typography type="m-strong" truncate>
            {type.title}
          </Typography>
          {note && (
            <Typography type="s-body" color="secondary" truncate>
              {note}
            </Typography>
          )}
        </span>
        <IconChevron direction={isExpanded ? 'up' : 'down'} size={16} aria-hidden />
      </button>
      {/* Laid over the button, not inside it, so that switching never opens the editor. */}
      <Switch
        size="s"
        label={type.title}
        hideLabel
        checked={type.isActive}
        onChange={(isActive) => void switchTo(isActive).catch(() => undefined)}
        className={styles.switch}
      />
    </div>
  )
}
