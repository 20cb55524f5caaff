const MINUTE = 60_000

/** A time without a time zone, as posts and events have it: every user sees the same time of day. */
export const localTime = (time: number) => {
  const date = new Date(time - new Date(time).getTimezoneOffset() * MINUTE)
  return `${date.toISOString().slice(0, 16)}:00`
}
