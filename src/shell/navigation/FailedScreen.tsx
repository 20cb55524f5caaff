import { HeaderShownContext } from '@react-navigation/elements'
import { onlineManager } from '@tanstack/react-query'
import { useContext, useEffect, useState } from 'react'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import type { Failure } from '@/design-system/feedback/FailureBoundary'
import { Header } from '@/design-system/headers/Header'
import { updates } from '@/platform/updates'

/**
 * Stands in for a screen that could not be loaded or drawn and offers to try again. It does so by itself when the
 * connection is back.
 */
export function FailedScreen({ attempt, retry }: Failure) {
  const hasHeader = useContext(HeaderShownContext)
  // What fails again while online may belong to an older version of the app: a new start finds the present one.
  const [isGone] = useState(() => attempt > 0 && onlineManager.isOnline())
  useEffect(() => onlineManager.subscribe((isOnline) => isOnline && retry()), [retry])
  return (
    <>
      {hasHeader ? null : <Header shownHeaderRight={false} />}
      <CouldNotLoad onRetry={isGone ? updates.restart : retry} />
    </>
  )
}
