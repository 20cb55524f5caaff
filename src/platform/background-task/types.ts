/** The notification that Android shows while a task runs in the background. */
export interface BackgroundNotice {
  /** Identifies the task to the system. */
  name: string
  title: string
  description: string
  /** Tints the icon, "#rrggbb". */
  color: string
}

/**
 * Starts a task that continues when its screen is closed or the app is in the background. Tasks run one after
 * another. A task must show its result itself: an error is only reported, and the next task starts.
 */
export type RunInBackground = (task: () => Promise<unknown>, notice: BackgroundNotice) => void
