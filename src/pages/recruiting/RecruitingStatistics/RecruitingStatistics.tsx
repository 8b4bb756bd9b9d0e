import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function RecruitingStatistics() {
  return <NotBuiltYet name="RecruitingStatistics" />
}
