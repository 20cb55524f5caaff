import { dayjs } from '@/i18n/dayjs'
import { createBounds, endAfterStart } from './schedule'

// 2031-05-15 is a Thursday.
test.each([
  ['2031-05-15T09:10:40', '2031-05-15 10:10', '2031-05-15 23:59', 'general.weekend', '2031-05-18 10:10'],
  ['2031-05-15T23:30:00', '2031-05-16 00:30', '2031-05-16 23:59', 'general.nextWeekend', '2031-05-25 00:30'],
  ['2031-05-18T12:00:00', '2031-05-18 13:00', '2031-05-18 23:59', 'general.nextWeekend', '2031-05-25 13:00'],
])(
  'default dates and weekend suggestion of a form opened at %s',
  (opened, defaultStart, defaultEnd, label, date) => {
    const bounds = createBounds(dayjs(opened))
    expect(bounds).toMatchObject({ defaultStart, defaultEnd })
    expect(bounds.suggestions[2]).toEqual({ label, date })
  },
)

test.each([
  [
    'an end on the same day moves to the end of it',
    '2031-05-20 10:00',
    '2031-05-20 12:00',
    '2031-05-20 23:59',
  ],
  ['a later end stays', '2031-05-20 10:00', '2031-05-21 08:00', '2031-05-21 08:00'],
  [
    'a start in the last minute of a day moves the end to the next day',
    '2031-05-20 23:59',
    '2031-05-20 23:59',
    '2031-05-21 00:00',
  ],
])('%s', (_, start, end, expected) => {
  expect(endAfterStart(start, end, dayjs('2031-05-15T09:00'))).toBe(expected)
})
