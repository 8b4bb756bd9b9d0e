/*
 * Mounts the three dialogs that act on the selected spot: the edit form, the handover to another
 * party and the delete confirmation. The workspace's single task value decides which one is open,
 * so no two can be open together. Each handler checks that a spot is still selected before it
 * sends the matching workspace request, and closing a dialog ends the task.
 */
import { useTranslation } from 'react-i18next'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { currentClaim } from '../booking/claims'
import { SpotFormModal } from './SpotFormModal'
import { SpotReassignModal } from './SpotReassignModal'
import type { Workspace } from './useWorkspace'

export function SpotDialogs({ workspace }: { workspace: Workspace }) {
  const { t } = useTranslation()
  const { selected, task, endTask, now, mirrors, booker } = workspace
  const { edit, reassign, remove } = workspace.requests

  // Deletion ends the task in onSettled, so the confirmation closes after a failure as well as
  // after a success.
  return (
    <>
      <SpotFormModal
        open={task === 'editing'}
        title={t('locations.editSpot')}
        initial={selected}
        partyTypes={booker.partyTypes}
        mirrors={mirrors}
        onSubmit={async (save) => selected && edit.mutateAsync({ ...save, spot: selected, mirrors })}
        onClose={endTask}
      />
      <SpotReassignModal
        open={task === 'reassign'}
        currentPartyId={selected && currentClaim(selected, now)?.partyId}
        parties={booker.parties}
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
