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
  /** The request that the new one replaces; it is taken back once the new one has been accepted. */
  earlierId?: number
}

const openPortal = () =>
  navigate(
    'bottomTab',
    { screen: 'work', params: { screen: 'workTabBar', params: { screen: 'requestPortal' } } },
    { pop: true },
  )

const renewDays = () => void queryClient.invalidateQueries({ queryKey: eformQueryKeys.leaveSchedule._def })

/** Sends a request for days off or at home. */
export const useSendRequest = <Values extends AbsenceForm>(
  send: (values: Values) => Promise<true>,
  { onSent, earlierId }: RequestOptions,
) =>
  useSendForm(send, {
    txSent: 'work.messageRequest.inQueueProcessing',
    findArrived: areDaysTaken,
    // The kinds of leave come anew with other numbers.
    contentOf: ({ leaveType, ...rest }: Values & Partial<LeaveForm>) => [leaveType?.code, rest],
    onAccepted: () => {
      if (earlierId)
        void currentRootStore().workStore.cancelDraftRequestMutation.mutate({ request: { id: earlierId } })
      void queryClient.invalidateQueries({ queryKey: eformQueryKeys.leaveTypes.queryKey })
      renewDays()
    },
    // After a lost answer the days may be taken by this very request, and the form would turn to what is left of them.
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
