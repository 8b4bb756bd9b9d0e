import type { LogText } from '@/api/records/boostCheck'
import { parseDate } from '@/utils/dates'
import { pickLocalized } from '@/utils/text'

/** The server writes the log in Ukrainian and English only, and its dates go with the texts. */
const logLanguage = (language: string) => (language === 'uk' ? 'uk' : 'en')

export function readLogText(text: LogText | undefined, language: string): string {
  return typeof text === 'string' ? text : pickLocalized(text, logLanguage(language))
}

export function formatLogDate(performedAt: string, language: string): string {
  const fields = { day: '2-digit', month: '2-digit', hour: '2-digit', minute: '2-digit' } as const
  return parseDate(performedAt)?.toLocaleString(logLanguage(language), fields) ?? ''
}
