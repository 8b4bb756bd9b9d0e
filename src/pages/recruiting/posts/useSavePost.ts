/*
 * Saves a recruiting post from form values, creating it when none is given and updating it
 * otherwise, then shows a toast that names the outcome. An update goes through three steps: read
 * the latest record, turn it into form values, and pass those through the form's `over` before
 * building the request body.
 */
import { RecruitingType } from '@tarnwick/common'
import { queryKeys } from '@/api/queryKeys'
import { readLatest } from '@/api/readLatest'
import type { RecruitingEntry } from '@/api/records/recruiting'
import { recruitingApi } from '@/api/recruiting'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { latestOf } from '@/utils/records'
import { entriesQuery } from '../entries/queries'
import { postFormInitialValues, type PostFormValues, toPostRequest } from './postForm'

/** The largest page of the list, unfiltered: a post may no longer look for the class that it was found by. */
const postsQuery = entriesQuery({ page: '1', limit: '48', type: RecruitingType.PARTY, class: [], search: '' })

interface PostSave extends FormSave<PostFormValues> {
  /** Null writes a new one. */
  post: RecruitingEntry | null
}

export function useSavePost() {
  return useMutationWithToast({
    async mutationFn({ post, values, over }: PostSave) {
      if (!post) return recruitingApi.create({ body: toPostRequest(values) })
      // The list result can hold many posts, so latestOf picks from it by the post being edited.
      const latest = await readLatest(post, postsQuery, ({ data }) => latestOf(data, post))
      // The id comes from the post the form was opened with, the body from the record just read.
      return recruitingApi.update({ params: { id: post.id }, body: toPostRequest(over(postFormInitialValues(latest))) })
    },
    invalidates: [queryKeys.recruiting.all],
    success: ({ post }) => `recruiting.toast.${post ? 'update' : 'create'}_success`,
    failure: ({ post }) => `recruiting.toast.${post ? 'update' : 'create'}_error`,
  })
}
