import timezone from 'dayjs/plugin/timezone'
import { dayjs } from '@/i18n/dayjs'
import { formatDuration } from './eventDuration'
import { eventPlaces } from './eventPlaces'

const at = (minutes: number) => new Date(Date.UTC(2025, 4, 14) + minutes * 60_000)
const WORDS = { day: ' day', hour: 'hour', minute: ' mins' }

test.each([
  [26 * 60 + 5, "1d 2h05'", '1 day 2hour05 mins'],
  [90, "1h30'", '1hour30 mins'],
  [5, "05'", '05 mins'],
  [48 * 60, '2d ', '2 day '],
  [0.9, '', ''],
  [-90, '', ''],
])('%s minutes last "%s"', (minutes, short, inWords) => {
  expect(formatDuration(at(0), at(minutes))).toBe(short)
  expect(formatDuration(at(0), at(minutes), WORDS)).toBe(inWords)
})

test.each([
  ['2026-03-29 00:00', '2026-03-30 00:00', '1d '],
  ['2026-10-25 00:00', '2026-10-26 00:00', '1d '],
  ['2026-03-28 09:00', '2026-03-29 17:00', '1d 8h'],
  ['2026-03-29 01:00', '2026-03-29 04:00', '2h'],
])('where the clocks change, %s to %s is "%s"', (start, end, text) => {
  dayjs.extend(timezone)
  const inBerlin = (time: string) => dayjs.tz(time, 'Europe/Berlin')
  expect(formatDuration(inBerlin(start), inBerlin(end))).toBe(text)
})

test('a location text is split into rooms and meeting URLs', () => {
  expect(eventPlaces('Garden Room;https://teams.example/1;;Auditorium')).toEqual({
    rooms: ['Garden Room', 'Auditorium'],
    links: ['https://teams.example/1'],
  })
  expect(eventPlaces(undefined)).toEqual({ rooms: [], links: [] })
})
