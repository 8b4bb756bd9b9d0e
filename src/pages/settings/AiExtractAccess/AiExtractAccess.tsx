import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function AiExtractAccess() {
  return <NotBuiltYet name="AiExtractAccess" />
}
