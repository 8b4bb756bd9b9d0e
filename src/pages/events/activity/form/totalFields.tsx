/*
 * Renders the number fields of the activity form in three groups: counts, damage totals and
 * adjustments. They are bound to the form by name, so a group needs no values or handlers from its
 * parent, just the mode and whether member rows supply the totals.
 */
import { useTranslation } from 'react-i18next'
import { BoundNumberField } from '@/components/form/BoundNumberField'
import { IconAxeSword } from '@/components/icons/IconAxeSword'
import { IconMinus } from '@/components/icons/IconMinus'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconSkullAndCrossbones } from '@/components/icons/IconSkullAndCrossbones'
import { IconSmallFire } from '@/components/icons/IconSmallFire'
import { IconUsers } from '@/components/icons/IconUsers'
import { FIGURE_LABELS, MAX_PEOPLE } from '../figures'
import type { ActivityFormMode, ActivityFormValues } from './activityForm'
import { ActivityAttendedFields, ActivityNotAttendedFields } from './attendance'
import styles from './form.module.css'

/**
 * The keys must be names in ActivityFormValues, because the key is also the field's binding. The
 * number of people is stored as `points`.
 */
const FIELDS = {
  points: { label: 'activities.form.people', Icon: IconUsers },
  kills: { label: FIGURE_LABELS.kills, Icon: IconAxeSword },
  deaths: { label: FIGURE_LABELS.deaths, Icon: IconSkullAndCrossbones },
  pvpDamage: { label: FIGURE_LABELS.pvpDamage, Icon: IconSmallFire },
  pveDamage: { label: FIGURE_LABELS.pveDamage, Icon: IconSmallFire },
  bonus: { label: 'activities.form.bonus', Icon: IconPlus },
  penalty: { label: 'activities.form.penalty', Icon: IconMinus },
} as const

/**
 * The caller's props are spread first, so they cannot override the binding, the label or the
 * minimum of 0.
 */
function TotalField({ name, ...props }: { name: keyof typeof FIELDS; max?: number; disabled?: boolean }) {
  const { t } = useTranslation()
  const { label, Icon } = FIELDS[name]
  return <BoundNumberField<ActivityFormValues> {...props} name={name} label={t(label)} min={0} startIcon={<Icon />} />
}

/**
 * The people count stays editable in both states, as the member rows do not supply it. Kills and
 * deaths are locked when rows exist, since the sum of the rows would overwrite a typed value. In
 * mode `cl`, bonus and penalty join this group once the activity is excluded.
 */
export function CountFields({ mode, totalsFromRows }: { mode: ActivityFormMode; totalsFromRows: boolean }) {
  return (
    <div className={styles.fields}>
      <TotalField name="points" max={MAX_PEOPLE} />
      <ActivityAttendedFields>
        <TotalField name="kills" disabled={totalsFromRows} />
        <TotalField name="deaths" disabled={totalsFromRows} />
      </ActivityAttendedFields>
      {mode === 'cl' && (
        <ActivityNotAttendedFields>
          <TotalField name="bonus" />
          <TotalField name="penalty" />
        </ActivityNotAttendedFields>
      )}
    </div>
  )
}

/**
 * Does not look at `excludeFromStats` itself, so hiding these fields is up to whoever renders
 * them.
 */
export function DamageTotalFields({ totalsFromRows }: { totalsFromRows: boolean }) {
  return (
    <div className={styles.fields}>
      <TotalField name="pvpDamage" disabled={totalsFromRows} />
      <TotalField name="pveDamage" disabled={totalsFromRows} />
    </div>
  )
}

/**
 * Binds the same two form fields as the excluded branch of `CountFields`, so showing both at once
 * would give the user two inputs for one value.
 */
export function AdjustmentFields() {
  return (
    <div className={styles.fields}>
      <TotalField name="bonus" />
      <TotalField name="penalty" />
    </div>
  )
}
