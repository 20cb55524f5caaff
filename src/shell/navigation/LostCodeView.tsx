import { HeaderShownContext } from '@react-navigation/elements'
import { onlineManager } from '@tanstack/react-query'
import { useContext, useEffect, useState } from 'react'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { Header } from '@/design-system/headers/Header'
import { updates } from '@/platform/updates'

type Props = { attempt: number; onRetry: () => void }

/** Offers to fetch code anew that was lost on the way, and does so by itself when the connection is back. */
export function LostCodeView({ attempt, onRetry }: Props) {
  const hasHeader = useContext(HeaderShownContext)
  // A file that stays lost belongs to an older version of the app: only a new start finds the present one.
  const [isGone] = useState(() => attempt > 0 && onlineManager.isOnline())
  const retry = isGone ? updates.restart : onRetry
  useEffect(() => onlineManager.subscribe((isOnline) => isOnline && onRetry()), [onRetry])
  return (
    <>
      {hasHeader ? null : <Header shownHeaderRight={false} />}
      <ErrorView txPrimaryBtnLabel="general.tryAgain" onPrimaryBtnPress={retry} />
    </>
  )
}
