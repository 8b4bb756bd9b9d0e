/*
 * The search field of the image library, with a small size, a typing delay and a placeholder that
 * the caller's properties can override.
 */
import { useTranslation } from 'react-i18next'
import { SearchField, type SearchFieldProps } from '@/components/SearchField/SearchField'

const DEBOUNCE_MS = 250

export function LibrarySearch(props: SearchFieldProps) {
  const { t } = useTranslation()
  return (
    <SearchField
      size="s"
      debounce={DEBOUNCE_MS}
      placeholder={t('media_library_access.search_images_placeholder')}
      {...props}
    />
  )
}
