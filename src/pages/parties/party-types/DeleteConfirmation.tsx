/*
 * Asks for confirmation before a setup or a whole party type is deleted, with wording that fits
 * the target. The target and the modal's props both come from the deletion half of
 * usePartySetupMutations.
 */
import type { TFunction } from 'i18next'
import { useTranslation } from 'react-i18next'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import type { PartySetupDeleteTarget, usePartySetupMutations } from './usePartySetupMutations'

type Deletion = ReturnType<typeof usePartySetupMutations>['deletion']

/**
 * A party type that still has setups gets a message with their count, so deleting one with 3
 * passes count 3. An empty or missing list uses the plain message.
 */
function question(target: PartySetupDeleteTarget, t: TFunction): string {
  if (target.kind === 'setup') return t('party_setup.delete_schema_message', { name: target.setup.title })
  const { title: name, setups } = target.partyType
  return setups?.length
    ? t('party_setup.delete_party_message_with_schemas', { name, count: setups.length })
    : t('party_setup.delete_party_message', { name })
}

/**
 * With no target the message is empty.
 */
export function DeleteConfirmation({ target, modalProps }: Deletion) {
  const { t } = useTranslation()
  return (
    <ConfirmModal
      {...modalProps}
      variant="danger"
      title={t(target?.kind === 'setup' ? 'party_setup.delete_schema_title' : 'party_setup.delete_party_title')}
      message={target ? question(target, t) : ''}
      confirmLabel={t('common.actions.delete')}
    />
  )
}
