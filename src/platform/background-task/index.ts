import { guardPageExit } from '@/platform/page-exit'
import { taskQueue } from './taskQueue'
import type { RunInBackground } from './types'

export type { BackgroundNotice } from './types'

/** In a browser the task ends when the page closes, so the browser asks the user before that. */
export const runInBackground: RunInBackground = (task) => {
  const release = guardPageExit(() => true)
  taskQueue.add(task).then(release)
}
