/*
 * Renders the class bonus section of the column settings form: a multi-select of classes and, once
 * some are chosen, a table with a threshold and an amount for each. The fields bind by name to the
 * surrounding form, so no callbacks are passed in. The select writes classBonusClasses, the parent
 * reads that value and hands it back as `chosen`, and that decides which rows appear. The figures
 * live apart from the choice, under classBonuses, keyed by class.
 */
import { CharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { BoundNumberField } from '@/components/form/BoundNumberField'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { Typography } from '@/components/Typography/Typography'
import { enumToOption } from '@/utils/options'
import { DEFAULT_CLASS_BONUS } from '../method'
import styles from './classBonuses.module.css'
import { ClassLabel } from './ClassLabel'
import type { ColumnsFormValues } from './columnsForm'

export function ClassBonusFields({ chosen }: { chosen: CharacterClass[] }) {
  const { t } = useTranslation()

  // Called as a plain function by map. As a component declared in here it would be a new type on
  // each render, and React would remount its inputs and lose the focus while typing. The
  // placeholders show the same defaults that toColumnSettings fills in for a missing figure.
  function renderLine(characterClass: CharacterClass) {
    // The name goes into the aria labels, because a column header alone doesn't tell which class
    // an input belongs to.
    const name = enumToOption(characterClass, t).label
    return (
      <tr key={characterClass}>
        <td>
          <ClassLabel characterClass={characterClass} />
        </td>
        <td>
          <BoundNumberField<ColumnsFormValues>
            name={`classBonuses.${characterClass}.threshold`}
            aria-label={t('drop_split_beta.class_bonus_threshold_for', { name })}
            placeholder={`${DEFAULT_CLASS_BONUS.threshold}%`}
            size="s"
            min={0}
            max={100}
            suffix="%"
          />
        </td>
        <td>
          <BoundNumberField<ColumnsFormValues>
            name={`classBonuses.${characterClass}.amount`}
            aria-label={t('drop_split_beta.class_bonus_amount_for', { name })}
            placeholder={String(DEFAULT_CLASS_BONUS.amount)}
            size="s"
            min={0}
          />
        </td>
      </tr>
    )
  }

  // Rows follow the order of `chosen`. Without a chosen class the table is left out, so its
  // headers never stand over an empty body.
  return (
    <section className={styles.section}>
      <Typography type="m-strong" tag="h3">
        {t('drop_splitting.columns.class_bonus.title')}
      </Typography>
      <Typography type="s-body" color="secondary" tag="p">
        {t('drop_splitting.columns.class_bonus.hint')}
      </Typography>
      <BoundSelectField<ColumnsFormValues>
        multiple
        searchable
        name="classBonusClasses"
        avatarShape="square"
        label={t('drop_splitting.columns.class_bonus.classes')}
        placeholder={t('drop_splitting.columns.class_bonus.classes_placeholder')}
        options={Object.values(CharacterClass).map((value) => enumToOption(value, t))}
      />
      {chosen.length > 0 && (
        <table className={styles.fields}>
          <thead>
            <tr>
              <th>{t('drop_splitting.columns.class_bonus.class_column')}</th>
              <th className={styles.threshold}>{t('drop_splitting.columns.class_bonus.threshold')}</th>
              <th className={styles.amount}>{t('drop_splitting.columns.class_bonus.amount')}</th>
            </tr>
          </thead>
          <tbody>{chosen.map(renderLine)}</tbody>
        </table>
      )}
    </section>
  )
}
