import { WorkServices } from '@/features/work'
import { StaffCardServices } from '../services/StaffCardServices'
import { EnrollmentStatus } from './EnrollmentStatus'
import { createFaceEnrollmentParkingStore } from './FaceEnrollmentParkingStore'
import { createFaceEnrollmentStore, type EnrollmentType } from './FaceEnrollmentStore'

jest.mock('@/platform/haptics', () => ({ playHaptic: jest.fn() }))

const passed = { status: true } as const
const refused = (code: number) => ({ status: false, error: { code, message: '' } }) as const
const face = { x: 0, y: 0, width: 100, height: 100 }
const frame = { ...face, uri: 'blob:frame' }

const verify = jest.spyOn(StaffCardServices, 'verifyUserFace')
const enrol = jest.spyOn(StaffCardServices, 'enrollFaceId')
const enrolMasked = jest.spyOn(StaffCardServices, 'enrollMaskedFaceId')
const verifyParking = jest.spyOn(WorkServices, 'verifyParkingFace')
const enrolParking = jest.spyOn(WorkServices, 'enrollParkingFace')
const calls = () =>
  [verify, enrol, enrolMasked, verifyParking, enrolParking].reduce(
    (sum, { mock }) => sum + mock.calls.length,
    0,
  )

const wait = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds)

/** A camera that has been open for long enough to take frames. */
function open(type: EnrollmentType = 'normal') {
  const store = createFaceEnrollmentStore().create()
  store.setEnrollmentType(type)
  store.setProcessStatus('ready')
  return store
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  verify.mockResolvedValue(passed)
  enrol.mockResolvedValue(true)
  enrolMasked.mockResolvedValue(passed)
  verifyParking.mockResolvedValue({ status: true, data: { url: 'kept' } })
  enrolParking.mockResolvedValue(true)
})
afterEach(() => jest.useRealTimers())

test('enrols an unmasked face after a frontal and a turned frame have been verified', async () => {
  const store = open()
  void store.handleFaceData(face, false)
  expect(store).toMatchObject({ processStatus: 'verifying', enrollmentStep: 'stabilize' })
  void store.handleFaceData(face, true) // ignored while the first one is being processed
  await wait(1000)
  expect(store).toMatchObject({ processStatus: 'ready', enrollmentStep: 'stabilize' })

  void store.handleFaceData(face, true)
  expect(store).toMatchObject({ processStatus: 'verifying', enrollmentStep: 'frontal' })
  await wait(1999)
  expect(store.processStatus).toBe('verifying')
  await wait(1)

  void store.handleFaceData(face, false) // the picture could not be taken
  await wait(1000)
  expect(calls()).toBe(0)

  verify.mockResolvedValueOnce(refused(132))
  void store.handleFaceData(frame, false)
  expect(store.processStatus).toBe('loading')
  await wait(0)
  expect(store).toMatchObject({ processStatus: 'verifying', errorCode: 132, enrollmentStep: 'frontal' })
  verify.mockRejectedValueOnce(new SyntaxError())
  await wait(1000)
  void store.handleFaceData(frame, true)
  await wait(999)
  expect(store).toMatchObject({ processStatus: 'loading', errorCode: 132 })
  await wait(1)

  void store.handleFaceData(frame, true)
  await wait(0)
  expect(store).toMatchObject({ processStatus: 'verified', errorCode: 0, enrollmentStep: 'frontal' })
  await wait(300)
  expect(store).toMatchObject({ processStatus: 'verifying', enrollmentStep: 'skewed' })
  await wait(2000)
  void store.handleFaceData(frame, true)
  await wait(1499)
  expect(enrol).not.toHaveBeenCalled()
  await wait(1)
  expect(store).toMatchObject({ processStatus: 'success', enrollmentStep: 'skewed' })
  expect(store.enrollmentStatus).toBe(EnrollmentStatus.Verifying)
  expect(verify.mock.calls.map(([{ type }]) => type)).toEqual(['frontal', 'frontal', 'frontal', 'skewed'])
})

test.each([
  ['taken', passed, 'success', 0],
  ['refused for this frame', refused(128), 'ready', 128],
  ['refused for good', refused(158), 'error', 0],
  ['lost', refused(145), 'error', 0],
])(
  'sets the status and error code after a masked face is %s',
  async (_, result, processStatus, errorCode) => {
    enrolMasked.mockResolvedValue(result)
    const store = open('masked')
    void store.handleFaceData(face, true)
    expect(store.enrollmentStep).toBe('masked')
    await wait(2000)
    void store.handleFaceData(frame, true)
    await wait(1000)
    expect(store).toMatchObject({ processStatus, errorCode })
    expect(store.labelMaskStatus).toBe(processStatus === 'success' ? 'Verifying' : 'NotEnrolled')
  },
)

