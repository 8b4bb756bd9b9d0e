import { useTranslation } from 'react-i18next'
import type { Party } from '@/api/records/party'
import { SelectField } from '@/components/SelectField/SelectField'
import { partyOptions } from '../booking/options'
import { DraftModal } from '../DraftModal'
import { useDialogDraft } from '../useDialogDraft'

interface SpotReassignModalProps {
  open: boolean
  currentPartyId?: number
  parties: readonly Party[]
  isPending: boolean
  onSubmit: (partyId: number) => Promise<unknown>
  onClose: () => void
}

export function SpotReassignModal({ currentPartyId, parties, isPending, onSubmit, ...dialog }: SpotReassignModalProps) {
  const { t } = useTranslation()
  const [{ partyId }, change] = useDialogDraft<{ partyId?: string }>(dialog.open, {})

  return (
    <DraftModal
      {...dialog}
      size="s"
      title={t('locations.reassignTitle')}
      submitLabel={t('locations.reassign')}
      canSubmit={partyId !== undefined && !isPending}
      onSubmit={() => onSubmit(Number(partyId))}
    >
      <SelectField
        label={t('locations.reassignTo')}
        showAvatar
        avatarShape="square"
        options={partyOptions(parties, currentPartyId)}
        value={partyId}
        onChange={(chosen) => change({ partyId: chosen })}
      />
    </DraftModal>
  )
}
