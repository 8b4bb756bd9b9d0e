/*
 * Offers a button inside the guide form that has a cover generated from the title and a subtitle,
 * then puts the resulting address into the image field. It reads and writes the surrounding form
 * through useFormState, so it has to be rendered within that form.
 */
import { useTranslation } from 'react-i18next'
import { guidesApi } from '@/api/guides'
import { Button } from '@/components/Button/Button'
import { useFormState, useHoldSubmit } from '@/components/form/useFormState'
import { IconSparklesOutline } from '@/components/icons/IconSparklesOutline'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { singleClick } from '@/utils/singleClick'
import { buildCoverSubtitle, type GuideFormValues } from './guideForm'

export function GuideCoverButton() {
  const { t } = useTranslation()
  const { values, setFieldValue } = useFormState<GuideFormValues>()
  // A title of spaces alone trims to nothing and keeps the button disabled.
  const title = values.title.trim()
  // The image value at the moment of the click travels as the mutation's variable. The request
  // ignores it; onDone compares it with the field. If the field held A at the click and holds B
  // when the answer comes, the generated picture is dropped.
  const { mutate, isPending } = useMutationWithToast({
    mutationFn: (_imageBefore: string) =>
      guidesApi.generateCover({ body: { title, subtitle: buildCoverSubtitle(values) } }),
    // A picture chosen meanwhile stays.
    onDone: ({ url }, imageBefore) => values.image === imageBefore && setFieldValue('image', url),
    failure: 'guides.toast.cover_error',
  })
  useHoldSubmit(isPending)

  return (
    <div>
      <Button
        variant="secondary"
        size="s"
        startIcon={<IconSparklesOutline />}
        disabled={!title || isPending}
        aria-busy={isPending}
        onClick={singleClick(() => mutate(values.image))}
      >
        {t('guides.form.generate_cover')}
      </Button>
    </div>
  )
}
