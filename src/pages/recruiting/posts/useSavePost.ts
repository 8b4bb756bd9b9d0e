import { useMutation } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { recruitingApi } from '@/api/recruiting'
import { useToast } from '@/components/Toast/useToast'
import { useRefreshRecruiting } from '../entries/queries'
import { type PostFormValues, toPostRequest } from './postForm'

/** Without an id it creates the post. */
export function useSavePost() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const refresh = useRefreshRecruiting()
  return useMutation({
    mutationFn: ({ id, values }: { id: number | undefined; values: PostFormValues }) => {
      const body = toPostRequest(values)
      return id ? recruitingApi.update({ params: { id }, body }) : recruitingApi.create({ body })
    },
    onSuccess: (_, { id }) => {
      refresh()
      showToast('success', t(id ? 'recruiting.toast.update_success' : 'recruiting.toast.create_success'))
    },
    onError: (_, { id }) =>
      showToast('danger', t(id ? 'recruiting.toast.update_error' : 'recruiting.toast.create_error')),
  })
}
