import { translate } from '@/design-system/text/translate'
import { isRefused } from '@/foundation/http/isRefused'
import { navigate } from '@/foundation/navigation/navigationService'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { currentRootStore } from '@/foundation/state/useStores'
import { useSendForm } from '@/overlays/form/useSendForm'
import { showActionStatus } from '@/overlays/hosts/calls'
import type { AbsenceForm, LeaveForm } from '../model/absence'
import { areDaysTaken } from '../services/findArrived'
import { leaveSuccess } from '../services/leaveSuccess'

export type RequestOptions = {
  /** Empties the form. */
  onSent: () => void
  /** The request that the new one replaces. It is cancelled after the new one has been accepted. */
  earlierId?: number
}

const openPortal = () =>
  navigate(
    'bottomTab',
    { screen: 'work', params: { screen: 'workTabBar', params: { screen: 'requestPortal' } } },
    { pop: true },
  )

const renewDays = () => void queryClient.invalidateQueries({ queryKey: eformQueryKeys.leaveSchedule._def })

/** Sends a request for leave or work from home. */
export const useSendRequest = <Values extends AbsenceForm>(
  send: (values: Values) => Promise<true>,
  { onSent, earlierId }: RequestOptions,
) =>
  useSendForm(send, {
    txSent: 'work.messageRequest.inQueueProcessing',
    findArrived: areDaysTaken,
    // Compares only the code of the leave type, because its numbers change when the types are loaded again.
    contentOf: ({ leaveType, ...rest }: Values & Partial<LeaveForm>) => [leaveType?.code, rest],
    onAccepted: () => {
      if (earlierId)
        void currentRootStore().workStore.cancelDraftRequestMutation.mutate({ request: { id: earlierId } })
      void queryClient.invalidateQueries({ queryKey: eformQueryKeys.leaveTypes.queryKey })
      renewDays()
    },
    // Reloads the days only after a rejection. If the response was lost, the request may have taken the days,
    // and the form would drop them.
    onFailed: (error) => isRefused(error) && renewDays(),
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
