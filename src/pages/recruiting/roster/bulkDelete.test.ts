/*
 * Runs deleteInTurn with a fake remove function and passes its result to bulkDeleteReport, so each
 * case checks both how far the loop gets and the message the user reads.
 */
import { AxiosError, AxiosHeaders } from 'axios'
import { expect, test } from 'vitest'
import { i18n } from '@/locales/i18n'
import { bulkDeleteReport, deleteInTurn } from './bulkDelete'

/**
 * Carries a full response, because the code under test tells refusals apart by the response's
 * status and by the code in its message.
 */
function refusal(status: number, message = '') {
  const config = { headers: new AxiosHeaders() }
  return new AxiosError('', '', config, null, { status, statusText: '', data: { message }, headers: {}, config })
}

const MEMBERS = ['A', 'B', 'C', 'D'].map((nickname, id) => ({ id, nickname }))
const leader = refusal(400, 'USER_IS_PARTY_LEADER')
/**
 * Shared by both session cases: A is deleted, B meets the refusal, and C and D are never sent.
 */
const SIGNED_OUT = 'Deleted: 1. Not deleted: B — session expired, sign in again; C, D — not tried'

test.each<[string, Record<string, Error>, tried: string, type: string, message: string]>([
  ['no refusal', {}, 'ABCD', 'success', 'Members deleted: 4'],
  [
    'refusals that concern one member',
    { A: leader, B: new Error('offline'), D: leader },
    'ABCD',
    'danger',
    'Deleted: 1. Not deleted: A, D — party leader; B — failed',
  ],
  [
    'a busy server',
    { A: leader, C: refusal(429) },
    'ABC',
    'warning',
    'Deleted: 1. Not deleted: A — party leader; C — server busy, try again in a moment; D — not tried',
  ],
  ['a missing token', { B: refusal(401) }, 'AB', 'danger', SIGNED_OUT],
  ['an expired token', { B: refusal(403, 'JWT_TOKEN_EXPIRED') }, 'AB', 'danger', SIGNED_OUT],
])('a bulk delete with %s', async (_, errors, expectedTried, type, message) => {
  // Collects nicknames in call order, so 'ABC' proves that no request was made for D.
  let tried = ''
  const result = await deleteInTurn(MEMBERS, async ({ nickname }) => {
    tried += nickname
    if (errors[nickname]) throw errors[nickname]
  })
  expect(tried).toBe(expectedTried)
  expect(bulkDeleteReport(result, i18n.t)).toEqual({ type, message })
})
