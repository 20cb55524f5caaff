import { useMutation } from '@tanstack/react-query'
import { translate } from '@/design-system/text/translate'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { navigate, screenStaysInFront } from '@/foundation/navigation/navigationService'
import { queryClient } from '@/foundation/query/queryClient'
import { showActionStatus, showSnackBar } from '@/overlays/hosts/calls'
import type { RequestForm } from '../model/requestForm'
import { assetQueryKeys } from './assetQueryKeys'

const leaveForList = () =>
  navigate('bottomTab', { screen: 'workingTools', params: { screen: 'myAsset' } }, { pop: true })

/** Sends a request for assets, and tells how it ended. A refused one leaves the form as it is. */
export const useMutateSubmitForm = (
  send: (values: RequestForm) => Promise<unknown>,
  /** Empties the form, so that leaving it asks nothing. */
  onSent: () => void,
) =>
  useMutation({
    mutationFn: send,
    // Waiting for the network, it would be sent long after the person has given up.
    networkMode: 'always',
    onMutate: () => ({ isStillHere: screenStaysInFront() }),
    onSuccess: (_answer, { assets }, { isStillHere }) => {
      void queryClient.invalidateQueries({ queryKey: assetQueryKeys.myAsset.queryKey })
      // What is known of the assets offers what has just been asked for.
      for (const { id } of assets) void queryClient.resetQueries(assetQueryKeys.detail(id))
      MyEventEmitter.emit('createRequestSuccess')
      if (!isStillHere()) return showSnackBar({ txMessage: 'workingTool.submitFormSuccess' })
      onSent()
      showActionStatus({
        status: 'success',
        description: translate('workingTool.submitFormSuccess'),
        allowGoBack: false,
        confirmTitle: translate('general.ok'),
        onConfirm: leaveForList,
      })
    },
    onError: (_error, _values, context) => {
      if (context?.isStillHere()) {
        showActionStatus({ status: 'fail', description: translate('general.somethingWentWrong') })
      } else showSnackBar({ txMessage: 'general.somethingWentWrong' })
    },
  })
