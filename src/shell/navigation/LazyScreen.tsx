import { type ComponentType, Suspense, useEffect, useState } from 'react'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { crashReporter } from '@/platform/crash'
import { updates } from '@/platform/updates'
import { ScreenSkeleton } from './ScreenSkeleton'
import { loaderOf } from './screenTable'

const loaded = new Map<string, ComponentType<any>>()

type Props = { route: { name: string } }

/** The screen of its route. The code is loaded when it is first opened; later openings draw it at once. */
export function LazyScreen(props: Props) {
  const { name } = props.route
  const [attempt, setAttempt] = useState(0)
  const [failedAttempt, setFailedAttempt] = useState<number>()
  const [, setIsLoaded] = useState(false)

  useEffect(() => {
    if (loaded.has(name)) return
    let isShown = true
    loaderOf(name)().then(
      (module) => {
        loaded.set(name, module.default)
        if (isShown) setIsLoaded(true)
      },
      (error) => {
        crashReporter.recordError(error)
        if (isShown) setFailedAttempt(attempt)
      },
    )
    return () => {
      isShown = false
    }
  }, [name, attempt])

  const Screen = loaded.get(name)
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
