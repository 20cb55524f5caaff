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
    // Timers stop while the app is in the background.
    const returns = AppState.addEventListener('change', passed)
    stop = () => {
      clearInterval(timer)
      returns.remove()
    }
  },
  () => stop(),
)

/** The current time for computed values, which update every minute while they are observed. */
export function observedTime() {
  minute.reportObserved()
  return Date.now()
}

const today = computed(() => dayjs(observedTime()).format('YYYY-MM-DD'))

/** Today as YYYY-MM-DD. Observers update when the day changes. */
export const observedToday = () => today.get()
