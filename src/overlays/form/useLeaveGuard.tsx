import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { translate } from '@/design-system/text/translate'
import { goBack } from '@/foundation/navigation/navigationService'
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

/**
 * Asks before a screen with unsaved edits goes away. Every way out comes through here: the header, the phone's back
 * button and gesture, the browser's, and code that goes back.
 *
 * Gives the way out for whoever has nothing to lose any more: `leaveFreely()` after a save.
 */
export function useLeaveGuard(isUnsaved: () => boolean, ask: (leave: () => void) => void = askAboutChanges) {
  const navigation = useNavigation()
  const latest = useRef({ isUnsaved, ask })
  latest.current = { isUnsaved, ask }
  const isFree = useRef(false)

  useEffect(() => {
    const isHeld = () => !isFree.current && latest.current.isUnsaved()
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

  return useCallback((leave: () => void = goBack) => {
    isFree.current = true
    leave()
  }, [])
}
