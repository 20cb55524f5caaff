/** What Android shows while the work goes on after the person has left the app. */
export interface BackgroundNotice {
  /** Names the work to the system. */
  name: string
  title: string
  description: string
  /** Tints the icon, "#rrggbb". */
  color: string
}

/**
 * Starts work that goes on when its screen, or the whole app, is no longer in front. Several tasks run one after
 * another. A task tells its outcome itself: one that throws is only reported, and the next one starts.
 */
export type RunInBackground = (task: () => Promise<unknown>, notice: BackgroundNotice) => void
