import { apiClient } from '@/foundation/http/apiClient'
import { createForm } from '@/foundation/http/createForm'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type { EnrollmentStatus } from '../model/EnrollmentStatus'

/** A missing status means that no face is enrolled. Dates are strings. */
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

/** The local path of a captured frame, and the file name that is sent to the server. */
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
  /** Enrols the face from the frames that were verified before. */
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
