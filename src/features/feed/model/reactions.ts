import { Reactions } from '@/foundation/constants/AppConstants'

/** How often each reaction was chosen, the most frequent first, and which one the viewer chose. */
export interface ReactionSummary {
  reactions: readonly { readonly key: string; readonly value: number }[]
  total: number
  userReacted?: string | null
}

/** Shared by everything without counts: never change it in place. */
export const INITIAL_COMMENT_REACTION: ReactionSummary = Object.freeze({
  reactions: Object.freeze(
    ['like', 'love', 'celebrate', 'insightful', 'haha', 'wow'].map((key) => Object.freeze({ key, value: 0 })),
  ),
  total: 0,
})

const byCount = (a: { value: number }, b: { value: number }) => b.value - a.value

export function formatUserReaction(
  counts: Record<string, number> | null | undefined,
  userReacted: string | null = null,
): ReactionSummary {
  if (!counts) return INITIAL_COMMENT_REACTION
  return {
    reactions: Reactions.map((key) => ({ key, value: counts[key] ?? 0 })).sort(byCount),
    total: counts.all ?? 0,
    // One that this app does not know has neither a picture nor a name.
    userReacted: Reactions.some((key) => key === userReacted) ? userReacted : null,
  }
}

/**
 * The one rule of what the viewer's choice does to the counts. `action` is a reaction, which replaces the one
 * chosen before, or "remove".
 */
export function updateFeedReaction(summary: ReactionSummary, action: string): ReactionSummary {
  const { total, userReacted: previous } = summary
  const next = action === 'remove' ? undefined : action
  const change = (key: string) => Number(key === next) - Number(key === previous)
  return {
    reactions: summary.reactions
      .map((entry) => {
        const by = change(entry.key)
        return by ? { ...entry, value: Math.max(0, entry.value + by) } : entry
      })
      .sort(byCount),
    total: Math.max(0, total + Number(!!next) - Number(!!previous)),
    userReacted: next,
  }
}
