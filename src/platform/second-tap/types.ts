import type { ViewProps } from 'react-native'

export interface TapGuard {
  /** Until `ms` after the latest tap, whatever is touched does not hear of it. */
  ignoreTaps(ms: number): void
  /** What the view around the whole app listens to. */
  frameProps: ViewProps
}
