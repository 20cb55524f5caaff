import { orElse } from '@/foundation/helpers/orElse'
import { withHeadStart } from '@/foundation/helpers/withHeadStart'
import { isRefused } from '@/foundation/http/isRefused'
import { refusalOf } from '@/foundation/http/refusalOf'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { type FaceEnrollmentInfo, type FrameCheck, type FrameImage, StaffcardApi } from '../api/StaffcardApi'

export type FaceServiceResult = { status: true } | { status: false; error: { code: number; message: string } }

/** For requests without a valid response. This code has no translation, so the screen shows no reason. */
const NOT_REACHED = { code: 145, message: 'Masked face enrollment has failed' }

function refused(error: unknown): FaceServiceResult {
  const refusal = refusalOf(error)
  if (!refusal) return { status: false, error: NOT_REACHED }
  return { status: false, error: { code: refusal.code, message: refusal.messageEn } }
}

const isSuccess = async (call: Promise<{ data: unknown }>) => (await call).data === 'success'
const isEnrolled = async (call: Promise<{ data: { status?: string } }>) =>
  (await call).data.status === 'success'

/** Whether an enrolment succeeded although its response was lost: its status is then set on the server. */
async function hasArrived(error: unknown, status: 'status' | 'statusMasked') {
  if (isRefused(error)) return false
  const info: FaceEnrollmentInfo | undefined = await StaffcardApi.getFaceEnrollmentInfo().then(
    ({ data }) => data,
    () => undefined,
  )
  return Boolean(info?.[status])
}

/** Reports the failed attempt to the back end, without waiting for the response. */
const giveUp = () => void StaffcardApi.trackOnEnrollFail().catch(() => {})

export const StaffCardServices = {
  /** Resolves with `null` on failure. */
  getFaceEnrollmentInfo: withHeadStart(
    orElse(null)(async () => (await StaffcardApi.getFaceEnrollmentInfo()).data),
  ),

  /** Throws if the response is neither a success nor a valid error record. */
  async verifyUserFace(frame: FrameCheck): Promise<FaceServiceResult> {
    try {
      await StaffcardApi.verifyUserFace(frame)
      return { status: true }
    } catch (error) {
      return refused(error)
    }
  },

  async enrollFaceId() {
    const isDone = await isEnrolled(StaffcardApi.enrollFaceId()).catch((error) => hasArrived(error, 'status'))
    if (!isDone) giveUp()
    return isDone
  },

  /** Throws if the response is neither a success nor a valid error record. */
  async enrollMaskedFaceId(image: FrameImage): Promise<FaceServiceResult> {
    try {
      if (await isEnrolled(StaffcardApi.enrollMaskedFaceId(image))) return { status: true }
    } catch (error) {
      if (await hasArrived(error, 'statusMasked')) return { status: true }
      giveUp()
      return refused(error)
    }
    giveUp()
    return { status: false, error: NOT_REACHED }
  },

  cancelFaceId: orElse(false)(() => isSuccess(StaffcardApi.cancelFaceId())),
  removeFaceId: orElse(false)(() => isSuccess(StaffcardApi.removeFaceId())),
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    StaffCardServices: typeof StaffCardServices
  }
}
registerServices({ StaffCardServices })
