/*
 * Defines what a clan's media library holds and builds its first contents. Images name their
 * section by id, sections name their parent the same way, and grants map a user to section ids. A
 * demo clan gets a filled library, expanded from the short rows in DEMO_IMAGES, and another clan
 * gets just the system section. The routes change the result of libraryOf in place, so they depend
 * on getting the same object for a clan on every call.
 */
import { MediaImageStatus, MediaSectionAccessMode, MediaSectionIcon } from '@tarnwick/common'
import type { MediaSection } from '@/api/records/media'
import type { Clan } from '../core/model'
import { bannerPicture, iconPicture, screenshotPicture } from '../core/pictures'
import { slice } from '../core/slice'
import { isDemo } from '../seed/clans'

export interface StoredImage {
  id: number
  url: string
  caption: string
  status: MediaImageStatus
  /** Null while unsorted. */
  sectionId: number | null
  /** In a party-scoped section: whose share it is. Null for the whole clan's. */
  partyId: number | null
  /**
   * Decides ownership: the image routes compare it with the signed-in user's id.
   */
  uploadedById: number
}

export interface Library {
  sections: MediaSection[]
  images: StoredImage[]
  /** Section ids by user id. */
  grants: Map<number, number[]>
}

/**
 * Images, parents and grants below refer to sections by these ids, so they have to agree with the
 * sections that demoLibrary creates.
 */
const [BOOST_CHECK, GUIDES, RAID_BOSSES, SIEGES, SKILLS, CLAN_LIFE] = [1, 2, 3, 4, 5, 6]
/**
 * User ids, used for uploads and as keys of the grants.
 */
const [LEADER, PARTY_LEADER, SUB_LEADER] = [1, 3, 4]

/**
 * The rest is spread last, so it can override the defaults, as systemSection does with the access
 * mode.
 */
function section(id: number, title: string, icon: MediaSectionIcon, rest?: Partial<MediaSection>): MediaSection {
  return { id, title, icon, parentId: null, accessMode: MediaSectionAccessMode.GRANT_BASED, isSystem: false, ...rest }
}

/**
 * A function rather than a constant, so that each library gets its own object. Section edits are
 * made in place and would otherwise show up in other clans.
 */
const systemSection = () =>
  section(BOOST_CHECK, 'Boost Check', MediaSectionIcon.SHIELD, {
    accessMode: MediaSectionAccessMode.PARTY_SCOPED,
    isSystem: true,
  })

const waiting = (uploadedById: number) => ({ status: MediaImageStatus.PENDING, uploadedById })

// Built on import, so that the pictures can be served before anybody has opened the library.
const DEMO_IMAGES: [sectionId: number | null, caption: string, url: string, rest?: Partial<StoredImage>][] = [
  [BOOST_CHECK, 'Weapon', iconPicture('broadsword', 205)],
  [BOOST_CHECK, 'Armor set', iconPicture('breastplate', 30)],
  [BOOST_CHECK, 'Epic ring', iconPicture('ring', 48)],
  [BOOST_CHECK, 'Necklace', iconPicture('gem-pendant', 280)],
  [BOOST_CHECK, 'Owls bow', iconPicture('bowman', 140), { partyId: 1, uploadedById: PARTY_LEADER }],
  [GUIDES, 'Route map', bannerPicture('treasure-map', 40)],
  [GUIDES, 'First steps', bannerPicture('scroll-unfurled', 170)],
  [GUIDES, 'Mass PvP', bannerPicture('crossed-swords', 350)],
  [GUIDES, 'Night camp', bannerPicture('campfire', 20), waiting(PARTY_LEADER)],
  [RAID_BOSSES, 'Dragon lair', bannerPicture('dragon-head', 5)],
  [RAID_BOSSES, 'Spider nest', bannerPicture('spider-face', 110)],
  [SIEGES, 'Castle gates', bannerPicture('castle', 215)],
  [SIEGES, 'Siege tower', bannerPicture('siege-tower', 260)],
  [SKILLS, 'Battle roar', iconPicture('shouting', 15)],
  [SKILLS, 'Holy shield', iconPicture('healing-shield', 150)],
  [SKILLS, 'Flame strike', iconPicture('fire-ray', 25)],
  [SKILLS, 'Mana storm', iconPicture('magic-swirl', 230), waiting(SUB_LEADER)],
  [null, 'Siege results', screenshotPicture(1), waiting(PARTY_LEADER)],
  [null, 'Clan coin', iconPicture('two-coins', 45)],
  [null, '', iconPicture('trophy-cup', 190)],
]

/**
 * Each row becomes a new object, so later edits leave DEMO_IMAGES alone. Ids follow the row order,
 * and a row's own extras override approved, no party and LEADER: 'Owls bow', the fifth row,
 * becomes image 5 in party 1, uploaded by user 3 and still approved.
 */
function demoLibrary(): Library {
  return {
    sections: [
      systemSection(),
      section(GUIDES, 'Guides', MediaSectionIcon.BOOK, { description: 'Covers and illustrations' }),
      section(RAID_BOSSES, 'Raid bosses', MediaSectionIcon.DUNGEON, { parentId: GUIDES }),
      section(SIEGES, 'Sieges', MediaSectionIcon.SWORDS, { parentId: GUIDES }),
      section(SKILLS, 'Skills', MediaSectionIcon.SPARKLES, { description: 'Icons for the overlays' }),
      section(CLAN_LIFE, 'Clan life', MediaSectionIcon.CAMERA),
    ],
    images: DEMO_IMAGES.map(([sectionId, caption, url, rest], index) => ({
      id: index + 1,
      sectionId,
      caption,
      url,
      status: MediaImageStatus.APPROVED,
      partyId: null,
      uploadedById: LEADER,
      ...rest,
    })),
    grants: new Map([
      [PARTY_LEADER, [GUIDES, SKILLS]],
      [SUB_LEADER, [SKILLS]],
    ]),
  }
}

/**
 * The system section has to be seeded here, because sections created through the routes are never
 * system ones.
 */
export const libraryOf = slice((clan: Clan): Library =>
  isDemo(clan) ? demoLibrary() : { sections: [systemSection()], images: [], grants: new Map() },
)
