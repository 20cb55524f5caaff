import { Reactions } from '@/foundation/constants/AppConstants'

/** The number of each reaction, the most frequent first, and the user's own reaction. */
export interface ReactionSummary {
  reactions: readonly { readonly key: string; readonly value: number }[]
  total: number
  userReacted?: string | null
}

/** Shared by all posts and comments without counts, so never mutate it. */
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
    // A reaction unknown to this app has neither an icon nor a name.
    userReacted: Reactions.some((key) => key === userReacted) ? userReacted : null,
  }
}

/**
 * Returns the counts after the user has reacted. `action` is "remove" or a reaction, which replaces the
 * previous one.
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
