import { guardPageExit } from '@/platform/page-exit'
import { taskQueue } from './taskQueue'
import type { RunInBackground } from './types'

export type { BackgroundNotice } from './types'

/** In a browser the work ends with the page, which therefore asks before it is left. */
export const runInBackground: RunInBackground = (task) => {
  const release = guardPageExit(() => true)
  taskQueue.add(task).then(release)
}
