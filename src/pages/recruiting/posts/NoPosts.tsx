/*
 * Fills the place of an empty list of posts, with a title and description that differ between
 * those who lead the clan and everyone else.
 */
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconUsers } from '@/components/icons/IconUsers'

export function NoPosts({ leadsClan }: { leadsClan: boolean }) {
  const { t } = useTranslation()
  return (
    <EmptyState
      icon={<IconUsers />}
      title={t(leadsClan ? 'recruiting.empty.no_posts_title' : 'recruiting.empty.no_own_posts_title')}
      description={t(leadsClan ? 'recruiting.empty.no_posts_description' : 'recruiting.empty.no_own_posts_description')}
    />
  )
}
