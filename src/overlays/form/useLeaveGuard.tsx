import { useNavigation, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { translate } from '@/design-system/text/translate'
import { pageOf } from '@/foundation/navigation/pageOf'
import { Trans } from '@/i18n/Trans'
import { guardPageExit } from '@/platform/page-exit'
import { showAlertModal } from '../hosts/calls'

const askAboutChanges = (leave: () => void) =>
  showAlertModal({
    variant: 'warning',
    title: translate('work.unsavedChanges'),
    description: <Trans i18nKey="work.unsavedChangesContent" />,
    leftBtnTitle: translate('general.leaveAnyway'),
    rightBtnTitle: translate('general.stayOnPage'),
    onPressLeftBtn: leave,
  })

let isSettled = false

/** Steps that no page may hold up: what they would ask about is done with. */
export function leaveUnasked(leave: () => void) {
  isSettled = true
  try {
    leave()
  } finally {
    isSettled = false
  }
}

/**
 * Asks before a screen with unsaved edits goes away. Every way out comes through here: the header, the phone's back
 * button and gesture, the browser's, and code that goes back.
 *
 * Gives the way out for whoever has nothing to lose any more: `leaveFreely()` after a save.
 */
export function useLeaveGuard(isUnsaved: () => boolean, ask: (leave: () => void) => void = askAboutChanges) {
  const navigation = useNavigation()
  const { key } = useRoute()
  const latest = useRef({ isUnsaved, ask })
  latest.current = { isUnsaved, ask }
  const isFree = useRef(false)

  useEffect(() => {
    const isHeld = () => !isSettled && !isFree.current && latest.current.isUnsaved()
    const stopGuarding = guardPageExit(isHeld)
    const unsubscribe = navigation.addListener('beforeRemove', (event) => {
      if (!isHeld()) return
      event.preventDefault()
      latest.current.ask(() => {
        isFree.current = true
        navigation.dispatch(event.data.action)
      })
    })
    return () => {
      stopGuarding()
      unsubscribe()
    }
  }, [navigation])

  return useCallback(
    (leave: () => void = pageOf(key).close) => {
      isFree.current = true
      leave()
    },
    [key],
  )
}
