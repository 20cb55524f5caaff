import { i18n } from '@/i18n/i18n'
import { formatDateMonthYearByAppLang, getRelativeChatTime } from './DateHelper'
import { NativeHelper } from './NativeHelper'

const now = new Date(2025, 4, 14, 8, 30, 20) // a Wednesday
const at = (day: number, hour = 0, minute = 0, year = 2025) => new Date(year, 4, day, hour, minute)
const ago = (seconds: number) => new Date(now.getTime() - seconds * 1000)

beforeAll(async () => {
  jest.useFakeTimers({ now })
  await i18n.changeLanguage('en')
})
afterAll(() => jest.useRealTimers())

test.each<[string, Parameters<typeof NativeHelper.formatEventTime>, string]>([
  ['today', [at(14, 9), at(14, 11)], 'Today 09:00 - 11:00'],
  ['today, times only', [at(14, 9), at(14, 11), true], '09:00 - 11:00'],
  ['over midnight', [at(14, 22), at(15, 1)], 'Today 22:00 - 01:00'],
  ['tomorrow', [at(15, 9), at(15, 10)], 'Tomorrow  09:00 - 10:00'],
  ['two days', [at(20, 9), at(22, 9)], 'Tue, May 20 , 09:00 - Thu, May 22 , 09:00'],
  ['no known end', [at(14, 9), undefined], 'Today 09:00'],
  ['a year', [at(20, 9), at(20, 9, 0, 2026)], 'Tue, May 20 2025, 09:00 - Wed, May 20 2026, 09:00'],
])('event time: %s', (_, args, expected) => {
  expect(NativeHelper.formatEventTime(...args)).toBe(expected)
})

test('an event is ongoing between start and end, and ended after the minute of its end', () => {
  expect(NativeHelper.isOnGoingEvent(ago(1), ago(-1))).toBe(true)
  expect(NativeHelper.isOnGoingEvent(now, ago(-1))).toBe(false)
  expect(NativeHelper.isEndedEvent(at(14, 8, 30))).toBe(false)
  expect(NativeHelper.isEndedEvent(at(14, 8, 29))).toBe(true)
  expect(NativeHelper.isToday(at(14, 23))).toBe(true)
  expect(NativeHelper.isToday(at(15))).toBe(false)
})

test.each([
  [at(13), '1 day'],
  [at(14), '0 days'],
  [at(9, 0, 0, 2023), '2 years and 6 days'],
  ['not a date', 'N/A'],
])('the age since %s is %s', (date, expected) => {
  expect(NativeHelper.getCountDate(date)).toBe(expected)
})

test.each([
  ['https://meet.google.com/x', 'Google Meet', true],
  ['https://us02.zoom.us/j/1', 'Zoom', true],
  ['https://TEAMS.vn', 'https://TEAMS.vn', false],
  [undefined, '', false],
])('the platform of %s is %s', (url, name, isLink) => {
  expect(NativeHelper.getMeetingPlatformFromUrl(url)).toBe(name)
  expect(NativeHelper.isMeetingLink(url)).toBe(isLink)
})

test.each([
  [-60, 'now'],
  [59, 'now'],
  [60, '1m'],
  [3599, '59m'],
  [3600, '1h'],
  [86399, '23h'],
  [86400, '1d'],
])('%i seconds ago reads %s', (seconds, expected) => {
  expect(getRelativeChatTime(ago(seconds), 'now')).toBe(expected)
})

test('formatDateMonthYearByAppLang formats a date in the given language', () => {
  expect(formatDateMonthYearByAppLang(at(14), 'zh_cn')).toBe('2025年5月14日')
  expect(formatDateMonthYearByAppLang(at(14), 'en')).toBe('May 14, 2025')
})
