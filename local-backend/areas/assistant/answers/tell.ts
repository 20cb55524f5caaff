/*
 * Plays the steps of an answer as a stream of events, with pauses that imitate thinking and
 * typing. Texts go out in pieces and artifacts as growing content, while the other steps are sent
 * whole. Between steps and pieces it checks whether the user has stopped, and it returns the steps
 * as far as they were told.
 */
import type { Random } from '../../../seed/random'
import type { Step } from '../records'
import { piecesOf } from './pieces'

type Send = (event: object) => void

interface Telling {
  send: Send
  random: Random
  /** Factor for the delays: 1 is about reading speed, 0 sends everything immediately. */
  pace: number
  /**
   * A function instead of a value, because the user can stop the answer during any of the waits.
   */
  isStopped(): boolean
}

/** Streams an answer. Resolves with the part that was sent. */
export async function tell(steps: Step[], { send, random, pace, isStopped }: Telling): Promise<Step[]> {
  // At pace 0.5, wait(20, 60) takes 10 to 30 ms. A waiting timer is unreferenced, so it does not
  // keep the process alive.
  const wait = (shortest: number, longest = shortest) =>
    pace
      ? new Promise((resolve) => setTimeout(resolve, random.int(shortest, longest) * pace).unref())
      : undefined
  const told: Step[] = []

  /** Sends a text piece by piece. Resolves with the part that was sent before the user stopped the answer. */
  const speak = async (text: string, event: (piece: string) => object) => {
    let spoken = ''
    for (const piece of piecesOf(text, random)) {
      if (isStopped()) break
      send(event(piece))
      spoken += piece
      await wait(20, 60)
    }
    return spoken
  }

  // The index serves as block number and in the ids of tool calls. Each case adds exactly one step
  // to told, so a step has the same index there, and groupsOf arrives at the same call ids.
  for (const [block, step] of steps.entries()) {
    if (isStopped()) break
    switch (step.do) {
      case 'label':
        send({ type: 'tool_status', tool: 'assistant', label: step.text })
        await wait(250, 450)
        told.push(step)
        break
      case 'think': {
        const text = await speak(step.text, (reasoning) => ({ type: 'reasoning', reasoning, block }))
        if (step.summary) send({ type: 'thinking_summary', block, summary: step.summary })
        // The step is copied with the spoken text, which leaves the original complete even if the
        // answer was stopped.
        told.push({ ...step, text })
        break
      }
      case 'tool': {
        const { tool, args, summary, status = 'success', preview } = step
        const id = `call-${block}`
        send({ type: 'tool_call', id, tool, args })
        await wait(300, 700)
        send({ type: 'tool_call_result', id, status, summary, preview })
        told.push(step)
        break
      }
      case 'say':
        told.push({ ...step, text: await speak(step.text, (response) => ({ response })) })
        break
      case 'artifact': {
        const { artifact } = step
        let content = ''
        // Every event carries the whole content so far, not just the new piece. An empty artifact
        // has no pieces and sends only the final event.
        for (const piece of artifact.content.match(/[\s\S]{1,90}/g) ?? []) {
          if (isStopped()) break
          content += piece
          send({ type: 'artifact', artifact: { ...artifact, content, done: false } })
          await wait(20, 60)
        }
        // Sent after a stop too, so that the artifact does not remain unfinished in the app. The
        // content is then what had been sent by that time.
        send({ type: 'artifact', artifact: { ...artifact, content, done: true } })
        told.push({ ...step, artifact: { ...artifact, content } })
        break
      }
      case 'file':
        await wait(300, 600)
        send({ type: 'file_ready', path: step.path, title: step.title, version: 1 })
        told.push(step)
        break
      case 'ask':
        send({ type: 'approval_request', ...step.request })
        told.push(step)
        break
    }
  }
  return told
}
