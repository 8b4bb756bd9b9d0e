/*
 * Saves the address in a field to the media library and tells the field whether to offer that, and
 * whether it is done. Saved addresses are remembered until the field unmounts, so returning to one
 * shows it as saved.
 */
import { useQueryClient } from '@tanstack/react-query'
import { UserRole } from '@tarnwick/common'
import { useState } from 'react'
import { isMediaLibraryQuery } from '@/api/mediaQueries'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { getStoredUser } from '@/store/session'
import { isOwnUploadUrl, saveImageLinkToLibrary } from './imageLinks'

export function useSaveImageLink(url: string) {
  const queryClient = useQueryClient()
  // Read once on mount; without a stored user the role is `MEMBER`, which is offered nothing.
  const [role] = useState(() => getStoredUser()?.role ?? UserRole.MEMBER)
  const [savedUrls, setSavedUrls] = useState<string[]>([])

  const { mutate, isPending } = useMutationWithToast({
    mutationFn: (address: string) => saveImageLinkToLibrary(address, role),
    onDone: (_image, address) => {
      // Uses the address that was sent, since `url` may have changed while the request ran.
      setSavedUrls((saved) => [...saved, address])
      void queryClient.invalidateQueries({ predicate: isMediaLibraryQuery })
    },
    success: 'common.file_uploader.saved_to_library',
    failure: 'common.file_uploader.save_to_library_error',
  })

  return {
    isOffered: role !== UserRole.MEMBER && !isOwnUploadUrl(url),
    isSaved: savedUrls.includes(url),
    isPending,
    save: () => mutate(url),
  }
}
