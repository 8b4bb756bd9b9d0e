import { useMutation, useQueryClient } from '@tanstack/react-query'
import { UserRole } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { isMediaLibraryQuery } from '@/api/mediaQueries'
import { useToast } from '@/components/Toast/useToast'
import { getStoredUser } from '@/store/session'
import { isOwnUploadUrl, saveImageLinkToLibrary } from './imageLinks'

export function useSaveImageLink(url: string) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const queryClient = useQueryClient()
  const [role] = useState(() => getStoredUser()?.role ?? UserRole.MEMBER)
  const [savedUrls, setSavedUrls] = useState<string[]>([])

  const { mutate, isPending } = useMutation({
    mutationFn: (address: string) => saveImageLinkToLibrary(address, role),
    onSuccess: (_image, address) => {
      setSavedUrls((saved) => [...saved, address])
      void queryClient.invalidateQueries({ predicate: isMediaLibraryQuery })
      showToast('success', t('common.file_uploader.saved_to_library'))
    },
    onError: () => showToast('danger', t('common.file_uploader.save_to_library_error')),
  })

  return {
    isOffered: role !== UserRole.MEMBER && !isOwnUploadUrl(url),
    isSaved: savedUrls.includes(url),
    isPending,
    save: () => mutate(url),
  }
}
