import { useRef } from 'react'
import type { AppEvents, EventName } from '@/foundation/events/appEvents'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { goBack } from '@/foundation/navigation/navigationService'

type ChoiceEvent = Extract<
  EventName,
  'selectGroup' | 'selectExpireFeed' | 'selectSupportContact' | 'selectParseLink'
>

/**
 * Returns a function that passes the selection to the composer and closes the screen. Further calls are
 * ignored, such as those of a double tap.
 */
export function useGiveBack<Name extends ChoiceEvent>(name: Name) {
  const isGiven = useRef(false)
  return (choice: AppEvents[Name]) => {
    if (isGiven.current) return
    isGiven.current = true
    MyEventEmitter.emit(name as ChoiceEvent, choice)
    goBack()
  }
}
