import type { Session } from '@/store/currentUser'

export function testSession(token: string, fields: Partial<Session> = {}): Session {
  return { id: 1, login: token, nickname: token, role: 'MEMBER', party: null, token, ...fields }
}
