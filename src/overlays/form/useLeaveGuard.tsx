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

/** Runs a navigation that no `useLeaveGuard` may stop, because the form has already been sent. */
export function leaveWithoutGuards(leave: () => void) {
  isSettled = true
  try {
    leave()
  } finally {
    isSettled = false
  }
}

/**
 * Asks the user before a screen with unsaved edits is closed: by the header, the back button or gesture, the
 * browser, or code that navigates back.
 *
 * Returns a function that leaves without asking, for example after a save. By default it closes the screen.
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
