import type { Context } from 'hono'
import { type AppEnv, bodyOf, data, type Routes } from '../../backend'
import { store } from '../../routes/upload'
import { cancelRequest, whenDecided } from '../work/requests'
import { whenSeeded } from '../work/seed'
import {
  APPROVED,
  allFaces,
  approve,
  type Enrolment,
  enrol,
  enrolmentOf,
  fileFirstEnrolments,
  forget,
  WAITING,
} from './enrolments'

const QUIBO = '/features/v1/quibo'
const PARKING = '/integration/api/enroll/parking'

const REFUSALS = {
  115: 'Not exist user in database',
  133: 'Invalid skewed face',
  134: 'Invalid masked face',
  135: 'Invalid check type',
  139: 'Cannot detect face',
  // The app has no text for this code.
  147: 'Frame skipped',
}
type Code = keyof typeof REFUSALS

/** The first frame of these kinds is always rejected, because few people hold the right pose at once. */
const FIRST_FRAMES: Record<string, Code> = { skewed: 133, masked: 134, parking: 147 }

const PNG = [0x89, 0x50, 0x4e, 0x47]

const refuseFrame = (c: Context, code: Code) =>
  c.json({ error: { code, messageEn: REFUSALS[code], messageEN: REFUSALS[code] } })

export const staffCardRoutes: Routes = (app, backend) => {
  const mine = (c: Context<AppEnv>) => enrolmentOf(backend, c.get('user'))

  /** Checks the uploaded frame. Returns its URL, or the error code if it is rejected. */
  async function look(c: Context<AppEnv>, { looks }: Enrolment, kind: string): Promise<string | Code> {
    const form = await c.req.formData().catch(() => undefined)
    const image = form?.get('image')
    const count = looks.get(kind) ?? 0
    looks.set(kind, count + 1)
    if (!image || typeof image === 'string') return 139
    if (count === 0 && FIRST_FRAMES[kind]) return FIRST_FRAMES[kind]
    const { url, bytes } = await store(image, backend)
    return PNG.every((byte, i) => bytes[i] === byte) ? url : 139
  }

  function forgetAttempt({ passed, looks }: Enrolment) {
    passed.clear()
    looks.clear()
  }

  whenSeeded(backend, () => fileFirstEnrolments(backend))
  whenDecided(backend, 'FaceID', ({ task, outcome }) => {
    const face = allFaces(backend).find((each) => each.task === task)
    if (face) (outcome === 'approved' ? approve : forget)(face)
  })

  app.post(`${QUIBO}/enrollExist`, (c) => {
    const user = c.get('user')
    const { bare, masked } = mine(c)
    return data(c, {
      status: bare.status,
      approver: user.lineManagerName ?? undefined,
      approverDomain: user.lineManagerDomain ?? undefined,
      enrollDate: bare.enrollDate,
      approvedDate: bare.approvedDate,
      statusMasked: masked.status,
      enrollDateMask: masked.enrollDate,
      approvedDateMask: masked.approvedDate,
    })
  })

  app.post(`${QUIBO}/checkUser`, async (c) => {
    const enrolment = mine(c)
    const kind = (await c.req.formData().catch(() => undefined))?.get('type')
    if (kind !== 'frontal' && kind !== 'skewed') return refuseFrame(c, 135)
    const result = await look(c, enrolment, kind)
    if (typeof result === 'number') return refuseFrame(c, result)
    enrolment.passed.set(kind, result)
    return data(c, { type: kind })
  })

  app.post(`${QUIBO}/enroll/`, (c) => {
    const enrolment = mine(c)
    const pictures = [...enrolment.passed.values()]
    if (pictures.length < 2 || enrolment.bare.status !== 0) return data(c, { status: 'failed' })
    enrol(backend, c.get('user'), enrolment.bare, pictures)
    forgetAttempt(enrolment)
    return data(c, { status: 'success' })
  })

  app.post(`${QUIBO}/enrollOnlyMask`, async (c) => {
    const enrolment = mine(c)
    if (enrolment.bare.status !== APPROVED) return refuseFrame(c, 115)
    const result = await look(c, enrolment, 'masked')
    if (typeof result === 'number') return refuseFrame(c, result)
    enrol(backend, c.get('user'), enrolment.masked, [result])
    forgetAttempt(enrolment)
    return data(c, { status: 'success' })
  })

  app.post(`${QUIBO}/putSessionFail`, (c) => {
    mine(c).passed.clear()
    return data(c, 'success')
  })

  app.post(`${QUIBO}/cancel`, (c) => {
    const { task, status } = mine(c).bare
    const isCancelled = status === WAITING && Boolean(task && cancelRequest(backend, task))
    return data(c, isCancelled ? 'success' : 'nothing to cancel')
  })

  app.post(`${QUIBO}/removeEnroll`, (c) => {
    const { bare, masked } = mine(c)
    if (bare.status !== APPROVED) return data(c, 'nothing to remove')
    if (masked.task) cancelRequest(backend, masked.task)
    forget(bare)
    forget(masked)
    return data(c, 'success')
  })

  app.post(`${QUIBO}/verifyFace`, async (c) => {
    const enrolment = mine(c)
    const result = await look(c, enrolment, 'parking')
    if (typeof result === 'number') return refuseFrame(c, result)
    enrolment.parkingFaces.push(result)
    return data(c, { url: result })
  })

  app.get(`${PARKING}/checkEnrolledParkingFace`, (c) => data(c, mine(c).isAtParkingGate))

  app.post(`${PARKING}/faceRecognition`, async (c) => {
    const { urlFaceID = '' } = await bodyOf<{ urlFaceID: string }>(c)
    const enrolment = mine(c)
    if (!enrolment.parkingFaces.includes(urlFaceID)) return refuseFrame(c, 139)
    enrolment.isAtParkingGate = true
    return data(c, { status: 'success' })
  })
}
