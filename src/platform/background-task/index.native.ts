import BackgroundService from 'react-native-background-actions'
import { crashReporter } from '@/platform/crash'
import { taskQueue } from './taskQueue'
import type { RunInBackground } from './types'

export type { BackgroundNotice } from './types'

/**
 * The service only keeps the app awake, so work goes on even where the system refuses the service. It holds a single
 * task, which a second start would replace: that one task lasts as long as the whole queue.
 */
export const runInBackground: RunInBackground = (task, { name, title, description, color }) => {
  const isFirst = taskQueue.isIdle()
  taskQueue.add(task)
  if (!isFirst) return
  BackgroundService.start(taskQueue.whenIdle, {
    taskName: name,
    taskTitle: title,
    taskDesc: description,
    // The launcher's icon has a ground of its own, of which the status bar would show a white square.
    taskIcon: { name: 'notification_icon', type: 'drawable' },
    color,
    foregroundServiceType: ['dataSync'],
  }).catch(crashReporter.recordError)
}
