import dayjs from 'dayjs'
import { computed, createAtom } from 'mobx'
import { AppState } from 'react-native'

const MINUTE_MS = 60_000

let stop = () => {}
const minute = createAtom(
  'minute',
  () => {
    const passed = () => minute.reportChanged()
    const timer = setInterval(passed, MINUTE_MS)
    // A device in a pocket counts no minutes.
    const returns = AppState.addEventListener('change', passed)
    stop = () => {
      clearInterval(timer)
      returns.remove()
    }
  },
  () => stop(),
)

/** Now, for the derived values of a store: what is on screen is worked out again every minute. */
export function observedTime() {
  minute.reportObserved()
  return Date.now()
}

const today = computed(() => dayjs(observedTime()).format('YYYY-MM-DD'))

/** The day it is, as YYYY-MM-DD, for whatever is still on screen when midnight passes. */
export const observedToday = () => today.get()
