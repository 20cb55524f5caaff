import type { ServerAsset } from '../api/WorkingToolApi'
import { type AssetRecord, IN_USE } from '../model/AssetRecord'

export const WorkingToolHelper = {
  /** Throws if the model id is missing, because requests for the asset need it. */
  formatAsset: (raw: ServerAsset): AssetRecord => ({
    id: raw.RESOURCENAME,
    modelId: raw.COMPONENTID.toString(),
    displayName: raw.COMPONENTNAME,
    description: raw.COMPONENTTYPEDESCRIPTION,
    department: raw.DEPTNAME,
    type: raw.TYPE,
    status: raw.RequestType?.toLowerCase() || IN_USE,
    requestId: raw.RequestID,
    domain: raw.UserName,
    typeName: raw.COMPONENTTYPENAME,
    receivedDate: raw.receivedDate,
    thumbnail: raw.Thumbnail,
    cost: raw.Cost,
  }),
}
