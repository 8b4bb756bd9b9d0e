import { addDays, format } from 'date-fns'

export const MINUTE = 60_000
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR

export const toDay = (date: Date | number) => format(date, 'yyyy-MM-dd')

/** The local calendar day `days` from today, as "yyyy-MM-dd". */
export const dayFromToday = (days: number) => toDay(addDays(Date.now(), days))

export const isoAgo = (milliseconds: number) => new Date(Date.now() - milliseconds).toISOString()
export const isoNow = () => isoAgo(0)
