/*
 * Tells the app's own uploads from foreign links, and saves a link to the media library in the
 * place that the user's role allows.
 */
import { isClanLeadershipRole, MediaSectionAccessMode, type UserRole } from '@tarnwick/common'
import { mediaLibraryApi } from '@/api/mediaLibrary'
import { rowsOf } from '@/api/mediaQueries'
import { API_BASE_URL, CONTENT_BASE_URL } from '@/utils/config'

export function isOwnUploadUrl(url: string): boolean {
  // The closing slash matters: a path such as "/uploads-old/a.png" must not match.
  return url.startsWith(CONTENT_BASE_URL) || url.startsWith(`${API_BASE_URL}/uploads/`)
}

/** Clan leadership saves into Unsorted, a party's leaders into their party's share of the library. */
export async function saveImageLinkToLibrary(url: string, role: UserRole) {
  // `new URL` throws on text that is no absolute address, which rejects the promise before any
  // request. `||` also catches the empty last part of "/a/".
  const body = { url, caption: new URL(url).pathname.split('/').at(-1) || url }
  if (isClanLeadershipRole(role)) return mediaLibraryApi.uploadUnsortedImage({ body })

  const sections = await rowsOf(mediaLibraryApi.getSections())
  const section = sections.find(({ accessMode }) => accessMode === MediaSectionAccessMode.PARTY_SCOPED)
  if (!section) throw new Error('No party media library section')
  return mediaLibraryApi.uploadImage({ params: { sectionId: section.id }, body })
}
