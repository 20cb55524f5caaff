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

test('places and online addresses are told apart', () => {
  expect(eventPlaces('Garden Room;https://teams.example/1;;Auditorium')).toEqual({
    rooms: ['Garden Room', 'Auditorium'],
    links: ['https://teams.example/1'],
  })
  expect(eventPlaces(undefined)).toEqual({ rooms: [], links: [] })
})
