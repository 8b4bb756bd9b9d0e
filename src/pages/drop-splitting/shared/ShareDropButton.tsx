import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import type { DropSplitFilterValue } from '@/api/records/dropSplit'
import { IconCoins } from '@/components/icons/IconCoins'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useSingleFlight } from '@/hooks/useSingleFlight'
import { filtersToBody, hasRange } from './filters'
import { useIsSplitBeingEdited } from './splitEdits'
import { ToolbarButton } from './SplitToolbar'

interface ShareDropButtonProps {
  filters: DropSplitFilterValue
  create: (body: ReturnType<typeof filtersToBody>) => Promise<unknown>
  /** Where the list that gains the period is cached. */
  periodsKey: string
  disabled: boolean
  'data-tour'?: string
}

/** Stores the split of the filters as a period. */
export function ShareDropButton({ filters, create, periodsKey, disabled, ...attributes }: ShareDropButtonProps) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const isBeingEdited = useIsSplitBeingEdited()
  const share = useSingleFlight(
    useMutationWithToast({
      mutationFn: (shared: DropSplitFilterValue) => create(filtersToBody(shared)),
      onDone: () => {
        // Pending until the list has moved the range on: a second press would share the same days again.
        return client.invalidateQueries({ queryKey: [periodsKey] })
      },
      success: 'drop_splitting.toast_success',
      failure: 'drop_splitting.create_period_error',
    }),
  )

  return (
    <ToolbarButton
      {...attributes}
      label={t('drop_splitting.share_drop')}
      icon={<IconCoins />}
      color="success"
      disabled={disabled || !hasRange(filters) || isBeingEdited || share.isPending}
      onClick={() => share.mutate(filters)}
    />
  )
}
