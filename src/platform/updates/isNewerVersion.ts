/** Compares version texts piece by piece: 1.10 is newer than 1.9. */
export function isNewerVersion(candidate: string, current: string) {
  const [a, b] = [candidate, current].map((version) =>
    version.split('.').map((piece) => Number.parseInt(piece, 10) || 0),
  )
  for (let index = 0; index < Math.max(a.length, b.length); index++) {
    const difference = (a[index] ?? 0) - (b[index] ?? 0)
    if (difference !== 0) return difference > 0
  }
  return false
}
