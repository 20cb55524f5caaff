import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'

/**
 * For the buttons of the page that reports a sent request. Only the first press emits "createRequestSuccess"
 * and navigates, because the page can still be tapped while it fades out.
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
