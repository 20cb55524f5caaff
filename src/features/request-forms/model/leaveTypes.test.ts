import { followTypes, mapDescriptionLeaveType, PLACEHOLDER_TYPE } from './leaveTypes'

const type = (code: string, leaves_taken = 0) => ({ ...PLACEHOLDER_TYPE, code, leaves_taken })

test('followTypes keeps the chosen leave type with its new numbers, or returns the first one', () => {
  const types = [type('P'), type('RK', 3)]
  expect(followTypes(types, type('RK'))).toBe(types[1])
  expect(followTypes(types, type('WD'))).toBe(types[0])
  expect(followTypes(types)).toBe(types[0])
})

test.each([
  [{ unlimit: true, max_leaves: 4 }, 'Unlimited registration.'],
  [{ max_leaves: 4, total_leaves: 9 }, 'Maximum 4 days off registration. You have used 0/9 days'],
  [{ max_leaves: -1, total_leaves: 9, desc: -1 }, 'Up to 0 days'],
  [{ desc: '0' }, 'Up to 0 days'],
  [{}, ''],
  [{ total_leaves: 9, desc: '0' }, 'Your leave for this month is exhausted. You have used 0/9 days'],
])('a leave type with %j is described as: %s', (facts, text) => {
  expect(mapDescriptionLeaveType({ ...PLACEHOLDER_TYPE, ...facts }) ?? '').toContain(text)
})
