export const VIEW_DELAY_MS = 3000

/**
 * Decides which posts of a list count as viewed. A post counts after three seconds in view, again only after
 * it has left the screen, and never twice in a row.
 */
export function createViewTracker(onView: (postId: string) => void) {
  const timers = new Map<string, ReturnType<typeof setTimeout>>()
  const counted = new Set<string>()
  let last: string | undefined

  const stop = (postId: string) => {
    clearTimeout(timers.get(postId))
    timers.delete(postId)
  }

  const count = (postId: string) => {
    timers.delete(postId)
    if (postId === last) return
    last = postId
    counted.add(postId)
    onView(postId)
  }

  return {
    /** Call when most of the post has come into view. */
    start(postId: string) {
      if (counted.has(postId)) return
      stop(postId)
      timers.set(
        postId,
        setTimeout(() => count(postId), VIEW_DELAY_MS),
      )
    },
    /** Call when most of the post is no longer in view. */
    stop,
    /** Call when the post has left the screen completely. */
    leave: (postId: string) => void counted.delete(postId),
    stopAll: () => [...timers.keys()].forEach(stop),
  }
}
