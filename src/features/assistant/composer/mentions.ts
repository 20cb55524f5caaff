import type { Piece } from '@/design-system/text/highlightPieces'
import { WITHOUT_SPACES } from '@/foundation/helpers/RegexHelper'
import type { AgentSummary } from '../model/records'

type Agent = Pick<AgentSummary, 'id' | 'name'>
type Range = { start: number; end: number; agentId: string }

/**
 * Matches a character that continues a name: a digit, a letter with or without accents, including Vietnamese,
 * or an underscore.
 */
const CONTINUES_NAME = /^[\w\u00C0-\u024F\u1E00-\u1EFF]/

/** The text that stands for an agent in the field. */
export const mentionLabel = ({ name }: Agent) => `@${name.trim()}`

/**
 * Finds the mentions in a text, in order. The longest label wins, and of two agents with the same name the
 * first.
 */
function findMentionRanges(text: string, agents: readonly Agent[]): Range[] {
  const ids = new Map<string, string>()
  for (const agent of agents) {
    const label = mentionLabel(agent)
    if (!ids.has(label)) ids.set(label, agent.id)
  }
  const ranges: Range[] = []
  for (const [label, agentId] of [...ids].sort(([a], [b]) => b.length - a.length)) {
    for (let start = text.indexOf(label); start >= 0; start = text.indexOf(label, start + 1)) {
      const end = start + label.length
      const isTaken = ranges.some((range) => range.start < end && start < range.end)
      if (!isTaken && !CONTINUES_NAME.test(text.slice(end, end + 1))) ranges.push({ start, end, agentId })
    }
  }
  return ranges.sort((a, b) => a.start - b.start)
}

/** Splits a text for display and highlights the mentions. */
export function splitMentionSegments(text: string, agents: readonly Agent[]): Piece[] {
  const pieces: Piece[] = []
  const add = (start: number, end: number, highlighted: boolean) => {
    if (start < end) pieces.push({ text: text.slice(start, end), highlighted })
  }
  let done = 0
  for (const { start, end } of findMentionRanges(text, agents)) {
    add(done, start, false)
    add(start, end, true)
    done = end
  }
  add(done, text.length, false)
  return pieces
}

/** Replaces each mention with the agent's `<mention>` tag, as the server expects it. */
export const buildMentionQuestion = (text: string, agents: readonly Agent[]) =>
  findMentionRanges(text, agents).reduceRight(
    (question, { start, end, agentId }) =>
      `${question.slice(0, start)}<mention>${agentId}</mention>${question.slice(end)}`,
    text,
  )

function commonLength(most: number, isSame: (index: number) => boolean) {
  let length = 0
  while (length < most && isSame(length)) length += 1
  return length
}

/**
 * Deletes a mention as a whole when a deletion touches any part of it. Returns undefined if no mention is
 * affected.
 */
export function applyMentionDeletion(before: string, after: string, agents: readonly Agent[]) {
  if (after.length >= before.length) return undefined
  const prefix = commonLength(after.length, (index) => before[index] === after[index])
  const suffix = commonLength(
    after.length - prefix,
    (index) => before[before.length - 1 - index] === after[after.length - 1 - index],
  )
  if (after.length - suffix > prefix) return undefined

  let start = prefix
  let end = before.length - suffix
  let isHit = false
  for (const range of findMentionRanges(before, agents)) {
    if (range.start >= end || range.end <= start) continue
    isHit = true
    start = Math.min(start, range.start)
    end = Math.max(end, range.end)
  }
  return isHit ? { text: before.slice(0, start) + before.slice(end), caret: start } : undefined
}

const MENTION_QUERY = new RegExp(`(?:^|[\\s${WITHOUT_SPACES}])@([^\\s@]*)$`)

/** Returns the "@" word that ends at the caret. An "@" after a Latin letter belongs to an e-mail address. */
export function findMentionQuery(text: string, caret: number) {
  const typed = MENTION_QUERY.exec(text.slice(0, caret))?.[1]
  if (typed === undefined) return undefined
  const end = Math.min(caret, text.length)
  return { start: end - typed.length - 1, end, query: typed.toLowerCase() }
}
