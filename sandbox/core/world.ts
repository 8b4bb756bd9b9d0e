import { randomUUID } from 'node:crypto'
import { UserStatus } from '@tarnwick/common'
import { seedClans, seedSystemClan } from '../seed/clans'
import type { Clan, Session, StoredUser } from './model'
import type { Realtime } from './realtime'

/** Everything the sandbox knows. A reset replaces it whole. */
export class World {
  readonly clans = seedClans()
  /** Holds only the system administrator, so that every session has a clan. The console never lists it. */
  readonly system = seedSystemClan()
  readonly sessions = new Map<string, Session>()
  readonly realtime: Realtime
  /** Tests skew the server's clock against the device's with this. */
  clockOffsetMs = 0

  constructor(realtime: Realtime) {
    this.realtime = realtime
  }

  now(): number {
    return Date.now() + this.clockOffsetMs
  }

  /** Logins are unique across all clans. */
  findAccount(login: string): { clan: Clan; user: StoredUser } | undefined {
    return [...this.clans, this.system]
      .flatMap((clan) => clan.users.map((user) => ({ clan, user })))
      .find(({ user }) => user.login === login)
  }

  openSession(owner: Omit<Session, 'token'>): Session {
    const session = { ...owner, token: randomUUID() }
    this.sessions.set(session.token, session)
    return session
  }

  /** Ends with the account too: a member who was deleted or blocked is signed out. */
  findSession(token: string): Session | undefined {
    const session = this.sessions.get(token)
    const isLive =
      session &&
      !session.expired &&
      session.clan.users.includes(session.user) &&
      (session.viewAs ? Date.parse(session.viewAs.expiresAt) >= this.now() : session.user.status === UserStatus.ACTIVE)
    return isLive ? session : undefined
  }

  isOnline(user: StoredUser): boolean {
    return user.seemsOnline || this.realtime.connections().some(({ session }) => session.user === user)
  }
}
