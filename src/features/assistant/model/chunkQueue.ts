/**
 * The minimum time between two updates. Text and reasoning arrive in tiny chunks, which are applied together.
 */
const FLUSH_MS = 120

export type Chunk = { kind: 'text'; chunk: string } | { kind: 'reasoning'; chunk: string; blockIndex: number }

const joins = (last: Chunk | undefined, next: Chunk) =>
  last?.kind === 'reasoning' && next.kind === 'reasoning'
    ? last.blockIndex === next.blockIndex
    : last?.kind === next.kind

/**
 * Collects the chunks of an answer. The first one is applied at once, so that an answer starts without delay.
 */
export function createChunkQueue(apply: (pieces: Chunk[]) => void) {
  let queue: Chunk[] = []
  let timer: ReturnType<typeof setTimeout> | undefined
  let lastFlush = 0

  const stopTimer = () => {
    clearTimeout(timer)
    timer = undefined
  }
  const flush = () => {
    stopTimer()
    if (queue.length === 0) return
    lastFlush = Date.now()
    const pieces = queue
    queue = []
    apply(pieces)
  }
  return {
    flush,
    add(piece: Chunk) {
      const last = queue.at(-1)
      if (last && joins(last, piece)) last.chunk += piece.chunk
      else queue.push(piece)
      if (Date.now() - lastFlush >= FLUSH_MS) flush()
      else timer ??= setTimeout(flush, FLUSH_MS)
    },
    drop() {
      stopTimer()
      queue = []
    },
  }
}
