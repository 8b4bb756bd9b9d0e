/*
 * Renders the point rules of one kind of party member as fields of the surrounding configuration
 * form. The member type selects a branch of the form's values, `mainMembers` or
 * `additionalMembers`, and each field name is built under that branch, so one component serves
 * both kinds without mixing their values. It keeps no state of its own: the bound fields find
 * their values by name, while the caller supplies the event types and the disabled flag.
 */
import { useTranslation } from 'react-i18next'
import type { InPartyMemberTypeConfig, PartyEventType } from '@/api/records/partySplit'
import { Avatar } from '@/components/Avatar/Avatar'
import { BoundNumberField } from '@/components/form/BoundNumberField'
import { BoundSwitch } from '@/components/form/BoundSwitch'
import type { FieldName } from '@/components/form/types'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { IconClock } from '@/components/icons/IconClock'
import { IconPercent } from '@/components/icons/IconPercent'
import { IconStar } from '@/components/icons/IconStar'
import { IconUsers } from '@/components/icons/IconUsers'
import { Typography } from '@/components/Typography/Typography'
import { Note } from '../../shared/Note'
import styles from './config.module.css'
import type { ConfigValues } from './configForm'
import { Group } from './layout'

export type MemberType = 'main' | 'additional'

/**
 * The names are part of the field paths, so `as const` keeps them literal and lets the compiler
 * check a path such as `bonuses.alwaysInTime.threshold`. The titles are translation keys, resolved
 * at render.
 */
const BONUSES = [
  { name: 'alwaysPresent', title: 'drop_split_config.always_present_bonus_title' },
  { name: 'alwaysInTime', title: 'drop_split_config.always_in_time_bonus_title' },
] as const

interface MemberTypeFieldsProps {
  memberType: MemberType
  /**
   * An empty list leaves out the whole party events group, caption included.
   */
  partyEventTypes: readonly PartyEventType[]
  disabled?: boolean
}

export function MemberTypeFields({ memberType, partyEventTypes, disabled = false }: MemberTypeFieldsProps) {
  const { t } = useTranslation()
  // 'main' gives `mainMembers`, a key of ConfigValues. Without `as const` the prefix would widen
  // to a plain string and the names built from it would no longer be checked.
  const prefix = `${memberType}Members` as const
  // Takes a path inside one member type's rules and returns the props that the number fields
  // share. For 'main' and `partyEventsAttendance.2` the name is
  // `mainMembers.partyEventsAttendance.2`; such a path ends in an id, so it relies on the record
  // that configToValues puts there. The placeholder only displays a 0 and does not fill in a
  // value.
  const numberField = (path: FieldName<InPartyMemberTypeConfig, number>) => ({
    name: `${prefix}.${path}` as const,
    placeholder: '0',
    step: 0.05,
    disabled,
  })

  return (
    <>
      <BoundSwitch<ConfigValues>
        name={`${prefix}.isToTrackBoostScore`}
        label={t('drop_split_config.track_boost_score')}
        disabled={disabled}
      />
      <Note>{t('drop_split_config.track_boost_hint')}</Note>
      <Group title={t('drop_split_config.attendance_points')}>
        <BoundNumberField<ConfigValues>
          {...numberField('clanEventsAttendance')}
          label={t('drop_split_config.clan_events_attendance')}
          startIcon={<IconUsers />}
        />
        <BoundNumberField<ConfigValues>
          {...numberField('inTimeAttendance')}
          label={t('drop_split_config.in_time_attendance')}
          startIcon={<IconClock />}
        />
      </Group>
      {partyEventTypes.length > 0 && (
        <Group title={t('drop_split_config.party_events_attendance')}>
          {partyEventTypes.map(({ id, title, imageUrl }) => (
            <div key={id} className={styles.typeCard}>
              <Avatar size="s" shape="square" src={imageUrl} placeholder={<IconCalendar size={14} />} aria-hidden />
              <Typography type="s-midi" truncate>
                {title}
              </Typography>
              <BoundNumberField<ConfigValues>
                {...numberField(`partyEventsAttendance.${id}`)}
                aria-label={title}
                className={styles.typePoints}
                startIcon={<IconStar />}
              />
            </div>
          ))}
        </Group>
      )}
      {BONUSES.map(({ name, title }) => (
        <Group key={name} title={t(title)}>
          <BoundNumberField<ConfigValues>
            {...numberField(`bonuses.${name}.threshold`)}
            label={t('drop_split_config.threshold')}
            startIcon={<IconPercent />}
          />
          <BoundNumberField<ConfigValues>
            {...numberField(`bonuses.${name}.bonus`)}
            label={t('drop_split_config.bonus_points')}
            startIcon={<IconStar />}
          />
        </Group>
      ))}
    </>
  )
}
