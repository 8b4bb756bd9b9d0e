/*
 * Shows the boost check for a scope and party: a toolbar, a table of members and the panels that
 * open from its rows. One view object supplies the scope and the party, which select the query,
 * and the loaded check feeds the toolbar, the table and, for its editor roles, the answers panel.
 * Rows report back through callbacks that put a member into local state, and it is that member's
 * presence that opens a panel. A reset is first requested from the table and then has to be
 * confirmed.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import type { BoostCheckMember } from '@/api/records/boostCheck'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { IconSettings } from '@/components/icons/IconSettings'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { TextButton } from '@/components/TextButton/TextButton'
import { MemberBoostModal } from '../answers/MemberBoostModal'
import { AuditLogSideModal } from '../history/AuditLogSideModal'
import { BoostToolbar } from '../members/BoostToolbar'
import { MembersTable } from '../members/MembersTable'
import { useBoostView } from '../members/useBoostView'
import { useMemberActions } from '../members/useMemberActions'
import { partyCheckQuery } from '../queries'
import { schemasPath } from '../schemasPath'

export function BoostCheck() {
  const { t } = useTranslation()
  const navigate = useNavigate()
  const view = useBoostView()
  const { scope, partyId } = view
  // Waits until the view has a party. `check` can be undefined until the data arrives, so the code
  // below reads it with optional access.
  const { data: check, isFetching } = useQuery({ ...partyCheckQuery(partyId, scope), enabled: view.hasParty })
  const { reset, exportPdf } = useMemberActions(scope)
  // The member and the attribute to scroll to share one state, so they change together: opening a
  // row without an attribute also drops the target of the earlier one.
  const [opened, setOpened] = useState<{ member: BoostCheckMember; attributeId?: number }>()
  // Separate from `opened`, so closing the history leaves the answers panel as it is.
  const [historyOf, setHistoryOf] = useState<BoostCheckMember>()

  return (
    <Page>
      <PageHeader
        title={t('boost_check.title')}
        actions={
          view.managesSchemas && (
            <TextButton
              startIcon={<IconSettings />}
              onClick={() => navigate(schemasPath(scope === 'party' ? partyId : undefined))}
            >
              {t('boost_check.manage_schemas')}
            </TextButton>
          )
        }
      />
      <BoostToolbar view={view} check={check} />
      <MembersTable
        check={check}
        scope={scope}
        isLoading={isFetching || view.isLoadingParties}
        onOpen={(member, attributeId) => setOpened({ member, attributeId })}
        onHistory={setHistoryOf}
        onExport={exportPdf}
        onReset={reset.request}
      />

      <MemberBoostModal
        open={opened !== undefined}
        onClose={() => setOpened(undefined)}
        member={opened?.member}
        partyId={partyId}
        scope={scope}
        scrollToAttributeId={opened?.attributeId}
        allowedEditorRoles={check?.schema?.allowedEditorRoles}
      />
      <AuditLogSideModal
        open={historyOf !== undefined}
        onClose={() => setHistoryOf(undefined)}
        userId={historyOf?.id}
        userName={historyOf?.nickname}
      />
      <ConfirmModal
        {...reset.modalProps}
        variant="danger"
        title={t('boost_check.reset_confirm_title')}
        message={t('boost_check.reset_confirm_message', { nickname: reset.target?.nickname })}
        confirmLabel={t('boost_check.reset_boost')}
      />
    </Page>
  )
}
