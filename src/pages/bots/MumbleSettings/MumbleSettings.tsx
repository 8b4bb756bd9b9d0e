import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function MumbleSettings() {
  return <NotBuiltYet name="MumbleSettings" />
}
