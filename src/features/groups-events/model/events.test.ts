import { dayjs } from '@/i18n/dayjs'
import { monthOfMost } from './createDayStrip'
import type { EventDetail } from './EventDetail'
import { withAnswer } from './eventAnswers'
import { getEventStatus } from './getEventStatus'
import { isMapLink } from './isMapLink'

jest.mock('@/platform/build-constants', () => ({
  buildConstants: { MAP_SHORT_LINK_PREFIX: 'https://maps.example/maps' },
}))

afterEach(() => jest.useRealTimers())

test.each([
  ['10:50', '09:00', '10:10', false, 'Ongoing'],
  ['11:00', '09:00', '10:10', false, 'Passed'],
  ['10:05', '10:55', '12:00', false, 'Ongoing'],
  ['09:59', '10:55', '12:00', false, 'InComing'],
  ['09:59', '10:55', '12:00', true, 'Cancelled'],
  ['09:59', '09:00', '', false, 'Ongoing'],
  ['10:00', '09:00', '', false, 'Passed'],
])('at %s an event from %s to %s reads as %s %s', (now, start, end, isCancelled, expected) => {
  const at = (time: string) => `2025-05-14T${time}:00`
  jest.useFakeTimers({ now: new Date(at(now)) })
  expect(getEventStatus({ isCancelled, startEvent: at(start), endEvent: end && at(end) })).toBe(expected)
})

test.each([
  ['https://maps.example/maps/8kd', true],
  ['https://maps.example/place/@10.78,106.70,17z', true],
  ['https://maps.example/place/@51.50,-0.08,17z', true],
  ['https://maps.example/place/@1,1,9z/data=!3d51.50!4d-0.08', true],
  ['https://maps.example/place/@-33.86,151.2,17z', true],
  ['https://maps.example/place/data=!3d0!4d0', false],
  ['https://maps.example/place/', false],
])('%s leads to a place: %s', (address, expected) => expect(isMapLink(address)).toBe(expected))

test('monthOfMost returns the month with the most days, or the lower number on a tie', () => {
  const days = (from: string, count: number) =>
    Array.from({ length: count }, (_, i) => dayjs(from).add(i, 'day'))
  expect(monthOfMost(days('2025-12-28', 7))).toBe(11)
  expect(monthOfMost(days('2025-12-29', 6))).toBe(0)
  expect(monthOfMost([])).toBeUndefined()
})

test('withAnswer changes the status of one attendee or adds a person who was not invited', () => {
  const people = [
    { userId: '1', domain: 'linh', displayName: 'Linh', status: 'none' },
    { userId: '2', domain: 'mai', displayName: 'Mai', status: 'none' },
  ]
  const event = { attendees: people } as EventDetail
  expect(withAnswer(event, people[1], 'accepted').attendees).toEqual([
    people[0],
    { ...people[1], status: 'accepted' },
  ])
  const guest = { userId: '3', domain: 'james', displayName: 'James' }
  expect(withAnswer(event, guest, 'declined').attendees).toEqual([
    ...people,
    { ...guest, status: 'declined' },
  ])
})
