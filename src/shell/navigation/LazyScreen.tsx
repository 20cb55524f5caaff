import { Suspense, useEffect, useState } from 'react'
import { crashReporter } from '@/platform/crash'
import { firstScreenIsThere } from './firstScreen'
import { LostCodeBoundary } from './LostCodeBoundary'
import { LostCodeView } from './LostCodeView'
import { ScreenSkeleton } from './ScreenSkeleton'
import { loadedScreen, loadScreen } from './screenTable'

type Props = { route: { name: string } }

/** The screen of its route. The code is loaded when it is first opened; later openings draw it at once. */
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
        if (isShown) setIsLoaded(true)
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
      <LostCodeBoundary>
        <Suspense fallback={<ScreenSkeleton />}>
          <Screen {...props} />
        </Suspense>
      </LostCodeBoundary>
    )
  }
  if (failedAttempt !== attempt) return <ScreenSkeleton />
  return <LostCodeView attempt={attempt} onRetry={() => setAttempt(attempt + 1)} />
}
