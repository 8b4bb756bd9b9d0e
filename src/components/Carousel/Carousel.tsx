/*
 * Shows its children one page at a time, turned by arrows, dots, keys or a timer. The only stored
 * position is `firstSlide`; the page is derived from it on each render, passed to the stylesheet
 * as a variable and used to make the slides of other pages inert. Pointer and focus are tracked
 * apart, and either one alone holds the timer.
 */
import { Children, type KeyboardEvent, type ReactNode, useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconChevron } from '@/components/icons/IconChevron'
import type { StyleWithVariables } from '@/utils/cssLength'
import { cx } from '@/utils/cx'
import styles from './Carousel.module.css'

interface CarouselProps {
  children: ReactNode
  /**
   * Must be above 0, since the page numbers come from dividing by it.
   */
  visibleSlides?: number
  /** Milliseconds; 0 or less switches timed advance off. */
  autoPlayInterval?: number
  showArrows?: boolean
  showDots?: boolean
  gap?: number
  className?: string
}

const KEY_STEPS: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 }

export function Carousel({
  children,
  visibleSlides = 3,
  autoPlayInterval = 5000,
  showArrows = true,
  showDots = true,
  gap = 16,
  className,
}: CarouselProps) {
  const { t } = useTranslation()
  // Kept as a slide and not a page, so the same slide stays in view when `visibleSlides` changes:
  // slide 6 of seven is on page 2 with three per page and on page 3 with two.
  const [firstSlide, setFirstSlide] = useState(0)
  const [isHovered, setHovered] = useState(false)
  // React's focus events bubble, so focus on a button or inside a slide counts too.
  const [isFocused, setFocused] = useState(false)

  // `toArray` drops null, undefined and booleans, so a child left out by a condition takes up no
  // place.
  const slides = Children.toArray(children)
  // At least 1 even without children, or the modulo below would give NaN.
  const pageCount = Math.max(1, Math.ceil(slides.length / visibleSlides))
  // Children may go away while `firstSlide` stays: at slide 6 with only four slides left, page 2
  // is brought back to page 1.
  const page = Math.min(Math.floor(firstSlide / visibleSlides), pageCount - 1)
  // Adding `pageCount` keeps a step back from page 0 positive: with three pages, -1 becomes page 2
  // and so slide 6.
  const goTo = (target: number) => setFirstSlide(((target + pageCount) % pageCount) * visibleSlides)

  useEffect(() => {
    if (autoPlayInterval <= 0 || isHovered || isFocused) return
    // A single timeout that each change of page renews, so turning by hand or moving the pointer
    // away starts a full interval again.
    const timer = setTimeout(() => setFirstSlide(((page + 1) % pageCount) * visibleSlides), autoPlayInterval)
    return () => clearTimeout(timer)
  }, [autoPlayInterval, isHovered, isFocused, page, pageCount, visibleSlides])

  function turnByKey(event: KeyboardEvent) {
    const step = KEY_STEPS[event.key]
    if (!step) return
    event.preventDefault()
    goTo(page + step)
  }

  const hasArrows = showArrows && pageCount > 1
  // `--page` counts from 0, unlike the labels of the dots, which count from 1.
  const strip: StyleWithVariables = { '--slides': visibleSlides, '--gap': `${gap}px`, '--page': page }

  return (
    <section
      aria-label={t('common.a11y.carousel')}
      aria-roledescription="carousel"
      tabIndex={0}
      className={cx(styles.carousel, className)}
      onKeyDown={turnByKey}
      onMouseEnter={() => setHovered(true)}
      onMouseLeave={() => setHovered(false)}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
    >
      <div className={cx(styles.stage, hasArrows && styles.besideArrows)}>
        <div className={styles.window}>
          <div className={styles.strip} style={strip}>
            {slides.map((slide, index) => (
              <div key={index} inert={Math.floor(index / visibleSlides) !== page} className={styles.slide}>
                {slide}
              </div>
            ))}
          </div>
        </div>
        {hasArrows && (
          <>
            <button
              type="button"
              aria-label={t('common.pagination.previous_page')}
              className={cx(styles.arrow, styles.previous)}
              onClick={() => goTo(page - 1)}
            >
              <IconChevron direction="left" size={18} aria-hidden />
            </button>
            <button
              type="button"
              aria-label={t('common.pagination.next_page')}
              className={cx(styles.arrow, styles.next)}
              onClick={() => goTo(page + 1)}
            >
              <IconChevron direction="right" size={18} aria-hidden />
            </button>
          </>
        )}
      </div>
      {showDots && pageCount > 1 && (
        <div className={styles.dots}>
          {Array.from({ length: pageCount }, (_, index) => (
            <button
              key={index}
              type="button"
              tabIndex={-1}
              aria-label={t('common.pagination.go_to_page', { page: index + 1 })}
              aria-current={index === page}
              className={styles.dot}
              onClick={() => goTo(index)}
            />
          ))}
        </div>
      )}
    </section>
  )
}
