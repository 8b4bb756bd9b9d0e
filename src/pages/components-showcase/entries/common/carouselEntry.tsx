/*
 * Describes the Carousel component for the showcase with one demo, a strip of event cards that
 * adapts to the space it gets. AnnouncementsDemo measures its wrapper, turns the width into a
 * number of visible slides and maps EVENTS to EventSlide children.
 */
import { useRef } from 'react'
import { Card } from '@/components/Card/Card'
import { Carousel } from '@/components/Carousel/Carousel'
import { Typography } from '@/components/Typography/Typography'
import { useElementWidth } from '@/hooks/useElementWidth'
import type { ShowcaseEntry } from '../../types'
import styles from './cards.module.css'

/**
 * Titles serve as React keys in the demo, so they must stay unique. Colours must be six-digit hex,
 * because EventSlide appends two more digits to them.
 */
const EVENTS = [
  { title: 'Siege War', time: 'Today 20:00', kind: 'PvP', color: '#ff6b6b', emoji: '⚔️', place: 'Aden Castle' },
  { title: 'Dragon Raid', time: 'Tomorrow 18:00', kind: 'PvE', color: '#9b59b6', emoji: '🐉', place: 'Dragon Valley' },
  { title: 'Olympiad', time: 'Fri 21:00', kind: 'PvP', color: '#00f0ff', emoji: '🏆', place: 'Arena' },
  { title: 'Castle Defense', time: 'Sat 19:00', kind: 'Clan', color: '#4ecdc4', emoji: '🏰', place: 'Rune Castle' },
  { title: 'Boss Hunt', time: 'Sun 15:00', kind: 'PvE', color: '#f39c12', emoji: '👹', place: 'Antharas Lair' },
  { title: 'Territory War', time: 'Mon 20:00', kind: 'PvP', color: '#e74c3c', emoji: '🚩', place: 'All Territories' },
]

/**
 * Takes its props type from the elements of EVENTS, so a new field in the data is accepted here
 * without a second declaration.
 */
function EventSlide({ title, time, kind, color, emoji, place }: (typeof EVENTS)[number]) {
  // Appending 15 turns '#ff6b6b' into '#ff6b6b15', where hex 15 is 21 of 255, about 8% opacity. A
  // short hex or a named colour would make the gradient invalid.
  const background = `linear-gradient(135deg, ${color}15 0%, transparent 60%)`
  return (
    <Card>
      <div className={styles.slide} style={{ background, borderLeftColor: color }}>
        <div className={styles.slideHead}>
          <Typography type="xs-strong" color="secondary" uppercase>
            {kind}
          </Typography>
          <span className={styles.emoji}>{emoji}</span>
        </div>
        <Typography type="xl-strong">{title}</Typography>
        <Typography type="s-body" color="secondary" className={styles.place}>
          {place}
        </Typography>
        <Typography type="s-midi" color="accent" className={styles.time}>
          {time}
        </Typography>
      </div>
    </Card>
  )
}

/** Three slides to a page where their titles fit; a narrow card gets two, a phone one. */
function AnnouncementsDemo() {
  const ref = useRef<HTMLDivElement>(null)
  // A width of 0 becomes Infinity, so until there is a real measurement the demo picks three
  // slides instead of one.
  const width = useElementWidth(ref) || Infinity
  // Widths are tested from the largest down: 540 gives 3, 539 gives 2, 400 gives 2 and 399 gives
  // 1.
  const visibleSlides = width >= 540 ? 3 : width >= 400 ? 2 : 1
  return (
    <div ref={ref} className={styles.announcements}>
      <Carousel visibleSlides={visibleSlides} gap={16}>
        {EVENTS.map((event) => (
          <EventSlide key={event.title} {...event} />
        ))}
      </Carousel>
    </div>
  )
}

export const carouselEntry: ShowcaseEntry = {
  id: 'carousel',
  name: 'Carousel',
  category: 'common',
  description: 'Slide carousel with navigation arrows.',
  props: [
    { name: 'visibleSlides', type: 'number', default: '3', description: 'Slides on a page' },
    { name: 'autoPlayInterval', type: 'number', default: '5000', description: 'Milliseconds between turns' },
  ],
  demos: [
    {
      title: 'Event Announcements',
      fullWidth: true,
      render: () => <AnnouncementsDemo />,
    },
  ],
}
