import { useMutation } from '@tanstack/react-query'
import { translate } from '@/design-system/text/translate'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { navigate, screenStaysInFront } from '@/foundation/navigation/navigationService'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { currentRootStore } from '@/foundation/state/useStores'
import { showActionStatus, showSnackBar } from '@/overlays/hosts/calls'
import { leaveSuccess } from '../services/leaveSuccess'
import { tellFailure } from '../services/tellFailure'

type Options = {
  /** Empties the form. */
  onSent: () => void
  /** The request that the new one replaces; it is taken back once the new one has been accepted. */
  earlierId?: number
}

const openPortal = () =>
  navigate(
    'bottomTab',
    { screen: 'work', params: { screen: 'workTabBar', params: { screen: 'requestPortal' } } },
    { pop: true },
  )

/** Sends a request for days off, and tells how it ended. A refused one leaves the form as it is. */
export const useSendRequest = <Values>(
  send: (values: Values) => Promise<unknown>,
  { onSent, earlierId }: Options,
) =>
  useMutation({
    mutationFn: send,
    // Waiting for the network, it would be sent long after the person has given up.
    networkMode: 'always',
    onMutate: () => ({ isStillHere: screenStaysInFront() }),
    onSuccess: (_answer, _values, { isStillHere }) => {
      if (earlierId)
        void currentRootStore().workStore.cancelDraftRequestMutation.mutate({ request: { id: earlierId } })
      void queryClient.invalidateQueries({ queryKey: eformQueryKeys.leaveTypes.queryKey })
      void queryClient.invalidateQueries({ queryKey: eformQueryKeys.leaveSchedule._def })
      if (!isStillHere()) {
        MyEventEmitter.emit('createRequestSuccess')
        return showSnackBar({ txMessage: 'work.messageRequest.inQueueProcessing' })
      }
      onSent()
      showActionStatus({
        status: 'success',
        description: translate('work.messageRequest.inQueueProcessing'),
        allowGoBack: false,
        onConfirm: leaveSuccess()(openPortal),
      })
    },
    onError: (_error, _values, context) => tellFailure(context?.isStillHere),
  })
