/*
 * Builds the shortcut settings page: a group for each kind of skill that has rows, then a group
 * for the overlays. useShortcutRows supplies two sets, the rows offered for editing and the wider
 * set used to name a skill in a warning. When a skill's shortcut is saved, the page searches the
 * stored shortcuts for another skill with the same combination and shows a toast if there is one.
 */
import { OVERLAY_KINDS } from '@host/messages'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { Alert } from '@/components/Alert/Alert'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconKeyboard } from '@/components/icons/IconKeyboard'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { useToast } from '@/components/Toast/useToast'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { desktopBridge } from '@/store/desktopBridge'
import { ROUTES } from '@/utils/routes'
import { SkillAvatar } from '../catalogue/SkillAvatar'
import { ShortcutGroup } from './ShortcutGroup'
import { findShortcutConflict, SKILL_KINDS, type ShortcutRow } from './shortcutRows'
import { useShortcutRows } from './useShortcutRows'

/**
 * Needs an entry for each member of SKILL_KINDS, because the groups look up their heading by kind.
 * The const assertion keeps the translation keys as literal types.
 */
const GROUP_LABELS = {
  clan: 'skills.clan_skills.title',
  party: 'my_party.skills.title',
  personal: 'skills.general_skills.title',
} as const

export function Shortcuts() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const isMobile = useIsMobileLayout()
  const { offered, known, isLoading } = useShortcutRows()
  // Kinds without rows are dropped, so an empty result means there is no skill to show at all.
  // Only then does the page choose between the loading and the empty state; as soon as one kind
  // has rows, its group appears even if another is still loading.
  const kinds = SKILL_KINDS.filter((kind) => offered[kind].length > 0)
  // The title key is built from the refId, so a new overlay kind needs its own translation:
  // 'party' would look up settings.shortcuts.overlay_party.
  const overlayRows = OVERLAY_KINDS.map((refId): ShortcutRow => ({
    kind: 'overlay',
    refId,
    title: t(`settings.shortcuts.overlay_${refId}`),
  }))

  // Runs once on mount, so a suspension left over from before does not keep the skill shortcuts
  // off while this page is open.
  useEffect(() => {
    desktopBridge.setSkillShortcutsSuspended(false)
  }, [])

  // Only a warning: both skills keep the combination, and one press uses them both.
  function warnOfConflict(row: ShortcutRow, accelerator: string | undefined) {
    // With no accelerator there is nothing to compare, and the search is skipped. The search
    // ignores the row's own binding, so the combination just saved does not count as a conflict
    // with itself.
    const other = accelerator && findShortcutConflict(accelerator, row, known)
    if (!other) return
    showToast('warning', t('settings.shortcuts.conflict', { key: accelerator, name: other.title }), {
      icon: <SkillAvatar title={other.title} imageUrl={other.imageUrl} size="xs" />,
    })
  }

  // The overlay group gets no onSaved and so never warns, which agrees with findShortcutConflict
  // returning undefined for overlay bindings.
  return (
    <Page narrow>
      <PageHeader
        breadcrumbs={[{ label: t('settings.title'), href: ROUTES.SETTINGS }, { label: t('settings.shortcuts.title') }]}
        title={t('settings.shortcuts.title')}
        subtitle={t('settings.shortcuts.description')}
      />
      {isMobile && <Alert color="info">{t('settings.shortcuts.desktop_only')}</Alert>}
      {kinds.map((kind) => (
        <ShortcutGroup key={kind} label={t(GROUP_LABELS[kind])} rows={offered[kind]} onSaved={warnOfConflict} />
      ))}
      {kinds.length === 0 &&
        (isLoading ? <LoadingState /> : <EmptyState icon={<IconKeyboard />} title={t('settings.shortcuts.empty')} />)}
      <ShortcutGroup
        label={t('settings.shortcuts.overlay_group')}
        hint={t('settings.shortcuts.overlay_edit_hint')}
        rows={overlayRows}
      />
    </Page>
  )
}
