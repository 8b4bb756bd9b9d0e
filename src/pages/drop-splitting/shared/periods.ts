import type { UseQueryResult } from '@tanstack/react-query'
import type { Currency } from '@tarnwick/common'
import type { DropSplitFilterValue, DropType } from '@/api/records/dropSplit'
import { lowerCase } from '@/utils/text'

/** The range follows the list of periods. A list that is reloading, or failed to, may lack days already shared. */
export const isListCurrent = ({ isSuccess, isFetching }: UseQueryResult) => isSuccess && !isFetching

/** A stored period is shown in the currency it was shared in. */
export function shownDropType(
  period: { currencyUnit?: Currency | null } | undefined,
  filters: DropSplitFilterValue,
): DropType {
  return period?.currencyUnit ? lowerCase(period.currencyUnit) : filters.dropType
}
