/*
 * Shows one example at a time in a side modal, with tabs to switch scope when there are two or
 * more. The caller decides whether the panel is open and builds the content; the panel itself
 * keeps just the chosen tab.
 */
import { useState, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { SideModal, type SideModalProps } from '@/components/SideModal/SideModal'
import { Tabs } from '@/components/Tabs/Tabs'
import type { BindingScope } from '../chats/chatList'
import styles from './MessagePreviewPanel.module.css'

interface MessagePreviewPanelProps extends Pick<
  SideModalProps,
  'open' | 'onClose' | 'closeOnOverlay' | 'closeOnEscape'
> {
  title: string
  scopes: readonly BindingScope[]
  render: (scope: BindingScope) => ReactNode
}

export function MessagePreviewPanel({ title, scopes, render, ...panel }: MessagePreviewPanelProps) {
  const { t } = useTranslation()
  const [chosen, setChosen] = useState<BindingScope>()
  // The choice counts while its scope is still listed, otherwise the first scope is shown: with
  // 'clan' chosen and scopes now ['party'], current is 'party'. An empty list gives undefined and
  // a modal without a body.
  const current = scopes.find((scope) => scope === chosen) ?? scopes[0]

  return (
    <SideModal {...panel} title={title} size="l">
      {current && scopes.length > 1 && (
        <Tabs
          fullWidth
          className={styles.tabs}
          aria-label={t('settings.telegram_bot_page.preview_scope')}
          items={scopes.map((value) => ({ value, label: t(`settings.telegram_bot_page.mark_${value}`) }))}
          value={current}
          onChange={setChosen}
        />
      )}
      {current && render(current)}
    </SideModal>
  )
}
