import { HeaderShownContext } from '@react-navigation/elements'
import { onlineManager } from '@tanstack/react-query'
import { useContext, useEffect, useState } from 'react'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import type { Failure } from '@/design-system/feedback/FailureBoundary'
import { Header } from '@/design-system/headers/Header'
import { updates } from '@/platform/updates'

/**
 * Replaces a screen that failed to load or render, and offers a retry. Also retries when the connection
 * returns.
 */
export function FailedScreen({ attempt, retry }: Failure) {
  const hasHeader = useContext(HeaderShownContext)
  // If a retry fails while online, the code may belong to an old version of the app. A restart loads the
  // current version.
  const [isGone] = useState(() => attempt > 0 && onlineManager.isOnline())
  useEffect(() => onlineManager.subscribe((isOnline) => isOnline && retry()), [retry])
  return (
    <>
      {hasHeader ? null : <Header shownHeaderRight={false} />}
      <CouldNotLoad onRetry={isGone ? updates.restart : retry} />
    </>
  )
}
