const MINUTE = 60_000

/** Without a zone, as post options and events write it: the same time of day wherever somebody looks at it. */
export const localTime = (time: number) => {
  const date = new Date(time - new Date(time).getTimezoneOffset() * MINUTE)
  return `${date.toISOString().slice(0, 16)}:00`
}
