/** A repeatable random generator: the same seed gives the same demo data on every machine. */
export function createRandom(seed: number) {
  let state = seed >>> 0
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0
    let t = state
    t = Math.imul(t ^ (t >>> 15), t | 1)
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61)
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296
  }
  const int = (min: number, max: number) => min + Math.floor(next() * (max - min + 1))
  const pick = <T>(list: readonly T[]) => list[Math.floor(next() * list.length)] as T
  const chance = (share: number) => next() < share
  const shuffle = <T>(list: readonly T[]) => {
    const result = [...list]
    for (let i = result.length - 1; i > 0; i--) {
      const j = int(0, i)
      const kept = result[i] as T
      result[i] = result[j] as T
      result[j] = kept
    }
    return result
  }
  const sample = <T>(list: readonly T[], count: number) => shuffle(list).slice(0, count)
  return { next, int, pick, chance, shuffle, sample }
}

export type Random = ReturnType<typeof createRandom>
