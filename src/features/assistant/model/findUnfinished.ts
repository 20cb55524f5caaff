import { hasParent } from 'mobx-state-tree'
import type { StoredMessage } from '../services/historyRecords'
import type { RunningStream } from './assistantState'

/**
 * Finds a running answer that belongs to a loaded history (newest first) but is missing there, with the index
 * of its question. The server stores an answer when it is complete or waits for a decision. `streams` were
 * running when the history was requested, `running` still are.
 */
export function findUnfinished(
  items: StoredMessage[],
  streams: RunningStream[],
  running: ReadonlySet<RunningStream>,
) {
  for (const stream of streams) {
    const { answer, abort } = stream
    const place = items.findIndex(({ id }) => id === answer.questionId)
    const isMissing = place === 0 || (place === 1 && running.has(stream))
    if (isMissing && !hasParent(answer)) return { answer, abort, place }
  }
  return undefined
}
