/** A count of at most so many digits; texts and counts without a limit stay as they are. */
export function formatCount(count: number | string, digits?: number) {
  if (!digits || typeof count !== 'number') return count
  const limit = 10 ** digits
  return count < limit ? count : `${limit - 1}+`
}
