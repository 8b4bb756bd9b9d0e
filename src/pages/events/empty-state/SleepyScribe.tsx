/*
 * Shows the scribe as a button that reacts to being poked. A click calls poke from useScribeMood,
 * and the new mood then flows into the speech, the figure and the marks around it. The drawing is
 * hidden from assistive technology, so the button's label and the spoken line carry its meaning
 * there.
 */
import { useTranslation } from 'react-i18next'
import { ScribeFigure } from './ScribeFigure'
import { ScribeMarks } from './ScribeMarks'
import styles from './SleepyScribe.module.css'
import { useScribeMood } from './useScribeMood'

/**
 * The x values serve as React keys and must differ. The index becomes the delay in seconds: 0, 1
 * and 2.
 */
const SPARKLES = [
  { x: 22, y: 58, size: 1 },
  { x: 16, y: 116, size: 0.7 },
  { x: 146, y: 138, size: 0.8 },
]

export function SleepyScribe() {
  const { t } = useTranslation()
  // The mood picks what is shown, while pokes tells two reactions of the same mood apart. The
  // fifth and sixth quick pokes both give sulk, yet the changed key mounts the speech anew. In
  // sleep the figure's key is the mood instead, so the count falling back to 0 doesn't replay
  // anything. The live region around the speech stays mounted in every mood, so that a screen
  // reader can notice its content changing.
  const { mood, pokes, poke } = useScribeMood()

  return (
    <div className={styles.scribe} data-mood={mood} data-decoration>
      <div aria-live="polite" className={styles.speechHolder}>
        {mood !== 'sleep' && (
          <span key={pokes} className={styles.speech}>
            {t(`events.empty.scribe.${mood}`)}
          </span>
        )}
      </div>
      <button type="button" aria-label={t('events.empty.scribe.poke')} className={styles.button} onClick={poke}>
        <svg viewBox="0 0 160 170" width={160} height={170} aria-hidden>
          <g transform="translate(80 155) scale(1 .22)">
            <g className={styles.runes}>
              <circle r={58} className={styles.glow} />
              <circle r={56} pathLength={120} className={styles.outerRing} />
              <circle r={43} pathLength={120} className={styles.innerRing} />
            </g>
            <circle r={30} className={styles.shadow} />
          </g>

          {SPARKLES.map(({ x, y, size }, index) => (
            <g key={x} transform={`translate(${x} ${y}) scale(${size})`}>
              <path
                d="M0-7Q1-1 7 0 1 1 0 7-1 1-7 0-1-1 0-7Z"
                className={styles.sparkle}
                style={{ animationDelay: `${index}s` }}
              />
            </g>
          ))}

          <g className={styles.quill}>
            <path
              d="M133 116c-4-16 3-32 21-39 1 8-1 13-5 16l3 1c-2 5-5 8-9 10l2 1c-3 6-7 9-12 11Z"
              className={styles.feather}
            />
            <path d="M129 128c4-16 10-30 19-43" className={styles.shaft} />
          </g>

          <g className={styles.floating}>
            {/* A new key replays the reaction, also when the mood stays the same. */}
            <g key={mood === 'sleep' ? mood : pokes}>
              <g className={styles.reaction}>
                <ScribeFigure mood={mood} />
              </g>
              <ScribeMarks mood={mood} />
            </g>
          </g>
        </svg>
      </button>
    </div>
  )
}
