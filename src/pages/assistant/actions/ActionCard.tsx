/*
 * Shows an action that the assistant proposes and lets the user confirm it. ActionCard describes
 * the proposal, and ActionOutcome fills the footer with the confirm button, an error or the
 * result. A success is not kept here: it goes up through onDone and comes back as the result prop.
 */
import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query'
import { ErrorCode } from '@tarnwick/common'
import { Fragment } from 'react'
import { useTranslation } from 'react-i18next'
import { aiAssistantApi } from '@/api/aiAssistant'
import { isOutage, serverErrorCode } from '@/api/errors'
import type { AssistantActionProposal, AssistantActionResult } from '@/api/records/assistant'
import { Button } from '@/components/Button/Button'
import { Link } from '@/components/Link/Link'
import { sanitizeReturnPath } from '@/store/returnPath'
import { singleClick } from '@/utils/singleClick'
import styles from './ActionCard.module.css'
import { describeAction, describeResult } from './describeAction'

interface ActionCardProps {
  action: AssistantActionProposal
  /**
   * Undefined until the action is confirmed; once set, it takes the place of the button.
   */
  result: AssistantActionResult | undefined
  onDone: (token: string, result: AssistantActionResult) => void
}

export function ActionCard(props: ActionCardProps) {
  const { t } = useTranslation()
  const { details } = props.action
  const description = describeAction(details, t)
  // This also withholds the footer, so an action that cannot be described cannot be confirmed.
  if (!description) return null

  return (
    <div role="group" aria-label={description.title} className={styles.action}>
      <span className={styles.actionKind}>{t(`ai_assistant.actions.kind.${details.kind}`)}</span>
      <span className={styles.actionTitle}>{description.title}</span>
      <dl className={styles.actionRows}>
        {description.rows.map(
          ([label, value]) =>
            value && (
              <Fragment key={label}>
                <dt>{t(label)}</dt>
                <dd>{value}</dd>
              </Fragment>
            ),
        )}
      </dl>
      {description.text && <p className={styles.actionText}>{description.text}</p>}
      <div className={styles.actionFooter}>
        <ActionOutcome {...props} />
      </div>
    </div>
  )
}

function ActionOutcome({ action: { token }, result, onDone }: ActionCardProps) {
  const { t } = useTranslation()
  const client = useQueryClient()
  // The token gives each proposal a key of its own, so a running confirmation disables this card's
  // button and no other. The count is read from the shared query client; a freshly mounted card's
  // own mutation would know nothing of the earlier one.
  const mutationKey = ['confirm-assistant-action', token]
  // The panel may have been closed and opened again since Confirm was pressed.
  const isConfirming = useIsMutating({ mutationKey }) > 0
  const confirmation = useMutation({
    mutationKey,
    // Only the token is sent, not the details on display.
    mutationFn: () => aiAssistantApi.confirmAction({ body: { token } }),
    // Given to useMutation and not to mutate, this runs even if the card is unmounted before the
    // answer arrives.
    onSuccess: (outcome) => onDone(token, outcome),
    // An error that is no outage refreshes the queries too, such as the one for a token already
    // used.
    onSettled(_outcome, error) {
      // Whatever the page beneath shows may have changed, even if another window was the one to confirm.
      if (!error || !isOutage(error)) void client.invalidateQueries()
    },
  })

  if (result) {
    // The link comes with the server's answer. If sanitizeReturnPath yields nothing for it, the
    // outcome stands without a link.
    const link = sanitizeReturnPath(result.link)
    return (
      <>
        <span className={styles.actionDone}>{describeResult(result, t)}</span>
        {link && (
          <Link href={link} size="s">
            {t('ai_assistant.actions.open')}
          </Link>
        )}
      </>
    )
  }

  const code = serverErrorCode(confirmation.error)
  // Counts as done and not as failed: the action has been carried out, if not from this card.
  if (code === ErrorCode.AI_ASSISTANT_ACTION_USED) {
    return <span className={styles.actionDone}>{t('ai_assistant.actions.already_done')}</span>
  }
  const isExpired = code === ErrorCode.AI_ASSISTANT_ACTION_EXPIRED
  return (
    <>
      {confirmation.isError && (
        <span className={styles.actionError}>
          {t(isExpired ? 'ai_assistant.actions.expired' : 'ai_assistant.actions.failed')}
        </span>
      )}
      <Button size="s" disabled={isConfirming} onClick={singleClick(() => confirmation.mutate())}>
        {t('ai_assistant.actions.confirm')}
      </Button>
    </>
  )
}
