import { EFormService } from '@/features/request-forms'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { INITIAL_RETURN_ASSET_REQUEST, RETURN_REASON_TYPES } from '../../model/requestForm'
import { AssetRequestForm } from './AssetRequestForm'
import { ReasonField } from './ReasonField'

const AssetReturnForm = () => (
  <AssetRequestForm
    kind="return"
    testID={TestIDs.workingTools.returnForm.screen}
    initial={INITIAL_RETURN_ASSET_REQUEST}
    send={EFormService.submitReturnAssetRequest}
    txNote="general.note"
  >
    <ReasonField reasons={RETURN_REASON_TYPES} txReason="workingTool.returnForm.reasonTypes" />
  </AssetRequestForm>
)

export default AssetReturnForm
