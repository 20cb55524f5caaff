import { hasParent } from 'mobx-state-tree'
import type { StoredMessage } from '../services/historyRecords'
import type { RunningStream } from './assistantState'

/**
 * The answer that a history (newest first) still lacks, and the place of its question there. The server keeps an
 * answer when it is complete or waits for a decision. `streams` ran when the history was asked for, `running` still do.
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
