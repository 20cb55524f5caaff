import { crashReporter } from '@/platform/crash'

let waiting = 0
let last: Promise<unknown> = Promise.resolve()

export const taskQueue = {
  isIdle: () => waiting === 0,

  /** Resolves when the task has finished or failed. */
  add(task: () => Promise<unknown>) {
    waiting++
    const ended = last
      .then(task)
      .catch(crashReporter.recordError)
      .then(() => void waiting--)
    last = ended
    return ended
  },

  /** Also waits for tasks that are added meanwhile. */
  async whenIdle() {
    while (waiting > 0) await last
  },
}
