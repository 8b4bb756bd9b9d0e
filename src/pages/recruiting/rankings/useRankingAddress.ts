import { useSearchParams } from 'react-router'
import { LEADERSHIP_METRICS, type MetricKey } from './metrics'
import type { RankingView } from './ranking'

export interface RankingAddress {
  view: RankingView
  sort: MetricKey
  dir: 'asc' | 'desc'
}

/** The view and its order live in the address, so a ranking can be linked and survives a reload. */
export function useRankingAddress() {
  const [params, setParams] = useSearchParams()
  const address: RankingAddress = {
    view: params.get('view') === 'parties' ? 'parties' : 'members',
    sort: LEADERSHIP_METRICS.find(({ key }) => key === params.get('sort'))?.key ?? 'kills',
    dir: params.get('dir') === 'asc' ? 'asc' : 'desc',
  }

  /** A metric given without a direction sorts descending. */
  function update(change: Partial<RankingAddress>) {
    const values = { ...address, dir: change.sort ? 'desc' : address.dir, ...change }
    const next = new URLSearchParams(params)
    for (const [name, value] of Object.entries(values)) next.set(name, value)
    setParams(next, { replace: true })
  }

  return [address, update] as const
}
