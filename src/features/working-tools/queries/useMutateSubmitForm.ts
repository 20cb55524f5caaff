import { translate } from '@/design-system/text/translate'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { navigate } from '@/foundation/navigation/navigationService'
import { queryClient } from '@/foundation/query/queryClient'
import { useSendForm } from '@/overlays/form/useSendForm'
import { showActionStatus } from '@/overlays/hosts/calls'
import type { AssetAction } from '../model/AssetRecord'
import type { RequestForm } from '../model/requestForm'
import { areAsked } from '../services/WorkingToolServices'
import { assetQueryKeys } from './assetQueryKeys'

const leaveForList = () =>
  navigate('bottomTab', { screen: 'workingTools', params: { screen: 'myAsset' } }, { pop: true })

const renewAssets = () => void queryClient.invalidateQueries({ queryKey: assetQueryKeys.myAsset.queryKey })

/** Sends a request for assets, and tells how it ended. */
export const useMutateSubmitForm = (
  kind: AssetAction,
  send: (values: RequestForm) => Promise<unknown>,
  /** Empties the form, so that leaving it asks nothing. */
  onSent: () => void,
) =>
  useSendForm(send, {
    txSent: 'workingTool.submitFormSuccess',
    txFailed: 'general.somethingWentWrong',
    pickers: ['assetEditForm'],
    findArrived: ({ assets }) => areAsked(kind, assets),
    onAccepted: ({ assets }) => {
      renewAssets()
      // What is known of the assets offers what has just been asked for.
      for (const { id } of assets) void queryClient.resetQueries(assetQueryKeys.detail(id))
    },
    onSent: () => {
      MyEventEmitter.emit('createRequestSuccess')
      onSent()
      showActionStatus({
        status: 'success',
        description: translate('workingTool.submitFormSuccess'),
        allowGoBack: false,
        confirmTitle: translate('general.ok'),
        onConfirm: leaveForList,
      })
    },
    onFailed: renewAssets,
  })
