/*
 * Shows one attribute with the controls for answering it. Its options are first narrowed to those
 * for the character's class, and then the field type and the number left decide the layout: a yes
 * or no, or a single remaining choice, becomes one toggle tile, and anything else a titled group
 * of rows. The answers are not kept here: they come in through `values`, and each control hands
 * its change to `onChange`.
 */
import type { CharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { BoostCheckAttribute, BoostCheckItem, BoostCheckOption } from '@/api/records/boostCheck'
import { Switch } from '@/components/Switch/Switch'
import { useLanguage } from '@/hooks/useLanguage'
import { cx } from '@/utils/cx'
import { optionsFor } from '../applicability'
import { attributeKey, hintOf, isOn, isPicked, numberOf, optionKey, pickOne, type AnswerValues } from './answers'
import styles from './AttributeCard.module.css'
import { ItemHeading } from './ItemHeading'
import { OptionItem, RangeItem } from './OptionRows'
import { ToggleTile } from './ToggleTile'

interface AttributeCardProps {
  attribute: BoostCheckAttribute
  characterClass: CharacterClass
  values: AnswerValues
  /** Gets only the keys that change. */
  onChange: (changes: AnswerValues) => void
  disabled: boolean
  isHighlighted: boolean
}

export function AttributeCard({
  attribute,
  characterClass,
  values,
  onChange,
  disabled,
  isHighlighted,
}: AttributeCardProps) {
  const { t } = useTranslation()
  const { currentLanguage, getLocalizedText } = useLanguage()
  const { field } = attribute
  const options = optionsFor(attribute, characterClass)
  const hint = (item: BoostCheckItem) => hintOf(item, characterClass, currentLanguage)
  // Sends the opposite of what is shown: a key that is off in `values` goes out as true.
  const flip = (key: string) => onChange({ [key]: !isOn(values, key) })
  const pick = (option: BoostCheckOption) => onChange(pickOne(values, attribute, option))
  // `undefined` leaves the attribute out of the DOM, whereas `false` would be written as text and
  // still match a selector for its presence.
  const anchor = { 'data-attribute-id': attribute.id, 'data-highlighted': isHighlighted || undefined }

  // A choice of one is a yes or no about that option.
  const onlyOption = field === 'ANY_FROM' && options.length === 1 ? options[0] : undefined
  // The count is taken after the class filter: three options of which one fits this class give a
  // tile, not a list.
  if (field === 'BOOLEAN' || onlyOption) {
    // With a single option left, the tile carries that option's heading in place of the
    // attribute's.
    const item = onlyOption ?? attribute
    const key = attributeKey(attribute)
    // One object feeds both the tile and its switch, so the two cannot disagree.
    const state = { checked: onlyOption ? isPicked(values, attribute, onlyOption) : isOn(values, key), disabled }
    return (
      <ToggleTile
        {...anchor}
        {...state}
        hint={onlyOption && hint(onlyOption)}
        onToggle={() => (onlyOption ? pick(onlyOption) : flip(key))}
        mark={<Switch size="s" {...state} />}
        className={styles.card}
      >
        <ItemHeading item={item} hint={hint(item)} />
      </ToggleTile>
    )
  }

  // A BOOLEAN field has already returned above. The last line serves the field types not named
  // here, whose options are switched on and off independently.
  function renderOption(option: BoostCheckOption) {
    const key = optionKey(option)
    const row = { option, hint: hint(option), disabled }
    if (field === 'RANGE')
      return (
        <RangeItem
          key={key}
          {...row}
          value={numberOf(values, option)}
          onChange={(value) => onChange({ [key]: value })}
        />
      )
    if (field === 'ANY_FROM')
      return (
        <OptionItem key={key} {...row} checked={isPicked(values, attribute, option)} onToggle={() => pick(option)} />
      )
    return <OptionItem key={key} {...row} checked={isOn(values, key)} onToggle={() => flip(key)} />
  }

  // Without options for this class, a RANGE keeps its usual hint, while the other fields say that
  // they do not apply.
  const hasOptions = options.length > 0
  return (
    <div
      {...anchor}
      role="group"
      aria-label={getLocalizedText(attribute.title)}
      className={cx(styles.card, styles.list, hasOptions && styles.wide)}
    >
      <ItemHeading
        item={attribute}
        hint={hasOptions || field === 'RANGE' ? hint(attribute) : t('boost_check.modal.not_applicable')}
      />
      {hasOptions && <div className={styles.options}>{options.map(renderOption)}</div>}
    </div>
  )
}
