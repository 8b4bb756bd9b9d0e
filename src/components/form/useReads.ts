import { notifyManager } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useToast } from '@/components/Toast/useToast'
import type { FormRead } from './types'

/** A page may have been open for long: what is older is read again when its form opens. */
const FRESH_FOR_MS = 5000

/** Whether what a save starts from is up to date; `ensure` or `refresh` is asked right before the save. */
export function useReads(reads: readonly FormRead[], isOpen = true) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const isReading = reads.some((read) => read.isFetching)
  const lost = reads.filter((read) => read.isError)
  const reportLoss = () => showToast('danger', t('sign_in.errors.generic'))

  const readAgain = useEffectEvent(() => {
    const old = reads.filter((read) => read.isEnabled && Date.now() - read.dataUpdatedAt > FRESH_FOR_MS)
    old.forEach((read) => void read.refetch({ cancelRefetch: false }))
  })
  useEffect(() => {
    if (isOpen) readAgain()
  }, [isOpen])

  return {
    isReading,
    isUpToDate: !isReading && lost.length === 0,
    /** False while a read is under way, and after one that failed: that one is repeated, and the user told to retry. */
    ensure(): boolean {
      if (isReading) return false
      if (lost.length === 0) return true
      lost.forEach((read) => void read.refetch())
      reportLoss()
      return false
    },
    /** Reads it all once more: somebody else may have saved the same record since the form was opened. */
    async refresh(): Promise<boolean> {
      const needed = reads.filter((read) => read.isEnabled)
      if (needed.length === 0) return true
      const answers = await Promise.all(needed.map((read) => read.refetch({ cancelRefetch: false })))
      // The pages are told of an answer in the same queue, so by then the form has followed it.
      await new Promise<void>((resolve) => notifyManager.schedule(resolve))
      const isLost = answers.some((answer) => answer.isError)
      if (isLost) reportLoss()
      return !isLost
    },
  }
}
