import { formatDuration, formatFileSize } from './fileFigures'

test.each([
  [undefined, ''],
  [0, ''],
  [1023, '1023 B'],
  [1024, '1 KB'],
  [1536, '2 KB'],
  [1_048_575, '1024 KB'],
  [1_048_576, '1.0 MB'],
  [5_242_880, '5.0 MB'],
])('%s bytes are %j', (bytes, text) => {
  expect(formatFileSize(bytes)).toBe(text)
})

test.each([
  [Number.NaN, '0:00'],
  [Number.POSITIVE_INFINITY, '0:00'],
  [5, '0:05'],
  [65.9, '1:05'],
  [3725, '62:05'],
])('%s seconds are %s', (seconds, text) => {
  expect(formatDuration(seconds)).toBe(text)
})
