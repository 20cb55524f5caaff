/** 1999 is "1k" and 1250000 is "1Tr2": thousands and millions, cut off and not rounded. */
export function shortenCount(count: number): string {
  if (count < 1000) return String(count)
  if (count < 1_000_000) return `${Math.trunc(count / 1000)}k`
  return `${Math.trunc(count / 1_000_000)}Tr${Math.trunc(count / 100_000) % 10 || ''}`
}
