import { useRoute } from '@react-navigation/native'
import { useMutation } from '@tanstack/react-query'
import { translate } from '@/design-system/text/translate'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { pageOf } from '@/foundation/navigation/pageOf'
import type { RouteName } from '@/foundation/navigation/routeParams'
import { currentSession } from '@/foundation/state/session'
import type { TextKey } from '@/i18n/textKeys'
import { guardPageExit } from '@/platform/page-exit'
import { hideBottomSheet, showActionStatus, showSnackBar } from '../hosts/calls'
import { leaveUnasked } from './useLeaveGuard'
import { EarlierArrived, type FindArrived, txWhyNotSent, useSendOnce } from './useSendOnce'

type Options<Values, Answer> = {
  findArrived?: FindArrived<Values, Answer>
  /** What the person has put into the form; without it, all values. */
  contentOf?: (values: Values) => unknown
  /** It counts, wherever the person is by now. */
  onAccepted?: (values: Values) => void
  /** The person looks at the form. Tells them, and tells the lists with "createRequestSuccess". */
  onSent: (answer: Answer) => void
  /** For whoever has gone on to something else; without it nothing is said. */
  txSent?: TextKey
  txFailed?: TextKey
  /** It was refused, or its answer was lost: what the form was filled with may be out of date. */
  onFailed?: (error: unknown) => void
  /** Whether the person, who looks at the form, has been told why in words of its own. */
  explain?: (error: unknown) => boolean
  /** The pages on which the form lets choose. They lie over it, yet nobody has left it for them. */
  pickers?: readonly RouteName[]
}

/**
 * Sends the form of this page, and tells how it ended. A refused one stays as it is. An accepted one closes, whatever lies
 * over it: who came back to it would send it once more.
 */
export function useSendForm<Values, Answer>(
  send: (values: Values) => Promise<Answer>,
  options: Options<Values, Answer>,
) {
  const { txSent, txFailed = 'work.somethingWentWrong', pickers = [] } = options
  const page = pageOf(useRoute().key)
  const sendOnce = useSendOnce(send, options.findArrived, options.contentOf)
  return useMutation({
    mutationFn: (values: Values) => {
      // The request goes on after the form has been left, but not after the browser has closed the page.
      const stopGuarding = guardPageExit(() => true)
      return sendOnce(values).finally(stopGuarding)
    },
    onMutate: () => ({ session: currentSession() }),
    onSuccess: (answer, values, { session }) => {
      if (session !== currentSession()) return
      options.onAccepted?.(values)
      leaveUnasked(() => page.uncover(pickers))
      if (page.isInFront()) {
        // A sheet would lie over the page that tells of it.
        hideBottomSheet()
        return options.onSent(answer)
      }
      leaveUnasked(page.close)
      if (!txSent) return
      MyEventEmitter.emit('createRequestSuccess')
      showSnackBar({ txMessage: txSent })
    },
    onError: (error, values, begun) => {
      if (begun?.session !== currentSession()) return
      const hasArrived = error instanceof EarlierArrived
      if (hasArrived) {
        options.onAccepted?.(values)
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
