import BackgroundService from 'react-native-background-actions'
import { crashReporter } from '@/platform/crash'
import { taskQueue } from './taskQueue'
import type { RunInBackground } from './types'

export type { BackgroundNotice } from './types'

/**
 * The background service only keeps the app awake, so tasks run even if the system refuses to start it. A
 * second start would replace the service's task, so a single task lasts as long as the whole queue.
 */
export const runInBackground: RunInBackground = (task, { name, title, description, color }) => {
  const isFirst = taskQueue.isIdle()
  taskQueue.add(task)
  if (!isFirst) return
  BackgroundService.start(taskQueue.whenIdle, {
    taskName: name,
    taskTitle: title,
    taskDesc: description,
    // The launcher icon has a background, so the status bar would show it as a white square.
    taskIcon: { name: 'notification_icon', type: 'drawable' },
    color,
    foregroundServiceType: ['dataSync'],
  }).catch(crashReporter.recordError)
}
