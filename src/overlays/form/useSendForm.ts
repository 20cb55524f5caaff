import { useNavigation, useRoute } from '@react-navigation/native'
import { useMutation } from '@tanstack/react-query'
import { translate } from '@/design-system/text/translate'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { pageOf } from '@/foundation/navigation/pageOf'
import type { RouteName } from '@/foundation/navigation/routeParams'
import { currentSession } from '@/foundation/state/session'
import type { TextKey } from '@/i18n/textKeys'
import { guardPageExit } from '@/platform/page-exit'
import { hideBottomSheet, showActionStatus, showSnackBar } from '../hosts/calls'
import { leaveWithoutGuards } from './useLeaveGuard'
import { EarlierArrived, type FindArrived, txWhyNotSent, useSendOnce } from './useSendOnce'

type Options<Values, Answer> = {
  findArrived?: FindArrived<Values, Answer>
  /** The values that the user has entered, to compare one attempt with the next. Default: all values. */
  contentOf?: (values: Values) => unknown
  /** Called with the values that the server has accepted, even if the user has left the form. */
  onAccepted?: (values: Values) => void
  /**
   * Called after success if the form is in front. It has to show the result, and to emit
   * "createRequestSuccess" if the list of the user's requests must reload.
   */
  onSent: (answer: Answer) => void
  /** Snack bar text after success if the user has left the form. Without it, nothing is shown. */
  txSent?: TextKey
  txFailed?: TextKey
  /** Called if the request was rejected or its response was lost, to reload data that may be outdated. */
  onFailed?: (error: unknown) => void
  /** Called after an error if the form is in front. Returns true if it has shown a message of its own. */
  explain?: (error: unknown) => boolean
  /**
   * Pages that the form opens for a choice, such as the gallery. The user has not left the form if only these
   * are above it.
   */
  pickers?: readonly RouteName[]
}

/**
 * Sends the form of the current page and shows the result. After an error the form keeps its input. If other
 * pages cover the form after success, it is closed, because a user who returns to it could send it again.
 */
export function useSendForm<Values, Answer>(
  send: (values: Values) => Promise<Answer>,
  options: Options<Values, Answer>,
) {
  const { txSent, txFailed = 'work.somethingWentWrong', pickers = [] } = options
  const page = pageOf(useRoute().key)
  const navigation = useNavigation()
  const sendOnce = useSendOnce(send, options.findArrived, options.contentOf)
  return useMutation({
    mutationFn: (values: Values) => {
      // The request survives leaving the form, but not closing the page, so warn before that.
      const stopGuarding = guardPageExit(() => true)
      return sendOnce(values).finally(stopGuarding)
    },
    onMutate: () => ({ session: currentSession() }),
    onSuccess: (answer, values, { session }) => {
      if (session !== currentSession()) return
      options.onAccepted?.(values)
      leaveWithoutGuards(() => page.uncover(pickers))
      if (page.isInFront()) {
        // An open sheet would cover the result.
        hideBottomSheet()
        // A notification can take the user away from the result, and the form below could be sent again.
        const stop = navigation.addListener('blur', () => {
          stop()
          if (!page.isOpen()) return
          leaveWithoutGuards(page.close)
          MyEventEmitter.emit('createRequestSuccess')
        })
        return options.onSent(answer)
      }
      leaveWithoutGuards(page.close)
      if (!txSent) return
      MyEventEmitter.emit('createRequestSuccess')
      showSnackBar({ txMessage: txSent })
    },
    onError: (error, _, begun) => {
      if (begun?.session !== currentSession()) return
      const hasArrived = error instanceof EarlierArrived
      if (hasArrived) {
        options.onAccepted?.(error.values as Values)
        MyEventEmitter.emit('createRequestSuccess')
      } else options.onFailed?.(error)
      const txMessage = txWhyNotSent(error, txFailed)
      if (!page.isInFront()) showSnackBar({ txMessage })
      else if (hasArrived) showActionStatus({ status: 'warning', title: translate(txMessage) })
      else if (!options.explain?.(error)) {
        showActionStatus({ status: 'fail', description: translate(txFailed) })
      }
    },
  })
}
