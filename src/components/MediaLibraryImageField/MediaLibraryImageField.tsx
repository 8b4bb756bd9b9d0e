/*
 * Wraps the image link field in a form field with label and error. An error that the link field
 * already shows is held back, so it does not appear twice. With an empty value the link field
 * shows none, so the form's error gets through.
 */
import { useTranslation } from 'react-i18next'
import { Field, type FieldProps } from '@/components/Field/Field'
import { useFieldIds } from '@/components/Field/useFieldIds'
import { ImageLinkField, type ImageLinkFieldProps } from '@/components/ImageLinkField/ImageLinkField'
import { hasHttpProtocol } from '@/utils/validators'

export interface MediaLibraryImageFieldProps
  extends
    Pick<FieldProps, 'label' | 'error' | 'size' | 'className'>,
    Pick<ImageLinkFieldProps, 'value' | 'onChange' | 'boostCheckPartyId'> {}

export function MediaLibraryImageField({ label, error, size, className, ...link }: MediaLibraryImageFieldProps) {
  const { t } = useTranslation()
  const { ids } = useFieldIds({})
  // "Logo" becomes `{ text: 'Logo' }`, a config loses its icon, and a missing label stays missing.
  // The text also goes into the input's accessible name.
  const config = typeof label === 'string' ? { text: label } : label && { ...label, icon: undefined }
  // Forms check the link with the very message that the link field shows by itself.
  const isAlreadyShown =
    link.value !== '' && !hasHttpProtocol(link.value) && error === t('common.file_uploader.link_invalid')

  return (
    <Field ids={ids} label={config} error={isAlreadyShown ? undefined : error} size={size} className={className}>
      <ImageLinkField id={ids.control} label={config?.text} size={size} {...link} />
    </Field>
  )
}
