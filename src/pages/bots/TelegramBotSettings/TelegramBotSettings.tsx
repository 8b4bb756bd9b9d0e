import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function TelegramBotSettings() {
  return <NotBuiltYet name="TelegramBotSettings" />
}
