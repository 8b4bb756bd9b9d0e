import { queryKeys } from '@/api/queryKeys'
import { recruitingApi } from '@/api/recruiting'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { type PostFormValues, toPostRequest } from './postForm'

/** Without an id it creates the post. */
export function useSavePost() {
  return useMutationWithToast({
    mutationFn: ({ id, values }: { id: number | undefined; values: PostFormValues }) => {
      const body = toPostRequest(values)
      return id ? recruitingApi.update({ params: { id }, body }) : recruitingApi.create({ body })
    },
    invalidates: [queryKeys.recruiting.all],
    success: ({ id }) => (id ? 'recruiting.toast.update_success' : 'recruiting.toast.create_success'),
    failure: ({ id }) => (id ? 'recruiting.toast.update_error' : 'recruiting.toast.create_error'),
  })
}
