import { EFormService } from '@/features/request-forms'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { INITIAL_LOST_ASSET_REQUEST } from '../../model/requestForm'
import { AssetRequestForm } from './AssetRequestForm'

const AssetLostForm = () => (
  <AssetRequestForm
    isFirstPressForKeyboard
    kind="lost"
    testID={TestIDs.workingTools.lostForm.screen}
    initial={INITIAL_LOST_ASSET_REQUEST}
    send={EFormService.submitLostAssetRequest}
    txNote="workingTool.lostForm.lostReason"
  />
)

export default AssetLostForm
