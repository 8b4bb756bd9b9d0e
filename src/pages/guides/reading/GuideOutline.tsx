/*
 * Lists a guide's headings, marks the one being read and scrolls to one on a click. Entries come
 * from the document but positions come from the rendered headings, and the two are matched by
 * index alone, so both must leave out the same headings. Scrolling schedules a measurement for the
 * next frame, while a click sets the mark itself and pauses measuring.
 */
import { useEffect, useMemo, useRef, useState, type RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import type { GuideDocument } from '@/api/records/guide'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { readGuideDocument } from '../document/readGuideDocument'
import styles from './GuideOutline.module.css'
import { collectOutlineHeadings, findActiveHeading, findRenderedHeadings } from './outline'

/** Long enough for a smooth scroll, which would otherwise drag the highlight through the headings it passes. */
const OUTLINE_JUMP_SUPPRESS_MS = 900

interface GuideOutlineProps {
  content: GuideDocument | null
  bodyRef: RefObject<HTMLElement | null>
}

export function GuideOutline({ content, bodyRef }: GuideOutlineProps) {
  const { t } = useTranslation()
  // Memoised because the effect below depends on it: a new array on each render would detach and
  // attach the scroll listener every time.
  const entries = useMemo(() => collectOutlineHeadings(readGuideDocument(content).document), [content])
  const [active, setActive] = useState(0)
  const pausedUntil = useRef(0)

  useEffect(() => {
    if (entries.length < 2) return
    let scroller: Element | undefined
    let frame: number | undefined = requestAnimationFrame(measure)

    function measure() {
      frame = undefined
      // A click at 5000 ms sets the pause to 5900, so a frame at 5400 leaves the clicked entry
      // marked.
      if (performance.now() < pausedUntil.current) return
      setActive(findActiveHeading(findRenderedHeadings(bodyRef.current), scroller))
    }

    function handleScroll({ target }: Event) {
      // The sidebar or a wide table reaching its own end says nothing about the guide.
      if (target instanceof Element && target.contains(bodyRef.current)) scroller = target
      // Many scroll events can arrive before a frame is drawn. A new one is requested only once
      // `measure` has cleared the last.
      frame ??= requestAnimationFrame(measure)
    }

    // Scroll events of elements do not bubble, so only capturing lets the document hear whichever
    // container scrolls.
    document.addEventListener('scroll', handleScroll, { capture: true, passive: true })
    return () => {
      document.removeEventListener('scroll', handleScroll, { capture: true })
      if (frame !== undefined) cancelAnimationFrame(frame)
    }
  }, [entries, bodyRef])

  function jump(index: number, clickTime: number) {
    setActive(index)
    pausedUntil.current = clickTime + OUTLINE_JUMP_SUPPRESS_MS
    findRenderedHeadings(bodyRef.current)[index]?.scrollIntoView({ behavior: 'smooth', block: 'start' })
  }

  if (entries.length < 2) return null
  return (
    <nav aria-label={t('guides.detail.outline')}>
      <Typography tag="p" type="xs-strong" color="tertiary" uppercase>
        {t('guides.detail.outline')}
      </Typography>
      <ol className={styles.entries}>
        {entries.map(({ key, level, text }, index) => (
          <li key={key}>
            <button
              type="button"
              aria-current={index === active ? 'location' : undefined}
              className={cx(styles.entry, level === 3 && styles.nested)}
              onClick={(event) => jump(index, event.timeStamp)}
            >
              {text}
            </button>
          </li>
        ))}
      </ol>
    </nav>
  )
}
