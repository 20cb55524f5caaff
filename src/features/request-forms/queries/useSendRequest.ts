import { translate } from '@/design-system/text/translate'
import { navigate } from '@/foundation/navigation/navigationService'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { currentRootStore } from '@/foundation/state/useStores'
import { showActionStatus } from '@/overlays/hosts/calls'
import { leaveSuccess } from '../services/leaveSuccess'
import { useSendForm } from './useSendForm'

export type RequestOptions = {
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

/** Sends a request for days off or at home. */
export const useSendRequest = <Values>(
  send: (values: Values) => Promise<unknown>,
  { onSent, earlierId }: RequestOptions,
) =>
  useSendForm(send, {
    onAccepted: () => {
      if (earlierId)
        void currentRootStore().workStore.cancelDraftRequestMutation.mutate({ request: { id: earlierId } })
      void queryClient.invalidateQueries({ queryKey: eformQueryKeys.leaveTypes.queryKey })
      void queryClient.invalidateQueries({ queryKey: eformQueryKeys.leaveSchedule._def })
    },
    onSent: () => {
      onSent()
      showActionStatus({
        status: 'success',
        description: translate('work.messageRequest.inQueueProcessing'),
        allowGoBack: false,
        onConfirm: leaveSuccess()(openPortal),
      })
    },
  })
