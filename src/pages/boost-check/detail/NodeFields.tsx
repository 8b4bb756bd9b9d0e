/*
 * Lays out the editable fields for each kind of schema node. The three exported sets are built
 * from small private fields, each bound to one or two named entries of the shared form. A field
 * reads its value and error from that form and reports edits through handleFieldChange, so nothing
 * is stored here and validation happens elsewhere, on save.
 */
import { BoostCheckFieldType } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { MediaLibraryImageField } from '@/components/MediaLibraryImageField/MediaLibraryImageField'
import { NumberField } from '@/components/NumberField/NumberField'
import { SelectField } from '@/components/SelectField/SelectField'
import { TextField } from '@/components/TextField/TextField'
import { CLASS_OPTIONS } from '@/utils/classOptions'
import { lowerCase } from '@/utils/text'
import styles from './DetailPanel.module.css'
import type { SchemaNodeForm } from './useSchemaNodeForm'

export interface NodeFieldsProps {
  form: SchemaNodeForm
  /** The party whose pictures the image field offers. */
  boostCheckPartyId: number | undefined
}

type FieldProps = Pick<NodeFieldsProps, 'form'>

/**
 * Prefix of the translation keys; labels and placeholders add the field's name to it.
 */
const TEXTS = 'boost_check_constructor.detail_panel'
/**
 * These are only shown while a field is empty and are never saved: an empty max stays undefined,
 * not 100. The keys also define which names NodeNumber accepts.
 */
const NUMBER_PLACEHOLDERS = { weight: '1', min: '0', max: '100' }

/**
 * Accepts the party id without using it, so that all the sets can be rendered with the same props.
 */
export function SectionFields({ form }: NodeFieldsProps) {
  return (
    <>
      <NodeText form={form} name="title" />
      <NodeText form={form} name="caption" />
    </>
  )
}

/**
 * Choosing nothing in the type list is ignored, so the form always keeps a field type. The list's
 * labels are looked up by the lower-cased enum value.
 */
export function AttributeFields({ form, boostCheckPartyId }: NodeFieldsProps) {
  const { t } = useTranslation()
  return (
    <>
      <div className={styles.row}>
        <NodeText form={form} name="title" />
        <NodeNumber form={form} name="weight" />
        <NodeImage form={form} boostCheckPartyId={boostCheckPartyId} />
      </div>
      <div className={styles.row}>
        <NodeText form={form} name="caption" />
        <SelectField
          size="s"
          label={t(`${TEXTS}.fields.field_type`)}
          options={Object.values(BoostCheckFieldType).map((value) => ({
            value,
            label: t(`${TEXTS}.field_types.${lowerCase(value)}`),
          }))}
          value={form.data.field}
          onChange={(field) => field && form.handleFieldChange('field', field)}
          className={styles.side}
        />
      </div>
      <NodeClasses form={form} />
    </>
  )
}

/**
 * The bounds appear here whatever the parent attribute's type is, since the form holds only the
 * option's own data. They limit the number field of a range row.
 */
export function OptionFields({ form, boostCheckPartyId }: NodeFieldsProps) {
  return (
    <>
      <div className={styles.row}>
        <NodeText form={form} name="title" />
        <NodeNumber form={form} name="weight" />
        <NodeNumber form={form} name="min" />
        <NodeNumber form={form} name="max" />
      </div>
      <div className={styles.row}>
        <NodeText form={form} name="caption" />
        <NodeImage form={form} boostCheckPartyId={boostCheckPartyId} />
      </div>
      <NodeClasses form={form} />
    </>
  )
}

/**
 * The name 'title' gives the key 'titleEn'. The const assertion keeps that key a literal type, so
 * it can index the form's data and errors.
 */
function NodeText({ form, name }: FieldProps & { name: 'title' | 'caption' }) {
  const { t } = useTranslation()
  const key = `${name}En` as const
  return (
    <TextField
      size="s"
      label={t(`${TEXTS}.fields.${name}`)}
      placeholder={t(`${TEXTS}.placeholders.${name}`)}
      value={form.data[key]}
      error={form.errors[key]}
      onChange={(text) => form.handleFieldChange(key, text)}
    />
  )
}

/**
 * One name selects the label, placeholder, value and error together. No lower bound is passed to
 * the field; negative numbers are refused by the form's rules when saving.
 */
function NodeNumber({ form, name }: FieldProps & { name: keyof typeof NUMBER_PLACEHOLDERS }) {
  const { t } = useTranslation()
  return (
    <NumberField
      size="s"
      step={0.05}
      label={t(`${TEXTS}.fields.${name}`)}
      placeholder={NUMBER_PLACEHOLDERS[name]}
      value={form.data[name]}
      error={form.errors[name]}
      onChange={(value) => form.handleFieldChange(name, value)}
      className={styles.number}
    />
  )
}

/**
 * The form keeps just the picture's URL, which is checked as a URL on save.
 */
function NodeImage({ form, boostCheckPartyId }: NodeFieldsProps) {
  const { t } = useTranslation()
  return (
    <MediaLibraryImageField
      size="s"
      label={t(`${TEXTS}.fields.image`)}
      boostCheckPartyId={boostCheckPartyId}
      value={form.data.url}
      error={form.errors.url}
      onChange={(url) => form.handleFieldChange('url', url)}
      className={styles.side}
    />
  )
}

/**
 * An empty list means the node applies to every class, so clearing the field opens it to everybody
 * rather than to nobody.
 */
function NodeClasses({ form }: FieldProps) {
  const { t } = useTranslation()
  return (
    <SelectField
      size="s"
      multiple
      searchable
      clearable
      showAvatar
      avatarShape="square"
      label={t(`${TEXTS}.fields.classes`)}
      placeholder={t(`${TEXTS}.placeholders.classes`)}
      helperText={t(`${TEXTS}.helpers.classes`)}
      options={CLASS_OPTIONS}
      value={form.data.classes}
      onChange={(classes) => form.handleFieldChange('classes', classes)}
    />
  )
}
