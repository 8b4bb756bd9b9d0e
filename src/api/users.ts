/*
 * Requests for signing in, for the user's own account and for managing the clan's users. A sign-in
 * may take two steps: `login` answers with a session or with a challenge, whose ticket goes with
 * the code to `verifyTwoFactorSignIn`.
 */
import type { CurrentUser } from '@/store/currentUser'
import { jsonEndpoint } from './endpoint'
import type { PagedList, PageQuery } from './paging'
import type { NewUserInput, PasswordChange, User, UserFilter, UserInput } from './records/user'
import type { GeneratedCredentials, PartyLeaderCandidate } from './records/party'
import type { SignedInUser, SignInAnswer } from './records/signIn'

/**
 * Check the answer of `login` for `twoFactorRequired` before using it as a session. Some paths
 * name their parameter `:id` and others `:userId`, and the caller must pass the matching name.
 * `updateMe` leaves out role and status, which only `update` carries. Passwords have their own
 * requests: `updateMyPassword` wants the current one, while `regeneratePassword` takes no body and
 * answers with the new one.
 */
export const usersApi = {
  login: jsonEndpoint<SignInAnswer, { body: { login: string; password: string } }>('post', '/users/login'),
  verifyTwoFactorSignIn: jsonEndpoint<SignedInUser, { body: { ticket: string; code: string } }>(
    'post',
    '/users/login/2fa',
  ),
  resetTwoFactor: jsonEndpoint('post', '/users/:userId/2fa/reset'),
  me: jsonEndpoint<CurrentUser>('get', '/users/me'),
  getOnline: jsonEndpoint<{ users: { id: number }[] }>('get', '/users/online'),
  getList: jsonEndpoint<PagedList<User>, { query: UserFilter }>('get', '/users'),
  getOne: jsonEndpoint<User>('get', '/users/:id'),
  create: jsonEndpoint<User, { body: NewUserInput }>('post', '/users'),
  update: jsonEndpoint<User, { body: UserInput }>('put', '/users/:id'),
  delete: jsonEndpoint('delete', '/users/:id'),
  updateMe: jsonEndpoint<unknown, { body: Pick<CurrentUser, 'login' | 'nickname' | 'class'> }>('put', '/users/me'),
  createTelegramLink: jsonEndpoint<{ url: string }>('post', '/users/me/telegram'),
  deleteTelegramLink: jsonEndpoint('delete', '/users/me/telegram'),
  updateWeeklyDigest: jsonEndpoint<unknown, { body: { enabled: boolean } }>('put', '/users/me/weekly-digest'),
  updateMyPassword: jsonEndpoint<unknown, { body: PasswordChange }>('put', '/users/me/password'),
  getPartyLeaders: jsonEndpoint<
    PagedList<PartyLeaderCandidate>,
    { query: PageQuery & { search?: string; partyId?: string } }
  >('get', '/users/party-leaders'),
  generateFakeCredentials: jsonEndpoint<GeneratedCredentials, { query: { language: string } }>(
    'post',
    '/users/:userId/generate-fake-credentials',
  ),
  regeneratePassword: jsonEndpoint<{ password: string }>('post', '/users/:userId/regenerate-password'),
}
