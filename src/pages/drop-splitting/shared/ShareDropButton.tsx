import { type FetchQueryOptions, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { readNow } from '@/api/readLatest'
import type { DropSplitFilterValue } from '@/api/records/dropSplit'
import { IconCoins } from '@/components/icons/IconCoins'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useSingleFlight } from '@/hooks/useSingleFlight'
import { filtersToBody, hasRange } from './filters'
import { splitEditsDone } from './splitEdits'
import { ToolbarButton } from './SplitToolbar'

interface PeriodList {
  /** The latest period comes first. */
  data: readonly { endDate: string }[]
}

interface Share {
  filters: DropSplitFilterValue
  lastPeriodEndDate: string | undefined
}

interface ShareDropButtonProps<Periods> extends Share {
  create: (body: ReturnType<typeof filtersToBody>) => Promise<unknown>
  /** The list that gains the period. */
  periodsQuery: FetchQueryOptions<Periods, Error, Periods, string[]>
  disabled: boolean
  'data-tour'?: string
}

/** Stores the split of the filters as a period. */
export function ShareDropButton<Periods extends PeriodList>({
  filters,
  lastPeriodEndDate,
  create,
  periodsQuery,
  disabled,
  ...attributes
}: ShareDropButtonProps<Periods>) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const share = useSingleFlight(
    useMutationWithToast({
      async mutationFn({ filters: shared, lastPeriodEndDate: shownEnd }: Share) {
        // The press that leaves a field starts its save, so the button does not rest while something is being saved.
        await splitEditsDone(client)
        const periods = await readNow(periodsQuery)
        if (periods.data[0]?.endDate !== shownEnd) {
          // Somebody else has shared these days, or freed the ones before: the range starts anew from this list.
          client.setQueryData<Periods>(periodsQuery.queryKey, periods)
          throw new Error('The shared periods have moved on')
        }
        return create(filtersToBody(shared))
      },
      invalidates: [periodsQuery.queryKey],
      // Pending until the list has moved the range on: a second press would share the same days again.
      onDone: () => client.refetchQueries({ queryKey: periodsQuery.queryKey }, { cancelRefetch: false }),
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
      disabled={disabled || !hasRange(filters) || share.isPending}
      onClick={() => share.mutate({ filters, lastPeriodEndDate })}
    />
  )
}
