/*
 * Edits the bonuses that character classes get, each with a threshold in percent and an amount.
 * They are kept as a map from class to bonus, listed through `listClassBonuses`, with a select
 * field below for adding a class. Adding, changing and removing all build a new map and pass the
 * whole of it to `onChange`, so nothing is stored here.
 */
import { CharacterClass, isCharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ClassBonus } from '@/api/records/dropSplit'
import { FieldRow } from '@/components/form/FieldRow'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { NumberField } from '@/components/NumberField/NumberField'
import { SelectField } from '@/components/SelectField/SelectField'
import { enumToOption } from '@/utils/options'
import { singleClick } from '@/utils/singleClick'
import { ClassLabel } from '../column-settings/ClassLabel'
import { DEFAULT_CLASS_BONUS, listClassBonuses } from '../method'
import { InfoHint } from '../shared/InfoHint'
import styles from './settings.module.css'
import { SettingsCard, type SettingsCardProps, unlessEmptied } from './SettingsCard'

export function ClassBonusSettings({ settings, onChange }: SettingsCardProps) {
  const { t } = useTranslation()
  // Settings without class bonuses are treated as an empty map, so the functions below need no
  // check of their own.
  const classBonuses = settings.classBonuses ?? {}
  const listed = listClassBonuses(classBonuses)

  // Serves for adding as well as changing. The stored bonus, or the default for a class without
  // one, is taken first and the change laid over it: { threshold: 60 } keeps the amount, and {} on
  // a new class stores the default unchanged.
  function edit(characterClass: CharacterClass, change: Partial<ClassBonus>) {
    const bonus = { ...(classBonuses[characterClass] ?? DEFAULT_CLASS_BONUS), ...change }
    onChange({ classBonuses: { ...classBonuses, [characterClass]: bonus } })
  }

  // The key is deleted from a copy, because `classBonuses` belongs to the settings passed in. Once
  // the caller has taken over the change, the class is offered in the select field again.
  function remove(characterClass: CharacterClass) {
    const kept = { ...classBonuses }
    delete kept[characterClass]
    onChange({ classBonuses: kept })
  }

  // The visible field labels are the same for each class, so the `aria-label`s carry the class
  // name to tell them apart.
  function renderBonus({ characterClass, threshold, amount }: (typeof listed)[number]) {
    const name = enumToOption(characterClass, t).label
    return (
      <li key={characterClass} className={styles.item}>
        <div className={styles.line}>
          <ClassLabel characterClass={characterClass} />
          <RemoveButton
            aria-label={t('drop_split_beta.class_bonus_remove', { name })}
            onClick={singleClick(() => remove(characterClass))}
          />
        </div>
        <FieldRow>
          <NumberField
            size="s"
            min={0}
            max={100}
            suffix="%"
            label={t('drop_split_beta.class_bonus_threshold')}
            aria-label={t('drop_split_beta.class_bonus_threshold_for', { name })}
            value={threshold}
            onChange={unlessEmptied((typed) => edit(characterClass, { threshold: typed }))}
          />
          <NumberField
            size="s"
            min={0}
            step={100}
            label={t('drop_split_beta.class_bonus_amount')}
            aria-label={t('drop_split_beta.class_bonus_amount_for', { name })}
            value={amount}
            onChange={unlessEmptied((typed) => edit(characterClass, { amount: typed }))}
          />
        </FieldRow>
      </li>
    )
  }

  // The select field works as an add menu: its `value` is fixed and does not follow the choice.
  // Classes that already have a bonus are left out of the options, as choosing one again would add
  // nothing. `isCharacterClass` narrows the chosen string to a class before `edit` gets it.
  return (
    <SettingsCard
      title={t('drop_split_beta.class_bonus_title')}
      hint={<InfoHint hint={t('drop_split_beta.class_bonus_hint')} />}
    >
      {listed.length > 0 && <ul className={styles.column}>{listed.map(renderBonus)}</ul>}
      <SelectField
        searchable
        size="s"
        avatarShape="square"
        placeholder={t('drop_split_beta.class_bonus_add')}
        aria-label={t('drop_split_beta.class_bonus_add')}
        options={Object.values(CharacterClass)
          .filter((characterClass) => !classBonuses[characterClass])
          .map((characterClass) => enumToOption(characterClass, t))}
        value=""
        onChange={(chosen) => isCharacterClass(chosen) && edit(chosen, {})}
      />
    </SettingsCard>
  )
}
