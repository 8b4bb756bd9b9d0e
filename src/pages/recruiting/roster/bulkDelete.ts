/*
 * Deletes several members one after another and turns the outcome into a single toast.
 * deleteInTurn collects refusals instead of throwing, and stops early when the server is busy or
 * the session is over. bulkDeleteReport then takes that result and groups the members left behind
 * by reason, using the same two checks that stopped the loop.
 */
import { ErrorCode } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import { type ErrorKeyTable, errorToToast, serverErrorCode, serverErrorStatus } from '@/api/errors'
import type { User } from '@/api/records/user'
import type { ToastType } from '@/components/Toast/useToast'
import type { MessageKey } from '@/locales/i18n'

type Member = Pick<User, 'id' | 'nickname'>

/**
 * Each member given ends up in exactly one place, so deletedCount and the lengths of both lists
 * add up to the number asked for.
 */
export interface BulkDeleteResult {
  failed: { member: Member; error: unknown }[]
  notTried: Member[]
  deletedCount: number
}

const BULK_DELETE_REASON_KEYS = {
  [ErrorCode.USER_IS_PARTY_LEADER]: 'members.modal.bulk_delete_reason.party_leader',
  [ErrorCode.USER_HAS_BUDGET_RECORDS]: 'members.modal.bulk_delete_reason.budget',
  [ErrorCode.USER_CANNOT_DELETE_SELF]: 'members.modal.bulk_delete_reason.self',
  [ErrorCode.USER_LAST_CLAN_LEADER]: 'members.modal.bulk_delete_reason.last_leader',
} satisfies ErrorKeyTable

const isBusy = (error: unknown) => serverErrorStatus(error) === 429

// Once a view-as session has expired, further requests would go out under the administrator's own token.
const isSignedOut = (error: unknown) =>
  serverErrorStatus(error) === 401 || serverErrorCode(error) === ErrorCode.JWT_TOKEN_EXPIRED

/** One request at a time. It never rejects: every refusal is part of the result. */
export async function deleteInTurn(members: Member[], remove: (member: Member) => Promise<unknown>) {
  const result: BulkDeleteResult = { failed: [], notTried: [], deletedCount: 0 }
  for (const [index, member] of members.entries()) {
    try {
      // Awaited inside the loop so that the next request leaves only after this answer has been
      // checked; parallel requests could not be held back.
      await remove(member)
      result.deletedCount += 1
    } catch (error) {
      result.failed.push({ member, error })
      // The member that met the refusal is already in failed, so the rest starts one further on.
      // If B fails at index 1 of A, B, C, D, slice(2) gives C and D.
      if (isBusy(error) || isSignedOut(error)) return { ...result, notTried: members.slice(index + 1) }
    }
  }
  return result
}

/**
 * The two reasons that stop the loop are tested first, and only other errors are looked up in the
 * table, with a general reason as the fallback.
 */
function reasonKey(error: unknown): MessageKey {
  if (isSignedOut(error)) return 'members.modal.bulk_delete_reason.signed_out'
  if (isBusy(error)) return 'members.modal.bulk_delete_reason.server_busy'
  return errorToToast(error, BULK_DELETE_REASON_KEYS, 'members.modal.bulk_delete_reason.error').key
}

export const nicknamesOf = (members: Member[]) => members.map(({ nickname }) => nickname).join(', ')

export function bulkDeleteReport(
  { failed, notTried, deletedCount }: BulkDeleteResult,
  t: TFunction,
): { type: ToastType; message: string } {
  if (failed.length === 0) {
    return { type: 'success', message: t('members.modal.bulk_delete_success', { number: deletedCount }) }
  }

  // A Map keeps insertion order, so reasons appear in the order they were first met. A and D
  // refused as leaders and B failing otherwise gives "A, D" first, then "B".
  const groups = new Map<MessageKey, Member[]>()
  for (const { member, error } of failed) {
    const key = reasonKey(error)
    groups.set(key, [...(groups.get(key) ?? []), member])
  }
  // Added after the failures so that it closes the message.
  if (notTried.length > 0) groups.set('members.modal.bulk_delete_reason.not_tried', notTried)

  const reasons = [...groups].map(([key, members]) => `${nicknamesOf(members)} — ${t(key)}`).join('; ')
  return {
    type: failed.some(({ error }) => isBusy(error)) ? 'warning' : 'danger',
    message: t('members.modal.bulk_delete_partial', { deleted: deletedCount, reasons }),
  }
}
