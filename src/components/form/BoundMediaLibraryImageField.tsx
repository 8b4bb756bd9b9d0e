import {
  MediaLibraryImageField,
  type MediaLibraryImageFieldProps,
} from '@/components/MediaLibraryImageField/MediaLibraryImageField'
import { useField, type BoundProps } from './useField'

export function BoundMediaLibraryImageField({ name, ...props }: BoundProps<MediaLibraryImageFieldProps>) {
  const field = useField<string | null>(name)

  function change(address: string) {
    field.setValue(address)
    field.setTouched()
  }

  return <MediaLibraryImageField {...props} value={field.value ?? ''} onChange={change} error={field.error} />
}
