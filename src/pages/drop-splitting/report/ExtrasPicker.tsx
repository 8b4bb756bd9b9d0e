/*
 * Lets a user give a party named bonuses, or take them back, in a popover opened from the table
 * cell. The component keeps no state of its own: counts and sum are worked out from `value` at
 * each render, and a press sends a whole new array through `onChange`. The figures therefore
 * change once the parent passes the new `value` down.
 */
import { useTranslation } from 'react-i18next'
import type { ExtraPointsBonus } from '@/api/records/dropSplit'
import { Avatar } from '@/components/Avatar/Avatar'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconMinus } from '@/components/icons/IconMinus'
import { IconPlus } from '@/components/icons/IconPlus'
import { Popover } from '@/components/Popover/Popover'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { formatGroupedInteger } from '@/utils/numbers'
import { firstLetters } from '@/utils/text'
import styles from './ExtrasPicker.module.css'

interface ExtrasPickerProps {
  partyTitle: string
  partyIconSrc?: string
  bonuses: ExtraPointsBonus[]
  /** A bonus's id occurs once for each time it was given. */
  value: string[]
  onChange: (value: string[]) => void
}

export function ExtrasPicker({ partyTitle, partyIconSrc, bonuses, value, onChange }: ExtrasPickerProps) {
  const { t } = useTranslation()
  const label = t('drop_split_beta.extras_for', { party: partyTitle })
  // Repeated ids are the count: with ['a', 'b', 'a'] bonus 'a' counts 2 and 'b' counts 1.
  const countOf = (bonusId: string) => value.filter((id) => id === bonusId).length
  // A bonus of 5 points given twice and one of 10 given once make 20. An id in `value` that
  // matches none of `bonuses` adds nothing.
  const sum = bonuses.reduce((total, { id, points }) => total + points * countOf(id), 0)

  // The minus button has to be disabled at a count of 0: `lastIndexOf` would give -1 there, and
  // `toSpliced(-1, 1)` would take away the last id in the list, which belongs to another bonus.
  const content = (
    <div className={styles.picker}>
      <div className={styles.party}>
        <Avatar src={partyIconSrc} text={firstLetters(partyTitle)} size="s" shape="square" aria-hidden />
        <Typography type="m-strong" truncate>
          {partyTitle}
        </Typography>
      </div>
      {bonuses.map(({ id, name, points }) => (
        <div key={id} className={styles.bonus}>
          <Typography type="s-midi" truncate className={styles.name}>
            {name}
          </Typography>
          <Typography type="s-midi" color="success" noWrap>
            +{formatGroupedInteger(points)}
          </Typography>
          <IconButton
            variant="ghost"
            size="s"
            icon={<IconMinus />}
            aria-label={t('drop_split_beta.extras_less', { bonus: name })}
            disabled={countOf(id) === 0}
            onClick={() => onChange(value.toSpliced(value.lastIndexOf(id), 1))}
          />
          <Typography type="s-strong" className={styles.count}>
            {countOf(id)}
          </Typography>
          <IconButton
            variant="ghost"
            size="s"
            icon={<IconPlus />}
            aria-label={t('drop_split_beta.extras_more', { bonus: name })}
            onClick={() => onChange([...value, id])}
          />
        </div>
      ))}
    </div>
  )

  // The trigger shows the sum once it is above 0 and a plus icon until then.
  return (
    <Popover content={content} placement="bottom">
      {sum > 0 ? (
        <TextButton size="s" variant="success" aria-label={label}>
          +{formatGroupedInteger(sum)}
        </TextButton>
      ) : (
        <IconButton variant="outline" size="s" icon={<IconPlus />} aria-label={label} />
      )}
    </Popover>
  )
}
