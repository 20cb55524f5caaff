import type { ViewProps } from 'react-native'

export interface TapGuard {
  /** Ignores touches until `ms` after `since`, a `performance.now()` time. Default: the latest tap. */
  ignoreTaps(ms: number, since?: number): void
  /** For the view around the whole app. */
  frameProps: ViewProps
}
