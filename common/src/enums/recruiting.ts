/*
 * Names the values a recruiting entry goes through: its type, status, history events, form steps
 * and outcome, and the times a candidate plays.
 */
import { enumOf, type ValueOf } from './enumOf'

/** A candidate's application, or a party's recruiting post. */
export const RecruitingType = enumOf(['MEMBER', 'PARTY'])
export type RecruitingType = ValueOf<typeof RecruitingType>

/**
 * The last three also stand in `FINAL_RECRUITING_STATUSES`. The compiler does not ask for that, so
 * a new status that closes an entry must be added there by hand.
 */
export const RecruitingStatus = enumOf(['NEW', 'VIEWED', 'CONTACTED', 'ACCEPTED', 'REJECTED', 'WITHDRAWN'])
export type RecruitingStatus = ValueOf<typeof RecruitingStatus>

export const RecruitingEventKind = enumOf(['STATUS', 'MESSAGE_IN', 'MESSAGE_OUT', 'NOTE'])
export type RecruitingEventKind = ValueOf<typeof RecruitingEventKind>

export const RecruitingFormStep = enumOf([
  'CLASS',
  'ONLINE',
  'PRIME_TIME',
  'WITH_MUMBLE',
  'LEVEL',
  'USERNAME',
  'COMMENT',
  'COMPLETE',
  'IS_MAIN',
  'NICKNAME',
  'SCREENSHOT',
  'SUMMARY',
])
export type RecruitingFormStep = ValueOf<typeof RecruitingFormStep>

/** `RECREACTED` is the server's spelling. */
export const RecruitingOutcome = enumOf(['HELPED', 'NOT_HELPED', 'RECREACTED'])
export type RecruitingOutcome = ValueOf<typeof RecruitingOutcome>

/** A candidate's daily time in the game. */
export const OnlineTime = enumOf(['2_HOURS', '4_HOURS', '6_HOURS', '8_HOURS'])
/**
 * The names begin with a digit, so code reaches a member in brackets, as in
 * `OnlineTime['2_HOURS']`.
 */
export type OnlineTime = ValueOf<typeof OnlineTime>

export const PrimeTime = enumOf(['MORNING', 'DAY', 'EVENING', 'NIGHT'])
export type PrimeTime = ValueOf<typeof PrimeTime>
