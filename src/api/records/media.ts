import type {
  CharacterClass,
  MediaImageStatus,
  MediaSectionAccessMode,
  MediaSectionIcon,
  UserRole,
} from '@tarnwick/common'

export interface MediaImage {
  id: number
  url: string
  caption?: string | null
  status: MediaImageStatus
  /** Absent while the image is unsorted. */
  sectionTitle?: string | null
  uploadedByNickname?: string | null
}

export interface MediaSection {
  id: number
  title: string
  description?: string | null
  icon: MediaSectionIcon
  /** Null at the top level. Sections nest one level deep. */
  parentId: number | null
  accessMode: MediaSectionAccessMode
  /** A system section cannot be deleted. */
  isSystem: boolean
}

export interface MediaSectionInput {
  title: string
  icon: MediaSectionIcon
  description?: string
  parentId?: number
}

/** A party leader or sub-leader, with the sections they may fill. */
export interface MediaGrant {
  userId: number
  login: string
  nickname: string
  avatar?: string | null
  class?: CharacterClass | null
  role: UserRole
  partyId: number | null
  partyTitle: string | null
  partyTypeIcon: CharacterClass | null
  sections: Pick<MediaSection, 'id' | 'title'>[]
}