test('shows an error of the face detector at once, without delaying the next step', async () => {
  const store = open()
  store.updateErrorCode(105)
  expect(store).toMatchObject({ processStatus: 'ready', errorCode: 105 })
  await wait(500)
  void store.handleFaceData(face, true)
  await wait(600) // the detector's delay is over, that of the new step is not
  expect(store).toMatchObject({ processStatus: 'verifying', enrollmentStep: 'frontal', errorCode: 105 })
})

test('the parking enrolment verifies one frame and sends the url of its picture', async () => {
  const store = createFaceEnrollmentParkingStore().create()
  store.setProcessStatus('ready')
  void store.handleFaceData(face, true)
  await wait(2000)
  verifyParking.mockResolvedValueOnce({ status: true, data: {} })
  enrolParking.mockResolvedValueOnce(false)
  void store.handleFaceData(frame, true)
  await wait(300)
  await wait(0)
  expect(enrolParking).toHaveBeenLastCalledWith({ urlFaceID: '' })
  expect(store.processStatus).toBe('error')
  store.setProcessStatus('ready')
  void store.handleFaceData(frame, true)
  await wait(300)
  await wait(0)
  expect(enrolParking).toHaveBeenLastCalledWith({ urlFaceID: 'kept' })
  expect(store.processStatus).toBe('success')
})

// Milliseconds after the first detected face. A new frame arrives every 10 ms.
test.each([0, 1000, 2000, 2100, 2300, 3000, 4300, 4500, 5800])(
  'a camera that is closed after %i ms sends no more requests and leaves the store reset',
  async (time) => {
    const later = <Result>(result: Result) =>
      new Promise<Result>((resolve) => setTimeout(resolve, 50, result))
    verify.mockImplementation(() => later(passed))
    enrol.mockImplementation(() => later(true))
    const store = open()
    const film = setInterval(() => void store.handleFaceData(frame, true), 10)
    void store.handleFaceData(frame, true)
    await wait(time)
    clearInterval(film)
    store.resetFaceEnrollmentProcess()
    const asked = calls()
    await wait(10_000)
    expect(calls()).toBe(asked)
    expect(store).toMatchObject({ processStatus: 'initial', enrollmentStep: 'stabilize', errorCode: 0 })
  },
)

test.each([
  ['is cancelled, and the status is loaded again', false],
  ['is not cancelled if the user has started another one', true],
])('an enrolment that was pending when its camera was closed %s', async (_, isAnew) => {
  const cancel = jest.spyOn(StaffCardServices, 'cancelFaceId').mockResolvedValue(true)
  const read = jest
    .spyOn(StaffCardServices, 'getFaceEnrollmentInfo')
    .mockImplementation(async () => ({ status: cancel.mock.calls.length ? 0 : 2 }))
  let answer = (_isDone: boolean) => {}
  enrol.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  const store = open()
  void store.enrollFaceId()
  store.resetFaceEnrollmentProcess()
  if (isAnew) void store.enrollFaceId()
  await wait(0)
  answer(true)
  await wait(0)
  expect(cancel).toHaveBeenCalledTimes(isAnew ? 0 : 1)
  expect(store).toMatchObject({
    processStatus: isAnew ? 'success' : 'initial',
    isStatusKnown: true,
    enrollmentStatus: isAnew ? 2 : 0,
  })
  cancel.mockRestore()
  read.mockRestore()
})

test.each([
  ['a removal', 'cancelOrRemoveFaceId', EnrollmentStatus.Activated, EnrollmentStatus.NotEnrolled],
  ['an enrolment', 'enrollFaceId', EnrollmentStatus.NotEnrolled, EnrollmentStatus.Verifying],
] as const)(
  'a status that was requested before %s does not replace the new one',
  async (_, change, before, after) => {
    let answer = (_info: { status: number }) => {}
    const read = jest
      .spyOn(StaffCardServices, 'getFaceEnrollmentInfo')
      .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
    const remove = jest.spyOn(StaffCardServices, 'removeFaceId').mockResolvedValueOnce(true)
    const store = createFaceEnrollmentStore().create({ enrollmentStatus: before })
    void store.fetchEnrollData()
    void store[change]()
    await wait(0)
    expect(store.enrollmentStatus).toBe(after)
    answer({ status: before })
    await wait(0)
    expect(store).toMatchObject({ enrollmentStatus: after, isFetchingEnroll: false, isStatusKnown: true })
    read.mockRestore()
    remove.mockRestore()
  },
)
