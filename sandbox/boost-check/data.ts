/*
 * Holds a clan's boost checks in one object: schemas, answers by user, the change log and the id
 * counters. The routes get it from boostDataOf and change it in place, with addSchema for new
 * schemas and storeAnswers for answers, so that changes reach the log. A demo clan gets its
 * schemas before its answers, because the answers are made up for the attributes of the active
 * schemas.
 */
import type { BoostCheckValue } from '@/api/records/boostCheck'
import { byId, insert, seededRandom } from '../core/collections'
import type { Clan, StoredUser } from '../core/model'
import { slice } from '../core/slice'
import { DAY, isoAgo, isoNow, MINUTE } from '../core/time'
import { isDemo } from '../seed/clans'
import { CLAN_CHECKLIST, DRAFT_CHECKLIST, PARTY_CHECKLIST } from './checklists'
import {
  activeSchema,
  appliesTo,
  askedAttributes,
  newSection,
  type Answers,
  type BoostData,
  type SectionDraft,
  type StoredAttribute,
  type StoredSchema,
} from './model'
import { changesBetween } from './scoring'

/**
 * Callers write to the result, so a clan has to get the same object on every call. The counters
 * are raised before use, so ids start at 1, and they run across all schemas of the clan.
 */
export const boostDataOf = slice((clan: Clan) => {
  const data: BoostData = { schemas: [], answers: {}, log: [], lastIds: { section: 0, attribute: 0, option: 0 } }
  if (isDemo(clan)) {
    seedSchemas(data)
    seedAnswers(data, clan)
  }
  return data
})

export function addSchema(
  data: BoostData,
  fields: Pick<StoredSchema, 'name'> & Partial<Omit<StoredSchema, 'id' | 'sections'>>,
  sections: SectionDraft[] = [],
): StoredSchema {
  // The order of the keys matters: the defaults give way to fields, while sections comes last, so
  // a sections key in a request body can't displace the list built here with fresh ids.
  return insert(data.schemas, {
    partyId: null,
    isActive: false,
    needsPublish: false,
    allowedEditorRoles: ['PL'],
    ...fields,
    sections: sections.map((section) => newSection(data, section)),
  })
}

/** Replaces a member's answers, and logs what that changed among `attributes`. */
export function storeAnswers(
  data: BoostData,
  change: { userId: number; attributes: StoredAttribute[]; answers: Answers; by?: StoredUser; at?: string },
): void {
  // attributes limits only what is logged. answers becomes the member's whole record, so callers
  // have to merge in the former answers they want to keep.
  const { userId, attributes, answers, by, at = isoNow() } = change
  // This has to be worked out before the next line overwrites the former answers. They are stored
  // even when no difference shows and nothing is logged.
  const difference = changesBetween(attributes, data.answers[userId] ?? {}, answers)
  data.answers[userId] = answers
  if (difference.length > 0)
    insert(data.log, {
      userId,
      performedAt: at,
      performedByName: by?.nickname,
      performedByClass: by?.class,
      difference,
    })
}

/**
 * The clan and parties 1 and 2 get one active schema each, which is what activeSchema expects. The
 * draft is inactive, so no answers are made up for it.
 */
function seedSchemas(data: BoostData): void {
  addSchema(
    data,
    {
      name: 'Siege readiness',
      description: 'What every main character should have before the next siege.',
      isActive: true,
      allowedEditorRoles: ['PL', 'PSL', 'MEMBER'],
    },
    CLAN_CHECKLIST,
  )
  addSchema(
    data,
    { name: 'Next season', description: 'A shorter list, still under discussion.', needsPublish: true },
    DRAFT_CHECKLIST,
  )
  addSchema(
    data,
    { name: 'Owls checklist', partyId: 1, isActive: true, allowedEditorRoles: ['MEMBER'] },
    PARTY_CHECKLIST,
  )
  addSchema(data, { name: 'Vanguard checklist', partyId: 2, isActive: true }, PARTY_CHECKLIST)
}

function seedAnswers(data: BoostData, clan: Clan): void {
  const random = seededRandom(14)

  function demoAnswer(attribute: StoredAttribute, user: StoredUser | undefined): BoostCheckValue {
    const options = attribute.options.filter((option) => appliesTo(option, user?.class))
    const mostly = () => random(0, 3) > 0
    // The whole table is built before one entry is picked, so draws are made for the other kinds
    // of field too. For a range with a max of 30, a draw of 7 gives 30 * 7 / 10 = 21.
    return {
      BOOLEAN: { booleanValue: appliesTo(attribute, user?.class) && mostly() },
      ALL_FROM: { idsList: options.filter(mostly).map(({ id }) => id) },
      ANY_FROM: { id: options.findLast(mostly)?.id ?? null },
      RANGE: {
        rangeValue: options.map(({ id, max }) => ({
          optionId: id,
          value: Math.ceil(((max ?? 0) * random(4, 10)) / 10),
        })),
      },
    }[attribute.field]
  }

  for (const party of clan.parties) {
    // null stands for the clan, so its checklist is answered before the party's. An owner without
    // an active schema adds no attributes.
    const attributes = [null, party.id].flatMap((owner) => askedAttributes(activeSchema(data, owner)))
    const by = byId(clan.users, party.partyLeaderId)
    for (const { userId } of party.members.filter(({ isMain }) => isMain)) {
      // Somebody who was only just added has answered nothing yet.
      if ((byId(clan.users, userId)?.createdAt ?? '') > isoAgo(DAY)) continue
      // One answer a day, which gives everybody a history.
      attributes.forEach((attribute, index) => {
        // The stored answers are read afresh on each turn. A copy taken before the loop would lose
        // the answers of the earlier turns.
        const answers = { ...data.answers[userId], [attribute.id]: demoAnswer(attribute, byId(clan.users, userId)) }
        // With three attributes, the first answer lies three days back and the last one day. The
        // remainder moves each up to 239 minutes later, less than a day, so a member's entries
        // stay in order.
        storeAnswers(data, {
          userId,
          attributes: [attribute],
          answers,
          by,
          at: isoAgo((attributes.length - index) * DAY - ((userId * 37 + index * 53) % 240) * MINUTE),
        })
      })
    }
  }
}
