/*
 * Lists the party types in a settings card, one row each, and turns a row's edit into a patch of
 * the clan's settings. Rows come from the types prop, while their values are looked up in
 * settings.types by partyTypeId.
 */
import { DEFAULT_TYPE_SPLIT_SETTINGS, SplitTypeMode, TopReference } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import type { SplitPreviewType, TypeSplitSettings } from '@/api/records/dropSplit'
import { TextButton } from '@/components/TextButton/TextButton'
import { ROUTES } from '@/utils/routes'
import { InfoHint } from '../shared/InfoHint'
import styles from './settings.module.css'
import { SettingsCard, type SettingsCardProps } from './SettingsCard'
import { TypeRow } from './TypeRow'

export function TypeSettings({ settings, types, onChange }: SettingsCardProps & { types: SplitPreviewType[] }) {
  const { t } = useTranslation()
  const navigate = useNavigate()
  // The hooks above must run on every render, so this exit cannot move ahead of them.
  if (types.length === 0) return null

  // A type without a stored entry is shown with the defaults; they enter the settings only with
  // its first edit.
  const entryOf = (partyTypeId: number): TypeSplitSettings =>
    settings.types.find((entry) => entry.partyTypeId === partyTypeId) ?? {
      partyTypeId,
      mode: SplitTypeMode.DAMAGE,
      ...DEFAULT_TYPE_SPLIT_SETTINGS,
    }

  // The patch must carry the whole types array, or the other entries would be lost. Editing type 2
  // of 1, 2, 3 sends 1, 3, 2, yet the rows stay put because they follow the types prop.
  function edit(partyTypeId: number, change: Partial<TypeSplitSettings>) {
    const others = settings.types.filter((entry) => entry.partyTypeId !== partyTypeId)
    onChange({ types: [...others, { ...entryOf(partyTypeId), ...change }] })
  }

  const hint = (
    <InfoHint hint={t('drop_split_beta.types_hint')} className={styles.wideTooltip}>
      {Object.values(TopReference).map((reference) => (
        <p key={reference} className={styles.reference}>
          <strong>{t(`drop_split_beta.reference_${reference}`)}</strong> —{' '}
          {t(`drop_split_beta.reference_${reference}_hint`)}
        </p>
      ))}
    </InfoHint>
  )
  const changeRole = (
    <TextButton size="s" onClick={() => void navigate(ROUTES.PARTY_SETUP)}>
      {t('drop_split_beta.change_role')}
    </TextButton>
  )

  return (
    <SettingsCard title={t('drop_split_beta.types_title')} hint={hint} actions={changeRole}>
      <ul className={styles.column}>
        {types.map((type) => (
          <TypeRow
            key={type.partyTypeId}
            type={type}
            entry={entryOf(type.partyTypeId)}
            settings={settings}
            onChange={(change) => edit(type.partyTypeId, change)}
          />
        ))}
      </ul>
    </SettingsCard>
  )
}
