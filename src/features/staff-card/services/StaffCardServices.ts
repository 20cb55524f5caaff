import { orElse } from '@/foundation/helpers/orElse'
import { withHeadStart } from '@/foundation/helpers/withHeadStart'
import { isRefused } from '@/foundation/http/isRefused'
import { refusalOf } from '@/foundation/http/refusalOf'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { type FaceEnrollmentInfo, type FrameCheck, type FrameImage, StaffcardApi } from '../api/StaffcardApi'

export type FaceServiceResult = { status: true } | { status: false; error: { code: number; message: string } }

/** No answer of the back end's own; the code has no text. */
const NOT_REACHED = { code: 145, message: 'Masked face enrollment has failed' }

function refused(error: unknown): FaceServiceResult {
  const refusal = refusalOf(error)
  if (!refusal) return { status: false, error: NOT_REACHED }
  return { status: false, error: { code: refusal.code, message: refusal.messageEn } }
}

const isSuccess = async (call: Promise<{ data: unknown }>) => (await call).data === 'success'
const isEnrolled = async (call: Promise<{ data: { status?: string } }>) =>
  (await call).data.status === 'success'

/** Whether only the answer to an enrolment was lost: the face that was not enrolled before now is. */
async function hasArrived(error: unknown, status: 'status' | 'statusMasked') {
  if (isRefused(error)) return false
  const info: FaceEnrollmentInfo | undefined = await StaffcardApi.getFaceEnrollmentInfo().then(
    ({ data }) => data,
    () => undefined,
  )
  return Boolean(info?.[status])
}

/** Tells the back end that the attempt has come to nothing. Nobody waits for it. */
const giveUp = () => void StaffcardApi.trackOnEnrollFail().catch(() => {})

export const StaffCardServices = {
  /** Null when it cannot be had. */
  getFaceEnrollmentInfo: withHeadStart(
    orElse(null)(async () => (await StaffcardApi.getFaceEnrollmentInfo()).data),
  ),

  /** Fails on an answer that says neither yes nor no. */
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

  /** Fails on an answer that says neither yes nor no. */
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
