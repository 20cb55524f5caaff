import type { ViewProps } from 'react-native'

export interface TapGuard {
  /** Ignores touches until `ms` after `since`, a `performance.now()` time. Default: the latest tap. */
  ignoreTaps(ms: number, since?: number): void
  /** Whether a touch that begins now is ignored. For gesture handlers, which the guard does not stop. */
  isIgnoring(): boolean
  /** For the view around the whole app. */
  frameProps: ViewProps
}
