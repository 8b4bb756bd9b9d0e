/*
 * Draws the card of a running tour and the glow around the control to press next. The tour state
 * comes in as a prop, and `useTourProgress` watches the page and the user's presses and moves the
 * store on, which brings the next state back here. On a mobile layout the card is a strip with the
 * current step alone; otherwise it lists the steps with their marks and offers the chat. Closing
 * stops the tour in the store.
 */
import { useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconClose } from '@/components/icons/IconClose'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { cx } from '@/utils/cx'
import styles from './TourCard.module.css'
import { stepTextKey, tourSteps } from './tourSteps'
import { type TourState, tourStore } from './tourStore'
import { useTourProgress } from './useTourProgress'

/** Room for the strip below a page's or a form's last control, which could not be scrolled out from under it. */
const STRIP_ROOM = '88px'

export function TourCard({ tour, onOpenChat }: { tour: TourState; onOpenChat: () => void }) {
  const { t } = useTranslation()
  const isMobile = useIsMobileLayout()
  const glowRef = useRef<HTMLDivElement>(null)
  // The glow is placed through the ref on each animation frame, by writing its styles directly, so
  // following a control costs no render. The ref is empty while `showsGlow` is false.
  const { showsGlow, goBack } = useTourProgress(tour, glowRef)
  const { step, finished } = tour
  // One text for each entry in `tourSteps`, so the length also serves as the step count.
  const texts = tourSteps[tour.tour].map((_, index): string => t(stepTextKey(tour.tour, index), ''))
  // Steps count from 0, so step 1 of ADD_MEMBER, which has three, reads as 2 of 3. `finished` is
  // asked first because `step` stays on the last one when the tour is done.
  const progress = finished
    ? t('tours.done')
    : t('tours.step_of', { step: step + 1, count: texts.length, text: texts[step] })

  // Set on the root element, so that the whole page inherits it. The cleanup takes it away when
  // the layout widens or the card goes; otherwise the page would keep room for a strip that is not
  // there.
  useEffect(() => {
    if (!isMobile) return
    const { style } = document.documentElement
    style.setProperty('--covered-height', STRIP_ROOM)
    return () => void style.removeProperty('--covered-height')
  }, [isMobile])

  // `goBack` exists only while the user is off the page the step belongs to. A finished tour has
  // nothing to go back for.
  const backButton = goBack && !finished && (
    <TextButton size="s" onClick={goBack}>
      {t('tours.back')}
    </TextButton>
  )

  return (
    <>
      {showsGlow && <div ref={glowRef} data-tour-glow className={styles.glow} />}
      <section aria-label={t('tours.label')} aria-live="polite" className={cx(styles.card, isMobile && styles.strip)}>
        <div className={styles.row}>
          <Typography type="s-strong">{t(`tours.${tour.tour}.title`)}</Typography>
          <IconButton
            variant="ghost"
            size="xs"
            icon={<IconClose />}
            aria-label={t('tours.close')}
            onClick={tourStore.stop}
          />
        </div>
        {isMobile ? (
          <div className={styles.row}>
            <Typography type="xs-body" color={finished ? 'success' : 'secondary'}>
              {progress}
            </Typography>
            {backButton}
          </div>
        ) : (
          <>
            <ol className={styles.steps}>
              {texts.map((text, index) => {
                // At step 1 of three, the first is done, the second is current and the third is
                // neither. Finishing marks the last one too, which `index < step` alone would
                // leave open.
                const isDone = finished || index < step
                return (
                  <li
                    key={index}
                    aria-current={!finished && index === step && 'step'}
                    className={cx(styles.step, isDone && styles.done)}
                  >
                    <span className={styles.mark}>{isDone && <IconCheck size={12} aria-hidden />}</span>
                    {text}
                  </li>
                )
              })}
            </ol>
            {/* In the list only the marks move on, of which a screen reader tells nothing. A block, or it would read the
                whole card again. */}
            {!finished && <div className="visually-hidden">{progress}</div>}
            <div className={styles.row}>
              {finished && (
                <Typography type="s-midi" color="success">
                  {progress}
                </Typography>
              )}
              {backButton}
              <TextButton
                size="s"
                variant="muted"
                className={styles.openChat}
                // The focus stays in the form, which gets it back when the chat is closed.
                onMouseDown={(event) => event.preventDefault()}
                onClick={onOpenChat}
              >
                {t('tours.open_chat')}
              </TextButton>
            </div>
          </>
        )}
      </section>
    </>
  )
}
