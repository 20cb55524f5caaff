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

/** Sends a request for assets and shows the result. */
export const useMutateSubmitForm = (
  kind: AssetAction,
  send: (values: RequestForm) => Promise<unknown>,
  /** Resets the form, so that the user can leave it without being asked about unsaved changes. */
  onSent: () => void,
) =>
  useSendForm(send, {
    txSent: 'workingTool.submitFormSuccess',
    txFailed: 'general.somethingWentWrong',
    pickers: ['assetEditForm'],
    findArrived: ({ assets }) => areAsked(kind, assets),
    onAccepted: ({ assets }) => {
      renewAssets()
      // The cached details would still offer the request that was just sent.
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
