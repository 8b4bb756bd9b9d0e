/*
 * Shows the clan's budgets as a list beside the details of the selected one. The chosen status
 * picks the query, its result feeds the list, and the selected id decides between the details and
 * a placeholder. Creating is offered to clan leaders only, and the dialogs behind the actions come
 * from useBudgetDialogs and are drawn once at the end of the page.
 */
import { useQuery } from '@tanstack/react-query'
import { BudgetStatus } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { useCurrentUser } from '@/hooks/useCurrentUser'
import { isClanLeadership, isPartyLeadership } from '@/store/roles'
import { BudgetDetails, NoBudget, type DetailsTab } from '../budget/BudgetDetails'
import { BudgetList } from '../budget/BudgetList'
import { budgetDashboardQuery, budgetsQuery } from '../budget/queries'
import styles from './ClanBudget.module.css'
import { useBudgetDialogs } from './useBudgetDialogs'

export function ClanBudget() {
  const { t } = useTranslation()
  // The function itself is passed, so React calls it on mount and the answer stays fixed while the
  // page is open.
  const [isClanLeader] = useState(isClanLeadership)
  const hasParty = Boolean(useCurrentUser().user?.party)
  const canContribute = hasParty && isPartyLeadership()
  const [status, setStatus] = useState<BudgetStatus>(BudgetStatus.ACTIVE)
  const [tab, setTab] = useState<DetailsTab>('parties')
  const { dialogs, onCreate, ...actions } = useBudgetDialogs()

  const list = useQuery(budgetsQuery(status))
  // Stays undefined until data arrives. A fallback of [] here would be a new array on each render,
  // and the comparison below would then never settle.
  const budgets = list.data?.data
  const activeCount = useQuery(budgetDashboardQuery).data?.activeBudgetsCount ?? 0

  // A list that differs starts again at its first budget. The cache hands an unchanged reload back as the same list.
  const [selection, setSelection] = useState({ budgets, id: budgets?.[0]?.id })
  // Setting state during render makes React start over before drawing the children, so no stale id
  // reaches the details. The condition ends the loop, as both lists are equal on the next pass.
  // With 9 selected from [7, 9], the arrival of [4, 5] selects 4; an empty list gives undefined.
  if (selection.budgets !== budgets) setSelection({ budgets, id: budgets?.[0]?.id })

  return (
    <Page>
      <PageHeader title={t('clan_budget.title')} subtitle={t('clan_budget.subtitle')} />
      {list.isLoading ? (
        <LoadingState page title={t('common.states.loading')} />
      ) : (
        <div className={styles.panes}>
          <BudgetList
            status={status}
            onStatusChange={setStatus}
            activeCount={activeCount}
            budgets={budgets ?? []}
            selectedId={selection.id}
            onSelect={(id) => setSelection({ budgets, id })}
            onCreate={isClanLeader ? onCreate : undefined}
          />
          {selection.id === undefined ? (
            <NoBudget />
          ) : (
            <BudgetDetails
              budgetId={selection.id}
              tab={tab}
              onTabChange={setTab}
              isClanLeader={isClanLeader}
              canContribute={canContribute}
              {...actions}
            />
          )}
        </div>
      )}
      {dialogs}
    </Page>
  )
}
