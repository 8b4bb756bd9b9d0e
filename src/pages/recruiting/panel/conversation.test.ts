/*
 * Checks day grouping and the search for the latest status event against one shared, deliberately
 * unsorted list.
 */
import { expect, test } from 'vitest'
import type { RecruitingEvent } from '@/api/records/recruiting'
import { groupEventsByDay, latestStatusEvent } from './conversation'

/**
 * Built from local time, so the expected days hold in any time zone; months count from 0, which
 * makes 2 March.
 */
const at = (day: number, hour: number) => new Date(2025, 2, day, hour).toISOString()

/**
 * Events 1 and 3 share an instant, which tests the order of ties.
 */
const EVENTS: RecruitingEvent[] = [
  { id: 1, kind: 'STATUS', status: 'REJECTED', createdAt: at(6, 0) },
  { id: 2, kind: 'STATUS', status: 'REJECTED', createdAt: at(5, 23) },
  { id: 3, kind: 'MESSAGE_IN', createdAt: at(6, 0) },
  { id: 4, kind: 'STATUS', createdAt: at(5, 1) },
]

test('days end at local midnight, and simultaneous events keep their order', () => {
  expect(groupEventsByDay(EVENTS).map(({ day, events }) => [day, events.map(({ id }) => id)])).toEqual([
    ['2025-03-05', [4, 2]],
    ['2025-03-06', [1, 3]],
  ])
})

test('the decision is the newest event with the status, wherever it stands', () => {
  expect(latestStatusEvent(EVENTS, 'REJECTED')?.id).toBe(1)
  expect(latestStatusEvent(EVENTS, 'ACCEPTED')).toBeUndefined()
})
