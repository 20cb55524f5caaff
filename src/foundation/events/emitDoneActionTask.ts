import { sleep } from '../helpers/sleep'
import { currentSession } from '../state/session'
import { MyEventEmitter } from './MyEventEmitter'

/** The back end updates the lists of tasks some time after its response to an action. */
export const TASKS_FOLLOW_MS = 3000

let pending = 0

/**
 * Call after an accepted action on a task. Reloads the lists of tasks once the back end has updated them.
 * After several actions in a row, only the last call does so: before that, the back end would still return
 * the last task as open.
 */
export async function emitDoneActionTask() {
  const session = currentSession()
  pending++
  await sleep(TASKS_FOLLOW_MS)
  pending--
  if (!pending && session === currentSession()) MyEventEmitter.emit('doneActionTask')
}
