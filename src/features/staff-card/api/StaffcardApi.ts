import { apiClient } from '@/foundation/http/apiClient'
import { createForm } from '@/foundation/http/createForm'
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

/** Where a captured frame stands, and the file name that the server receives. */
export type FrameImage = { path: string; name: string }
export type FrameCheck = { image: FrameImage; type: string }

const { post, postForm } = apiClient
const QUIBO = '/features/v1/quibo'

const imagePart = ({ path, name }: FrameImage) =>
  ['image', { uri: path, type: 'image/png', name }] as [string, { uri: string; type: string; name: string }]

export const StaffcardApi = {
  getFaceEnrollmentInfo: () => post<FaceEnrollmentInfo>(`${QUIBO}/enrollExist`),
  verifyUserFace: async ({ image, type }: FrameCheck) =>
    postForm(`${QUIBO}/checkUser`, await createForm([imagePart(image), ['type', type]])),
  /** Enrols the face whose frames have passed before. */
  enrollFaceId: () => post<{ status?: string }>(`${QUIBO}/enroll/?checkMasked=false`, {}),
  enrollMaskedFaceId: async (image: FrameImage) =>
    postForm<{ status?: string }>(`${QUIBO}/enrollOnlyMask`, await createForm([imagePart(image)])),
  trackOnEnrollFail: () => post(`${QUIBO}/putSessionFail`),
  cancelFaceId: () => post<string>(`${QUIBO}/cancel`),
  removeFaceId: () => post<string>(`${QUIBO}/removeEnroll`),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    StaffcardApi: typeof StaffcardApi
  }
}
registerApis({ StaffcardApi })
