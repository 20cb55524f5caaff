// Postpones work until transitions on screen have ended. Only transitions marked by `beginInteraction` count,
// and by default each for at most a second, so that a looping animation or an interrupted transition never
// blocks the queue.

const LONGEST_INTERACTION_MS = 1000
const LONGEST_FRAME_MS = 1000

const running = new Set<object>()
let queue: { work: () => void }[] = []
let scheduled = false

/** Runs the work after the next frame has been painted. */
export const afterPaint = (work: () => void) => {
  // A hidden page gets no frames, so a timeout runs the work. The page may also be hidden only later.
  const hidden = typeof document !== 'undefined' && document.visibilityState === 'hidden'
  if (typeof requestAnimationFrame === 'undefined' || hidden) return void setTimeout(work, 0)
  let isOver = false
  const once = () => {
    clearTimeout(timer)
    if (!isOver) work()
    isOver = true
  }
  const timer = setTimeout(once, LONGEST_FRAME_MS)
  requestAnimationFrame(() => setTimeout(once, 0))
}

function flush() {
  scheduled = false
  if (running.size > 0) return
  const ready = queue
  queue = []
  for (const { work } of ready) {
    try {
      work()
    } catch (error) {
      setTimeout(() => {
        throw error // reported like any uncaught error, without stopping the rest of the queue
      }, 0)
    }
  }
}

function schedule() {
  if (scheduled || running.size > 0 || queue.length === 0) return
  scheduled = true
  afterPaint(flush)
}

/** Marks a transition as running; call the returned function when it ends. */
export function beginInteraction(longest = LONGEST_INTERACTION_MS): () => void {
  const interaction = {}
  running.add(interaction)
  const end = () => {
    clearTimeout(timer)
    if (running.delete(interaction)) schedule()
  }
  const timer = setTimeout(end, longest)
  return end
}

/** Runs the work once no transition is running, in the order of the calls. */
export function runAfterInteractions(work: () => void): { cancel: () => void } {
  const entry = { work }
  queue.push(entry)
  schedule()
  return {
    cancel: () => {
      queue = queue.filter((other) => other !== entry)
    },
  }
}
