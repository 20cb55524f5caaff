import { requireNativeModule } from 'expo'
import { useLayoutEffect } from 'react'
import type { StatusBarComponent } from './types'

// Its code is in native/status-bar. React Native's StatusBar has no effect on iOS 27.
const native = requireNativeModule<{ setLight(isLight: boolean): void }>('AppStatusBar')

const mounted = new Set<{ isLight: boolean }>()
let update: ReturnType<typeof setImmediate> | undefined

/** Waits for the status bar of the next screen, so that the style does not flicker. */
function updateSoon() {
  clearImmediate(update)
  update = setImmediate(() => native.setLight([...mounted].at(-1)?.isLight ?? false))
}

export const StatusBar: StatusBarComponent = ({ barStyle }) => {
  useLayoutEffect(() => {
    const bar = { isLight: barStyle === 'light-content' }
    mounted.add(bar)
    updateSoon()
    return () => {
      mounted.delete(bar)
      updateSoon()
    }
  }, [barStyle])
  return null
}
