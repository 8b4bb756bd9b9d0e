/*
 * Edits two groups of point settings in one card: the points per person for each clan event type,
 * and the named bonuses that can be given to parties. Both groups read from the same `settings`
 * and keep no copy. Each change rebuilds the whole list concerned and passes it to `onChange`
 * under its own key, so neither group sends the other's data.
 */
import { DROP_SPLIT_LIMITS } from '@tarnwick/common'
import { useId } from 'react'
import { useTranslation } from 'react-i18next'
import type { ExtraPointsBonus } from '@/api/records/dropSplit'
import { Avatar } from '@/components/Avatar/Avatar'
import { Button } from '@/components/Button/Button'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { IconPlus } from '@/components/icons/IconPlus'
import { NumberField } from '@/components/NumberField/NumberField'
import { TextField } from '@/components/TextField/TextField'
import { Typography } from '@/components/Typography/Typography'
import { useClanEventTypes } from '@/hooks/useClanEventTypes'
import { cx } from '@/utils/cx'
import { randomUuid } from '@/utils/randomUuid'
import { singleClick } from '@/utils/singleClick'
import { InfoHint } from '../shared/InfoHint'
import styles from './settings.module.css'
import { SettingsCard, type SettingsCardProps, unlessEmptied } from './SettingsCard'

/**
 * What a bonus starts with when added; its points field can change it afterwards.
 */
const NEW_BONUS_POINTS = 5

/**
 * The lines follow the event types, not the stored entries. A type without an entry shows 1, which
 * is for display only: an entry comes into being when its field is changed.
 */
function PointsPerPerson({ settings, onChange }: SettingsCardProps) {
  const { t } = useTranslation()
  const titleId = useId()
  const { types } = useClanEventTypes()
  const entries = settings.pointsPerPerson ?? []

  // Replaces the type's entry or adds a first one, so there is at most one for each type
  // afterwards. The entry moves to the end: with types 1 and 2 stored, setting 1 gives the order
  // 2, 1. The lines on screen stay in place, as they look their entry up by id.
  function setPoints(clanEventTypeId: number, pointsPerPerson: number) {
    const others = entries.filter((entry) => entry.clanEventTypeId !== clanEventTypeId)
    onChange({ pointsPerPerson: [...others, { clanEventTypeId, pointsPerPerson }] })
  }

  return (
    <section aria-labelledby={titleId} className={styles.group}>
      <Typography id={titleId} type="s-strong" tag="h3">
        {t('drop_split_beta.per_person_title')}
      </Typography>
      <Typography type="xs-body" color="tertiary" tag="p">
        {t('drop_split_beta.per_person_hint')}
      </Typography>
      {types.map(({ id, title, logoUrl, imageUrl }) => (
        <div key={id} className={styles.line}>
          <Avatar src={logoUrl || imageUrl} text={title} size="s" shape="square" aria-hidden />
          <Typography type="s-midi" truncate className={styles.grow}>
            {title}
          </Typography>
          <NumberField
            {...DROP_SPLIT_LIMITS.pointsPerPerson}
            step={0.5}
            precision={2}
            size="s"
            className={styles.number}
            aria-label={t('drop_split_beta.per_person_for', { type: title })}
            value={entries.find((entry) => entry.clanEventTypeId === id)?.pointsPerPerson ?? 1}
            onChange={unlessEmptied((points) => setPoints(id, points))}
          />
        </div>
      ))}
    </section>
  )
}

/**
 * Bonuses are told apart by id, never by name. Two may share a name, as freshly added ones do, and
 * a rename does not affect the parties that hold the bonus, since they refer to its id.
 */
function NamedBonuses({ settings, onChange }: SettingsCardProps) {
  const { t } = useTranslation()
  const titleId = useId()
  const bonuses = settings.bonuses ?? []

  // Mapping keeps the order, so a line does not jump while its name is being typed.
  function edit(id: string, change: Partial<ExtraPointsBonus>) {
    onChange({ bonuses: bonuses.map((bonus) => (bonus.id === id ? { ...bonus, ...change } : bonus)) })
  }

  // The name is translated once, at this moment, and stored as ordinary text; a later change of
  // language leaves it as it is. The id is random because nothing else about a new bonus is
  // unique.
  function add() {
    onChange({
      bonuses: [...bonuses, { id: randomUuid(), name: t('drop_split_beta.bonus_new'), points: NEW_BONUS_POINTS }],
    })
  }

  // The add button goes away once the limit is reached, which is why `add` has no check of its
  // own. The name, unlike the points, is passed on without `unlessEmptied`, so it can be cleared
  // and typed anew.
  return (
    <section aria-labelledby={titleId} className={cx(styles.group, styles.divided)}>
      <div className={styles.line}>
        <Typography id={titleId} type="s-strong" tag="h3">
          {t('drop_split_beta.bonuses_title')}
        </Typography>
        <InfoHint hint={t('drop_split_beta.bonuses_hint')} />
      </div>
      {bonuses.map(({ id, name, points }) => (
        <div key={id} className={styles.line}>
          <TextField
            size="s"
            className={styles.grow}
            aria-label={t('drop_split_beta.bonus_name')}
            maxLength={DROP_SPLIT_LIMITS.bonusName.max}
            value={name}
            onChange={(typed) => edit(id, { name: typed })}
          />
          <NumberField
            {...DROP_SPLIT_LIMITS.bonusPoints}
            size="s"
            className={styles.number}
            aria-label={t('drop_split_beta.bonus_points', { name })}
            value={points}
            onChange={unlessEmptied((typed) => edit(id, { points: typed }))}
          />
          <RemoveButton
            aria-label={t('drop_split_beta.bonus_remove', { name })}
            onClick={singleClick(() => onChange({ bonuses: bonuses.filter((bonus) => bonus.id !== id) }))}
          />
        </div>
      ))}
      {bonuses.length < DROP_SPLIT_LIMITS.bonuses.max && (
        <Button variant="secondary" size="s" startIcon={<IconPlus />} className={styles.add} onClick={add}>
          {t('drop_split_beta.bonus_add')}
        </Button>
      )}
    </section>
  )
}

/**
 * Both groups get the same props; one sends `pointsPerPerson` and the other `bonuses`.
 */
export function PointsSettings(props: SettingsCardProps) {
  const { t } = useTranslation()
  return (
    <SettingsCard title={t('drop_split_beta.points_title')}>
      <PointsPerPerson {...props} />
      <NamedBonuses {...props} />
    </SettingsCard>
  )
}
