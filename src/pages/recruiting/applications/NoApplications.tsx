/*
 * Explains why the list of applications is empty and offers the step that fits. The checks run
 * from the narrowest cause to the widest: the user's own search or classes, then a final status
 * tab, then an unconnected bot. When none of these applies, the bot's handle is offered for
 * sharing, if it is known. Moving a check changes which reason wins when several hold at once.
 */
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconCopy } from '@/components/icons/IconCopy'
import { IconHuntingHorn } from '@/components/icons/IconHuntingHorn'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { IconUsers } from '@/components/icons/IconUsers'
import { TextButton } from '@/components/TextButton/TextButton'
import { useCopyText } from '@/components/Toast/useCopyText'
import { lowerCase } from '@/utils/text'
import { telegramHandle } from '../entries/applicant'
import { isFinalRecruitingStatus } from '../entries/statuses'
import type { EntryFilter } from '../entries/useEntryList'

interface NoApplicationsProps {
  filter: EntryFilter
  /** Null when no bot is connected; undefined when that is not known, or not the user's to know. */
  botUsername: string | null | undefined
  /**
   * Called from the "no match" state, where classes or search text are set.
   */
  onClearFilters: () => void
  /**
   * Offered just when botUsername is null, not when it is undefined.
   */
  onConnectBot: () => void
}

export function NoApplications({ filter, botUsername, onClearFilters, onConnectBot }: NoApplicationsProps) {
  const { t } = useTranslation()
  const copyText = useCopyText()

  // A search of spaces alone does not count, which matches the list query, where the search is
  // trimmed before it is sent.
  if (filter.classes.length > 0 || filter.search.trim()) {
    return (
      <EmptyState
        icon={<IconUsers />}
        title={t('recruiting.empty.no_match_title')}
        description={t('recruiting.empty.no_match_description')}
        action={<TextButton onClick={onClearFilters}>{t('recruiting.empty.clear_filters')}</TextButton>}
      />
    )
  }

  // The guard narrows the status to three values, which keeps the translation key typed. OPEN and
  // ALL pass on to the checks below.
  if (isFinalRecruitingStatus(filter.status)) {
    return (
      <EmptyState
        icon={<IconUsers />}
        title={t(`recruiting.empty.status_${lowerCase(filter.status)}`)}
        description={t('recruiting.empty.status_description')}
      />
    )
  }

  // The strict comparison matters: undefined means unknown, and must not lead to a prompt to
  // connect a bot.
  if (botUsername === null) {
    return (
      <EmptyState
        icon={<IconTelegram />}
        title={t('recruiting.empty.no_bot_title')}
        description={t('recruiting.empty.no_bot_description')}
        action={
          <Button size="s" startIcon={<IconTelegram />} onClick={onConnectBot}>
            {t('recruiting.empty.connect_bot')}
          </Button>
        }
      />
    )
  }

  // Takes the name as a parameter because the button exists only when there is one, so an empty
  // text is never copied.
  function copy(name: string) {
    copyText(name, { success: t('recruiting.empty.copied', { name }), failure: t('recruiting.empty.copy_error') })
  }

  // Stays empty when the username is, which selects the general description and leaves out the
  // copy button.
  const name = botUsername && telegramHandle(botUsername)
  return (
    <EmptyState
      icon={<IconHuntingHorn />}
      title={t('recruiting.empty.no_applications_title')}
      description={
        name ? t('recruiting.empty.share_bot_description', { name }) : t('recruiting.empty.no_applications_description')
      }
      action={
        name && (
          <Button size="s" variant="secondary" startIcon={<IconCopy />} onClick={() => copy(name)}>
            {t('recruiting.empty.copy_bot', { name })}
          </Button>
        )
      }
    />
  )
}
