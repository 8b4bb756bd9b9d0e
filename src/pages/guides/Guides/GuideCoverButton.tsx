import { useMutation } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { guidesApi } from '@/api/guides'
import { Button } from '@/components/Button/Button'
import { useFormState } from '@/components/form/useFormState'
import { IconSparklesOutline } from '@/components/icons/IconSparklesOutline'
import { useToast } from '@/components/Toast/useToast'
import { buildCoverSubtitle, type GuideFormValues } from './guideForm'

export function GuideCoverButton() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const { values, setFieldValue } = useFormState<GuideFormValues>()
  const title = values.title.trim()
  const { mutate, isPending } = useMutation({
    mutationFn: () => guidesApi.generateCover({ body: { title, subtitle: buildCoverSubtitle(values) } }),
    onSuccess: ({ url }) => setFieldValue('image', url),
    onError: () => showToast('danger', t('guides.toast.cover_error')),
  })

  return (
    <div>
      <Button
        variant="secondary"
        size="s"
        startIcon={<IconSparklesOutline />}
        disabled={!title || isPending}
        aria-busy={isPending}
        onClick={() => mutate()}
      >
        {t('guides.form.generate_cover')}
      </Button>
    </div>
  )
}
