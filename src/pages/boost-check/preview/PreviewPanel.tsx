/*
 * Previews a checklist as a member of the selected class would meet it. The class is owned by the
 * parent: the select reports a change, and the new value returns as a prop. `previewSections` then
 * filters and marks the attributes, and the rest is display. Attributes and their options share
 * one line component, told apart by whether a note is passed.
 */
import { BoostCheckFieldType, type CharacterClass } from '@tarnwick/common'
import { memo } from 'react'
import { useTranslation } from 'react-i18next'
import type { BoostCheckItem, BoostCheckSection } from '@/api/records/boostCheck'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { SelectField } from '@/components/SelectField/SelectField'
import { Typography } from '@/components/Typography/Typography'
import { useLanguage } from '@/hooks/useLanguage'
import { CLASS_OPTIONS } from '@/utils/classOptions'
import { cx } from '@/utils/cx'
import { lowerCase } from '@/utils/text'
import { ItemPicture } from '../ItemPicture'
import styles from './PreviewPanel.module.css'
import { previewSections } from './previewSections'

/**
 * Undefined sections are treated as an empty list, so the panel shows its empty state until they
 * arrive.
 */
interface PreviewPanelProps {
  sections: BoostCheckSection[] | undefined
  selectedClass: CharacterClass
  onClassChange: (characterClass: CharacterClass) => void
}

/**
 * `memo` skips a render only while the props keep their identity, so the parent should pass a
 * stable `onClassChange` and not rebuild `sections` needlessly. The default empty array doesn't
 * matter here, as it is filled in after the comparison.
 */
export const PreviewPanel = memo(function PreviewPanel({
  sections = [],
  selectedClass,
  onClassChange,
}: PreviewPanelProps) {
  const { t } = useTranslation()
  const { getLocalizedText } = useLanguage()
  const shown = previewSections(sections, selectedClass)

  // Builds the small text under an attribute: its field type, followed by a bullet and the
  // auto-checked label where that applies.
  function noteOf({ field, isAutoChecked }: { field: BoostCheckFieldType; isAutoChecked: boolean }) {
    // `in` looks at the enum's keys. A field that isn't among them is shown as it came, instead of
    // asking for a translation that may not exist.
    const type =
      field in BoostCheckFieldType ? t(`boost_check_constructor.preview_panel.field_types.${lowerCase(field)}`) : field
    return isAutoChecked ? `${type} • ${t('boost_check_constructor.preview_panel.auto_checked')}` : type
  }

  // Sections without active attributes are already gone from `shown`, so an empty list means there
  // is nothing to preview at all. An empty choice in the select is ignored, which keeps a class
  // selected at all times.
  return (
    <div className={styles.preview}>
      <SelectField
        size="s"
        searchable
        showAvatar
        avatarShape="square"
        placeholder={t('boost_check_constructor.preview_panel.select_class')}
        options={CLASS_OPTIONS}
        value={selectedClass}
        onChange={(chosen) => chosen && onClassChange(chosen)}
        className={styles.select}
      />
      {shown.length === 0 ? (
        <EmptyState icon={null} title={t('boost_check_constructor.preview_panel.no_attributes')} />
      ) : (
        <div className={styles.grid}>
          {shown.map((section) => (
            <section key={section.id} className={styles.section}>
              <Typography tag="h2" type="s-strong" className={styles.title}>
                {getLocalizedText(section.title)}
              </Typography>
              <ul>
                {section.attributes.map((attribute) => (
                  <li key={attribute.id} className={cx(styles.attribute, attribute.isAutoChecked && styles.marked)}>
                    <PreviewLine item={attribute} note={noteOf(attribute)} />
                    {attribute.options.length > 0 && (
                      <ul className={styles.options}>
                        {attribute.options.map((option) => (
                          <li key={option.id}>
                            <PreviewLine item={option} />
                          </li>
                        ))}
                      </ul>
                    )}
                  </li>
                ))}
              </ul>
            </section>
          ))}
        </div>
      )}
    </div>
  )
})

/**
 * The note also sets the size of the title: attributes pass one and get the larger type, options
 * pass none and get the smaller.
 */
function PreviewLine({ item, note }: { item: BoostCheckItem; note?: string }) {
  const { t } = useTranslation()
  const title = useLanguage().getLocalizedText(item.title)
  return (
    <div className={styles.line}>
      <ItemPicture url={item.url} title={title} />
      <div className={styles.text}>
        <Typography type={note ? 's-midi' : 'xs-body'}>{title}</Typography>
        {note && (
          <Typography type="xs-body" color="secondary">
            {note}
          </Typography>
        )}
      </div>
      <Typography type="xs-body" color="secondary" noWrap>
        {t('boost_check_constructor.preview_panel.weight', { value: item.weight })}
      </Typography>
    </div>
  )
}
