/*
 * Ties an image field to a form field that holds the picture's address as text.
 */
import {
  MediaLibraryImageField,
  type MediaLibraryImageFieldProps,
} from '@/components/MediaLibraryImageField/MediaLibraryImageField'
import type { FormValues } from './types'
import { useField, type BoundProps } from './useField'

export function BoundMediaLibraryImageField<Values extends FormValues = object>({
  name,
  ...props
}: BoundProps<Values, string, MediaLibraryImageFieldProps>) {
  const field = useField<string | null>(name)

  // No blur handler is passed to the control, so choosing an image is what marks the field
  // touched.
  function change(address: string) {
    field.setValue(address)
    field.setTouched()
  }

  return <MediaLibraryImageField {...props} value={field.value ?? ''} onChange={change} error={field.error} />
}
