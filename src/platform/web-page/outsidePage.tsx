import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { openUrl } from '@/platform/open-url'
import type { WebPage as WebPageType } from './types'

/** Most sites cannot be embedded in another page, so this opens them outside the app. */
export const WebPage: WebPageType = ({ ref, url, mayLoad, renderLoading, renderError, onOpenedOutside }) => {
  const [attempt, setAttempt] = useState(0)
  const [hasFailed, setHasFailed] = useState(false)
  const latest = useRef({ mayLoad, onOpenedOutside })
  latest.current = { mayLoad, onOpenedOutside }
  useImperativeHandle(ref, () => ({ reload: () => setAttempt((count) => count + 1) }))

  // biome-ignore lint/correctness/useExhaustiveDependencies: a reload is a new attempt at the same address
  useEffect(() => {
    setHasFailed(false)
    if (!latest.current.mayLoad()) return
    openUrl(url).then(
      () => latest.current.onOpenedOutside(),
      () => setHasFailed(true),
    )
  }, [url, attempt])

  return hasFailed ? renderError() : renderLoading()
}
