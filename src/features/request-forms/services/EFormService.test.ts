import { apiClient } from '@/foundation/http/apiClient'
import { EFormService } from './EFormService'

const get = jest.spyOn(apiClient, 'get')
const answer = (data: unknown) => ({ data, status: 200, statusText: 'Success' }) as never

const type = { code: 'P', leaves_taken: 12, total_leaves: 12 }

test('getLeaveTypeList returns only leave types that have days left and a translated name', async () => {
  get.mockResolvedValue(
    answer([
      {
        data: [
          type,
          { ...type, unlimit: true },
          { ...type, leaves_taken: 13 },
          { code: 'RK' },
          { ...type, code: 'XYZ', leaves_taken: 0 },
          { ...type, leaves_taken: 0, max_leaves: 5 },
        ],
      },
    ]),
  )
  const offered = await EFormService.getLeaveTypeList()
  expect(offered.map(({ unlimit, leaves_taken, desc }) => [unlimit, leaves_taken, desc])).toEqual([
    [true, 12, '0'],
    [false, 13, '0'],
    [false, 0, 5],
  ])
  get.mockRejectedValue(new Error('offline'))
  expect(await EFormService.getLeaveTypeList()).toEqual([])
})

const EXISTS = 'This day off has already been registered. Please choose a different date'
const WRONG = 'Something wrong, please try again.'

test.each([
  ['only the prefix and a warning', { message: 'No Content-', warning_msg: 'Closed' }, 'Closed'],
  ['only the prefix', { message: 'No Content-' }, WRONG],
  ['no message at all', { warning_msg: ' Ask \u200b HR ' }, 'Ask HR'],
  ['a known sentence with odd blanks', { message: 'No Content-Ngày này đã\u00a0được  đăng ký' }, EXISTS],
  ['a known sentence, decomposed', { message: 'Ngày này đã được đăng ký'.normalize('NFD') }, EXISTS],
  ['an unknown sentence', { message: 'No Content-Too\u00a0 early', warning_msg: 'Closed' }, 'Too early'],
])('getSchedule returns the reason for a schedule without days: %s', async (_, reason, errorMessage) => {
  get.mockResolvedValue(answer([{ data: [], ...reason }]))
  const schedule = await EFormService.getSchedule({ leaveTypeCode: 'P', fromDate: '', toDate: '' })
  expect(schedule.data).toEqual({})
  expect(schedule.errorMessage).toContain(errorMessage)
})

test('the request bodies for leave, work from home and returned assets', async () => {
  const post = jest.spyOn(apiClient, 'post').mockResolvedValue(answer({ id: 1 }))
  const holidays = [{ '2025-03-03': 'full' }]
  const range = { fromDate: '2025-03-03', toDate: '2025-03-04' }
  const leave = { leaveTypeCode: 'P', ...range, holidays, reason: 'Sickness, Other', description: '' }
  const asset = { id: 'AS-1', modelId: 7, displayName: 'Laptop', typeName: 'Computer' }
  await EFormService.submitLeaveRequest(leave)
  await EFormService.submitLeaveRequest({ ...leave, leaveTypeCode: 'WH', description: 'Flu' })
  await EFormService.submitWFHRequest({ ...range, holidays, reason: 'Other', description: 'Plumber' })
  const reason = { id: 1, type: 'Broken' }
  await EFormService.submitReturnAssetRequest({ assets: [asset], note: 'Old', reason })
  expect(await EFormService.submitTransferAssetRequest({ assets: [asset], note: '', reason })).toBe(false)

  expect(post.mock.calls.map(([path, body]) => [path.split('/').pop(), JSON.stringify(body)])).toEqual([
    [
      'leaveRegister',
      JSON.stringify({ leaveTypeCode: 'P', ...range, holidays, description: 'Sickness, Other' }),
    ],
    [
      'workFromHomeRegister',
      '{"description":"Sickness, Other, Flu","toDate":"2025-03-04","fromDate":"2025-03-03","holidays":[{"2025-03-03":"full"}]}',
    ],
    [
      'workFromHomeRegister',
      JSON.stringify({ ...range, holidays, reason: 'Other', description: 'Other, Plumber' }),
    ],
    [
      'return',
      '{"note":"Broken, Old","listAssets":[{"AssetModel":"Laptop","AssetModelID":"7","AssetName":"AS-1","AssetType":"Computer"}]}',
    ],
  ])
  post.mockResolvedValue(answer(null))
  await expect(EFormService.submitLeaveRequest(leave)).rejects.toThrow('create leave request failed')
  post.mockResolvedValue(answer({ data: false }))
  await expect(EFormService.submitLeaveRequest(leave)).rejects.toThrow('create request failed')
  await expect(EFormService.submitWFHRequest(leave)).rejects.toThrow('create request failed')
  const lost = EFormService.submitLostAssetRequest({ assets: [asset], note: '' })
  await expect(lost).rejects.toThrow('create request failed')
})
