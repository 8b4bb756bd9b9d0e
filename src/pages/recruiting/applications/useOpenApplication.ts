import { useSearchParams } from 'react-router'

const PARAMETER = 'application'

/** The address alone says which application is open, so links, notifications and the history all work alike. */
export function useOpenApplication() {
  const [params, setParams] = useSearchParams()

  function show(id: number | null) {
    const next = new URLSearchParams(params)
    if (id === null) next.delete(PARAMETER)
    else next.set(PARAMETER, String(id))
    setParams(next)
  }

  return [Number(params.get(PARAMETER)) || null, show] as const
}
