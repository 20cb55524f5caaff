import { Suspense, startTransition, useEffect, useState } from 'react'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { crashReporter } from '@/platform/crash'
import { FailedScreen } from './FailedScreen'
import { firstScreenIsThere } from './firstScreen'
import { ScreenSkeleton } from './ScreenSkeleton'
import { loadedScreen, loadScreen } from './screenTable'

type Props = { route: { name: string; params?: object } }

/** Renders the screen of its route. Loads the screen's code when the screen first opens. */
export function LazyScreen(props: Props) {
  const { name } = props.route
  const [attempt, setAttempt] = useState(0)
  const [failedAttempt, setFailedAttempt] = useState<number>()
  const [, setIsLoaded] = useState(false)
  const Screen = loadedScreen(name)

  useEffect(() => {
    if (Screen) return firstScreenIsThere()
    let isShown = true
    loadScreen(name).then(
      () => {
        // As a transition, a large screen renders in pieces, so that taps are handled in between.
        if (isShown) startTransition(() => setIsLoaded(true))
      },
      (error) => {
        firstScreenIsThere()
        crashReporter.recordError(error)
        if (isShown) setFailedAttempt(attempt)
      },
    )
    return () => {
      isShown = false
    }
  }, [Screen, name, attempt])

  if (Screen) {
    return (
      <FailureBoundary of={props.route.params} Fallback={FailedScreen}>
        <Suspense fallback={<ScreenSkeleton />}>
          <Screen {...props} />
        </Suspense>
      </FailureBoundary>
    )
  }
  if (failedAttempt !== attempt) return <ScreenSkeleton />
  return <FailedScreen attempt={attempt} retry={() => setAttempt(attempt + 1)} />
}
