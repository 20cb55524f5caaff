import { Suspense, useEffect, useState } from 'react'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { crashReporter } from '@/platform/crash'
import { updates } from '@/platform/updates'
import { firstScreenIsThere } from './firstScreen'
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
      <Suspense fallback={<ScreenSkeleton />}>
        <Screen {...props} />
      </Suspense>
    )
  }
  if (failedAttempt !== attempt) return <ScreenSkeleton />
  // A file that stays lost belongs to an older version of the app: only a new start finds the present one.
  const retry = () => (attempt === 0 ? setAttempt(1) : updates.restart())
  return <ErrorView txPrimaryBtnLabel="general.tryAgain" onPrimaryBtnPress={retry} />
}
