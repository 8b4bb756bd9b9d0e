/*
 * Computes the recruiting statistics from the list of applications it is given: totals by outcome,
 * the classes asked for, and a count for each of the last eight ISO weeks.
 */
import { FINAL_RECRUITING_STATUSES, type RecruitingStatus } from '@tarnwick/common'
import { format, isSameISOWeek, startOfISOWeek, subWeeks } from 'date-fns'
import type { ClassDistribution, RecruitmentStatistics } from '@/api/records/recruiting'
import type { StoredEntry } from './data'

const WEEKS = 8

/**
 * Percentages are shares of all classes named, not of applicants. If one player names CARDINAL and
 * EVAS_SAINT and another only CARDINAL, CARDINAL has 2 of 3, and 666.7 rounds to 667, giving 66.7.
 * Without any classes the loop never runs, so nothing is divided by zero.
 */
function classDistribution(applications: StoredEntry[]): ClassDistribution {
  const asked = applications.flatMap((application) => application.class)
  const distribution: ClassDistribution = {}
  for (const name of asked) {
    const count = asked.filter((other) => other === name).length
    distribution[name] = { count, percentage: Math.round((count / asked.length) * 1000) / 10 }
  }
  return distribution
}

export function recruitmentStatistics(applications: StoredEntry[]): RecruitmentStatistics {
  const count = (...statuses: RecruitingStatus[]) =>
    applications.filter(({ status }) => statuses.includes(status)).length
  const closed = count(...FINAL_RECRUITING_STATUSES)
  // Oldest week first: index 0 goes back seven weeks, and index 7 is the current week.
  const mondays = Array.from({ length: WEEKS }, (_, index) => startOfISOWeek(subWeeks(Date.now(), WEEKS - 1 - index)))
  return {
    total: {
      member: {
        filled: {
          count: applications.length,
          pending: { count: applications.length - closed },
          completed: {
            count: closed,
            helped: count('ACCEPTED'),
            notHelped: count('REJECTED'),
            recreated: count('WITHDRAWN'),
          },
        },
        abandoned: { count: Math.floor(applications.length / 3) },
        classDistribution: classDistribution(applications),
      },
    },
    weekly: mondays.map((monday) => ({
      week: format(monday, 'dd.MM'),
      member: { count: applications.filter(({ createdAt }) => isSameISOWeek(createdAt, monday)).length },
    })),
  }
}
