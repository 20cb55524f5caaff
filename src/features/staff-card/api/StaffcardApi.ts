import { apiClient } from '@/foundation/http/apiClient'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type { EnrollmentStatus } from '../model/EnrollmentStatus'

/** A status that is missing means that nothing was enrolled. Dates are texts. */
export type FaceEnrollmentInfo = {
  status?: EnrollmentStatus
  approver?: string
  approverDomain?: string
  enrollDate?: string
  approvedDate?: string
  statusMasked?: EnrollmentStatus
  enrollDateMask?: string
  approvedDateMask?: string
}

export const StaffcardApi = {
  getFaceEnrollmentInfo: () => apiClient.post<FaceEnrollmentInfo>('/features/v1/quibo/enrollExist'),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    StaffcardApi: typeof StaffcardApi
  }
}
registerApis({ StaffcardApi })
