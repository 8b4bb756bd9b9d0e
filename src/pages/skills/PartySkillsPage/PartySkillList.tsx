/*
 * Shows the party's skills as a grid of cards, or an empty state, and opens them in the overlay or
 * a compact window. The list and the state of both dialogs come from useSkillEditor: the buttons
 * and cards set that state, and the form and the delete confirmation at the end of the page read
 * it. The party query supplies what the cards need to describe an assignment and the roster the
 * form offers. Those who can manage see all skills with the controls to change them, others only
 * the active ones.
 */
import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { partySkillsApi } from '@/api/partySkills'
import { OWN_PARTY_ID, partyQuery } from '@/api/queries/parties'
import { partySkillsQuery } from '@/api/queries/skills'
import { Button } from '@/components/Button/Button'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconBolt } from '@/components/icons/IconBolt'
import { IconExternalLink } from '@/components/icons/IconExternalLink'
import { IconPlus } from '@/components/icons/IconPlus'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { desktopBridge, isDesktopApp } from '@/store/desktopBridge'
import { announceShortcuts } from '../bindings/bindings'
import catalogueStyles from '../catalogue/catalogue.module.css'
import { useSkillEditor } from '../catalogue/useSkillEditor'
import { describePartySkillAssignment } from './assignment'
import { openPartyCompactWindow } from './launch'
import { PartySkillCard } from './PartySkillCard'
import { PartySkillFormModal } from './PartySkillFormModal'
import styles from './PartySkillsPage.module.css'

export function PartySkillList({ canManage, onEnterOverlay }: { canManage: boolean; onEnterOverlay: () => void }) {
  const { t } = useTranslation()
  const party = useQuery(partyQuery(OWN_PARTY_ID))
  const { list, openCreate, openEdit, formProps, removal } = useSkillEditor(
    partySkillsApi,
    partySkillsQuery(),
    'my_party.skills.toast',
  )

  // Runs on mount and not on later renders, so a refetch of the list does not repeat it. The
  // suspension of the skill shortcuts is lifted first, then the party's shortcuts are announced.
  useEffect(() => {
    desktopBridge.setSkillShortcutsSuspended(false)
    announceShortcuts('party')
  }, [])

  // Only the first load: a list that failed is asked for again on every signal, and that must not close the form.
  if (!party.isFetched || !list.isFetched) return <LoadingState page title={t('common.states.loading')} />

  // A query also counts as fetched after a failure, so data can still be undefined at this point.
  const all = list.data?.data ?? []
  const active = all.filter((skill) => skill.isActive)
  // Somebody who can manage has to see inactive skills as well, or they could not be switched on
  // again from here.
  const shown = canManage ? all : active
  const title = t('my_party.skills.title')
  // The desktop app leaves the switch to the parent, while a browser opens a compact window. That
  // window is given the number of active skills, even when a manager's grid shows more: with 5
  // skills, 2 of them inactive, it gets 3.
  const launch = isDesktopApp() ? onEnterOverlay : () => void openPartyCompactWindow(title, active.length)
  const addLabel = t('my_party.skills.add')

  // Both modals stand outside the choice between grid and empty state, so they stay mounted when
  // the first skill is added or the last one deleted. The default order counts inactive skills
  // too: with 3 active and 1 inactive, a new skill starts at 5. Counting only the active ones
  // would suggest 4, a place that may already be taken.
  return (
    <Page>
      <PageHeader
        title={title}
        subtitle={t('my_party.skills.subtitle')}
        actions={
          <Button size="s" startIcon={<IconExternalLink />} onClick={launch}>
            {t('my_party.skills.open_overlay')}
          </Button>
        }
      />
      {shown.length === 0 ? (
        <EmptyState
          icon={<IconBolt />}
          title={t('my_party.skills.empty_title')}
          description={canManage ? t('my_party.skills.empty_description') : undefined}
          action={
            canManage && (
              <Button size="s" variant="secondary" startIcon={<IconPlus />} onClick={openCreate}>
                {addLabel}
              </Button>
            )
          }
        />
      ) : (
        <ul aria-label={title} className={catalogueStyles.grid}>
          {shown.map((skill) => (
            <PartySkillCard
              key={skill.id}
              skill={skill}
              assignment={describePartySkillAssignment(skill, party.data, t)}
              canManage={canManage}
              onEdit={() => openEdit(skill)}
              onDelete={() => removal.request(skill)}
            />
          ))}
          {canManage && (
            <li className={catalogueStyles.cell}>
              <button type="button" className={styles.addCard} onClick={openCreate}>
                <IconPlus aria-hidden />
                {addLabel}
              </button>
            </li>
          )}
        </ul>
      )}
      <PartySkillFormModal {...formProps} party={party.data} defaultOrder={all.length + 1} />
      <ConfirmModal
        {...removal.modalProps}
        variant="danger"
        title={t('my_party.skills.delete_title')}
        message={t('my_party.skills.delete_message', { title: removal.target?.title })}
        confirmLabel={t('common.actions.delete')}
      />
    </Page>
  )
}
