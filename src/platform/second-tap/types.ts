import type { ViewProps } from 'react-native'

export interface TapGuard {
  /** Ignores all touches until `ms` after `since`, by default the latest tap. Times are those of `performance.now()`. */
  ignoreTaps(ms: number, since?: number): void
  /** For the view around the whole app. */
  frameProps: ViewProps
}
