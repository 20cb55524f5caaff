/** Limits a count to a number of digits: with 2, the count 100 becomes "99+". Returns texts unchanged. */
export function formatCount(count: number | string, digits?: number) {
  if (!digits || typeof count !== 'number') return count
  const limit = 10 ** digits
  return count < limit ? count : `${limit - 1}+`
}
