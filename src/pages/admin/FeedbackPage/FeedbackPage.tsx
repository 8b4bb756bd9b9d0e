import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function FeedbackPage() {
  return <NotBuiltYet name="FeedbackPage" />
}
