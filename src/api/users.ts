import type { CurrentUser } from '@/store/currentUser'
import { jsonEndpoint } from './endpoint'
import type { SignedInUser, SignInAnswer } from './records/signIn'

export const usersApi = {
  login: jsonEndpoint<SignInAnswer, { body: { login: string; password: string } }>('post', '/users/login'),
  verifyTwoFactorSignIn: jsonEndpoint<SignedInUser, { body: { ticket: string; code: string } }>(
    'post',
    '/users/login/2fa',
  ),
  resetTwoFactor: jsonEndpoint('post', '/users/:userId/2fa/reset'),
  me: jsonEndpoint<CurrentUser>('get', '/users/me'),
  getOnline: jsonEndpoint<{ users: { id: number }[] }>('get', '/users/online'),
  getList: jsonEndpoint('get', '/users'),
  getOne: jsonEndpoint('get', '/users/:id'),
  create: jsonEndpoint('post', '/users'),
  update: jsonEndpoint('put', '/users/:id'),
  delete: jsonEndpoint('delete', '/users/:id'),
  updateMe: jsonEndpoint('put', '/users/me'),
  createTelegramLink: jsonEndpoint('post', '/users/me/telegram'),
  deleteTelegramLink: jsonEndpoint('delete', '/users/me/telegram'),
  updateWeeklyDigest: jsonEndpoint('put', '/users/me/weekly-digest'),
  updateMyPassword: jsonEndpoint('put', '/users/me/password'),
  getPartyLeaders: jsonEndpoint('get', '/users/party-leaders'),
  generateFakeCredentials: jsonEndpoint('post', '/users/:userId/generate-fake-credentials'),
  regeneratePassword: jsonEndpoint('post', '/users/:userId/regenerate-password'),
}
