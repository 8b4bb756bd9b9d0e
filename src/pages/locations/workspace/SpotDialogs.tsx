import { useTranslation } from 'react-i18next'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { currentClaim } from '../booking/claims'
import { SpotFormModal } from './SpotFormModal'
import { SpotReassignModal } from './SpotReassignModal'
import type { Workspace } from './useWorkspace'

export function SpotDialogs({ workspace }: { workspace: Workspace }) {
  const { t } = useTranslation()
  const { selected, task, endTask, now, mirrors, booker } = workspace
  const { update, reassign, remove } = workspace.requests

  return (
    <>
      <SpotFormModal
        open={task === 'editing'}
        title={t('locations.editSpot')}
        initial={selected}
        partyTypes={booker.partyTypes}
        mirrors={mirrors}
        isPending={update.isPending}
        reads={[workspace.query]}
        onSubmit={async (body) => selected && update.mutateAsync({ id: selected.id, body })}
        onClose={endTask}
      />
      <SpotReassignModal
        open={task === 'reassign'}
        currentPartyId={selected && currentClaim(selected, now)?.partyId}
        parties={booker.parties}
        isPending={reassign.isPending}
        // Closes after a refusal too: somebody else has probably changed the claim.
        onSubmit={async (partyId) =>
          selected && reassign.mutateAsync({ id: selected.id, partyId }).catch(() => undefined)
        }
        onClose={endTask}
      />
      <ConfirmModal
        open={task === 'delete'}
        variant="danger"
        title={t('locations.removeTitle')}
        message={t('locations.removeMessage', { name: selected?.name })}
        confirmLabel={t('locations.remove')}
        isLoading={remove.isPending}
        onConfirm={() => selected && remove.mutate(selected.id, { onSettled: endTask })}
        onClose={endTask}
      />
    </>
  )
}
