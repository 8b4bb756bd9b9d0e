/*
 * Files a new application in the clan's recruiting entries and tells the clan's leadership about
 * it.
 */
import { isClanLeadershipRole } from '@tarnwick/common'
import type { Clan } from '../core/model'
import type { World } from '../core/world'
import { notify } from '../notifications/data'
import { addEntry, entriesOf, type StoredEntry } from './data'

/** A player finishes the bot's questionnaire. */
export function fileApplication(
  { world, clan }: { world: World; clan: Clan },
  fields: Partial<StoredEntry> & { nickname: string },
): StoredEntry {
  // The entry is stored first because the notification carries its id and its class list, which
  // defaults to empty.
  const application = addEntry(entriesOf(clan), fields)
  const leaders = clan.users.filter(({ role }) => isClanLeadershipRole(role))
  notify({ world, clan }, leaders, 'RECRUITING_APPLICATION', {
    recruitingId: application.id,
    nickname: fields.nickname,
    characterClass: application.class,
  })
  return application
}
