import { EFormService } from '@/features/request-forms'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { INITIAL_TRANSFER_ASSET_REQUEST, TRANSFER_REASON_TYPES } from '../../model/requestForm'
import { AssetRequestForm } from './AssetRequestForm'
import { ReasonField } from './ReasonField'
import { RecipientField } from './RecipientField'

/** Transfers assets to a colleague. */
const AssetTransferForm = () => (
  <AssetRequestForm
    kind="transfer"
    testID={TestIDs.workingTools.transferForm.screen}
    initial={INITIAL_TRANSFER_ASSET_REQUEST}
    send={EFormService.submitTransferAssetRequest}
    txNote="general.note"
  >
    <RecipientField />
    <ReasonField reasons={TRANSFER_REASON_TYPES} txReason="workingTool.transferForm.reasonTypes" />
  </AssetRequestForm>
)

export default AssetTransferForm
