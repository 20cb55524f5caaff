import { createAtom } from 'mobx'

const MINUTE_MS = 60_000

let timer: ReturnType<typeof setInterval>
const minute = createAtom(
  'minute',
  () => {
    timer = setInterval(() => minute.reportChanged(), MINUTE_MS)
  },
  () => clearInterval(timer),
)

/** Now, for the derived values of a store: what is on screen is worked out again every minute. */
export function observedTime() {
  minute.reportObserved()
  return Date.now()
}
