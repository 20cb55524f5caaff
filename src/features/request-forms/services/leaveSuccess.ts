import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'

/**
 * For the buttons of a page that tells of a new request: the first one pressed says so to the lists and goes on. The page
 * can still be tapped while it fades away.
 */
export function leaveSuccess() {
  let hasLeft = false
  return (next: () => void) => () => {
    if (hasLeft) return
    hasLeft = true
    MyEventEmitter.emit('createRequestSuccess')
    next()
  }
}
