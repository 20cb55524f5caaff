import { type ExpirationDates, expirationSentence } from './expirationSentence'

const NOW = '2026-03-10T10:00:00'
const onPost = { isFeedScreen: true, isPublished: true }
const start = '2026-03-20T08:30:00'
const end = '2026-03-25T18:00:00'
const START = 'Mar 20, 2026 8:30 AM'
const END = 'Mar 25, 2026 6:00 PM'

beforeAll(() => void jest.useFakeTimers().setSystemTime(new Date(NOW)))
afterAll(() => void jest.useRealTimers())

test.each<[string, ExpirationDates, string, string[], string]>([
  [
    'ends today',
    { ...onPost, end: '2026-03-10T18:00:00' },
    'This post will expire Today at 6:00 PM',
    ['Today at 6:00 PM'],
    'warning',
  ],
  [
    'ends tomorrow',
    { ...onPost, end: '2026-03-11T09:00:00' },
    'This post will expire Tomorrow at 9:00 AM',
    ['Tomorrow at 9:00 AM'],
    'warning',
  ],
  ['ends later', { ...onPost, end }, `This post will expire after ${END}`, [END], 'border'],
  [
    'ended an hour ago',
    { ...onPost, end: '2026-03-10T09:00:00' },
    'This post has expired',
    ['Expired'],
    'error',
  ],
  [
    'waits for its start',
    { isFeedScreen: true, start, end },
    `This post will be published on ${START}`,
    [START],
    'border',
  ],
  ['is written with an end', { end }, `Expires after ${END}`, [END], 'border'],
  [
    'is written with both dates',
    { start, end },
    `Publishes at ${START}. Expires after ${END}`,
    [START, END],
    'border',
  ],
])('a post that %s', (_, dates, text, boldWords, tone) => {
  expect(expirationSentence(dates)).toEqual({ text, boldWords, tone })
})
