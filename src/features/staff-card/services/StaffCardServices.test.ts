import { WorkServices } from '@/features/work'
import { AppError } from '@/foundation/http/AppError'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { StaffcardApi } from '../api/StaffcardApi'
import { createFaceEnrollmentStore } from '../model/FaceEnrollmentStore'
import { StaffCardServices } from './StaffCardServices'

const QUIBO = '/features/v1/quibo'
const backend = withLocalBackend()
const path = `data:image/png;base64,${btoa('\x89PNG face')}`
const show = (type: string) =>
  StaffCardServices.verifyUserFace({ image: { path, name: 'verify-user.png' }, type })
const showMasked = () => StaffCardServices.enrollMaskedFaceId({ path, name: 'enroll-mask.png' })
const refusedWith = (code: number) => ({ status: false, error: { code, message: expect.any(String) } })
const reports = async () => (await backend.requests(`${QUIBO}/putSessionFail`)).length
const until = async (holds: () => Promise<boolean>) => {
  while (!(await holds())) await new Promise((resolve) => setTimeout(resolve, 5))
}

/** The approver answers the newest request of this kind. */
async function decide(answer: 'approveTask' | 'rejectTask', approver: string) {
  await backend.signIn(approver)
  const page = await WorkServices.getTaskList({ status: 'open', page: 0, pageSize: 100 } as never)
  const task = page?.data.find(({ title }) => /face/i.test(title ?? ''))
  expect(await WorkServices[answer]({ taskId: Number(task?.id), note: '' } as never)).toBe(true)
}

test('enrols a face from two frames, and with a mask only after approval, also if responses are lost', async () => {
  await backend.signIn('khoa.le')
  expect(await StaffCardServices.enrollFaceId()).toBe(false)
  expect(await show('frontal')).toEqual({ status: true })
  expect(await show('skewed')).toEqual(refusedWith(133))
  expect(await show('skewed')).toEqual({ status: true })
  // "lost": the server handles the request, but its response is lost.
  await backend.fail({ path: `${QUIBO}/enroll/`, kind: 'lost', times: 1 })
  expect(await StaffCardServices.enrollFaceId()).toBe(true)
  expect(await StaffCardServices.getFaceEnrollmentInfo()).toMatchObject({
    status: 2,
    approverDomain: 'mai.tran',
  })
  expect(await showMasked()).toEqual(refusedWith(115))

  await decide('approveTask', 'mai.tran')
  await backend.signIn('khoa.le')
  expect(await StaffCardServices.getFaceEnrollmentInfo()).toMatchObject({ status: 1, statusMasked: 0 })
  await showMasked()
  await backend.fail({ path: `${QUIBO}/enrollOnlyMask`, kind: 'lost', times: 1 })
  expect(await showMasked()).toEqual({ status: true })

  const store = createFaceEnrollmentStore().create()
  await Promise.all([store.fetchEnrollData(), store.fetchEnrollData()])
  expect(store).toMatchObject({ isEnrolled: true, labelMaskStatus: 'Verifying', isStatusKnown: true })
  await backend.fail({ path: `${QUIBO}/removeEnroll`, kind: 'lost', times: 1 })
  expect(await store.cancelOrRemoveFaceId()).toBe(true)
  expect(store).toMatchObject({ enrollmentStatus: 0, enrollDate: null, approver: 'Mai Trần' })
  expect(await StaffCardServices.getFaceEnrollmentInfo()).toMatchObject({ status: 0, statusMasked: 0 })
  expect(await store.cancelOrRemoveFaceId()).toBe(false)

  // The next user must not see the enrolment of the previous one.
  const late = store.fetchEnrollData()
  store.resetStore()
  await late
  expect(store).toMatchObject({ approver: null, statusMasked: 0, isStatusKnown: false })
})

test('an enrolment that the approver has rejected counts as not enrolled', async () => {
  await backend.signIn('yating.lin')
  expect(await StaffCardServices.getFaceEnrollmentInfo()).toMatchObject({ status: 2 })
  await decide('rejectTask', 'mai.tran')
  await backend.signIn('yating.lin')
  expect(await StaffCardServices.getFaceEnrollmentInfo()).toMatchObject({ status: 0 })
})

test('failed requests count as rejected, and a failed enrolment is reported to the server', async () => {
  await backend.signIn('khoa.le')
  await backend.fail({ path: QUIBO, kind: 500 })
  expect(await show('frontal')).toEqual(refusedWith(145))
  expect(await reports()).toBe(0)
  expect(await showMasked()).toEqual(refusedWith(145))
  expect(await StaffCardServices.enrollFaceId()).toBe(false)
  await until(async () => (await reports()) === 2)
  expect(await StaffCardServices.getFaceEnrollmentInfo()).toBeNull()
  expect(await StaffCardServices.cancelFaceId()).toBe(false)
})

test('throws on a response that is neither a success nor a valid error', async () => {
  for (const name of ['verifyUserFace', 'enrollMaskedFaceId'] as const)
    jest.spyOn(StaffcardApi, name).mockRejectedValueOnce(new AppError(''))
  await expect(show('frontal')).rejects.toThrow()
  await expect(showMasked()).rejects.toThrow()
})
