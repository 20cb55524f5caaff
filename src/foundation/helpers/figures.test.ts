import * as figures from './figures'

test.each<[keyof typeof figures, unknown[], string]>([
  ['formatFileSize', [undefined], 'N/A'],
  ['formatFileSize', [Number.NaN], 'N/A'],
  ['formatFileSize', [0], '0 B'],
  ['formatFileSize', [1023], '1023 B'],
  ['formatFileSize', [1024], '1.00 KB'],
  ['formatFileSize', [1048576], '1.00 MB'],
  ['formatFileSize', [500, { minKB: true }], '0.49 KB'],
  ['formatThousandSeparator', [0], '0'],
  ['formatThousandSeparator', [-1234567], '-1.234.567'],
  ['formatThousandSeparator', [1234567.891], '1.234.567,891'],
  ['formatThousandSeparator', ['2400000.5', ','], '2,400,000.5'],
  ['formatThousandSeparator', ['1.500'], '1.500'],
  ['hexColorWithOpacity', ['#fff', 0.5], 'rgba(255,255,255,0.5)'],
  ['hexColorWithOpacity', ['#F05a22', 1], 'rgba(240,90,34,1)'],
  ['hexColorWithOpacity', ['#11223344', 1], '#11223344'],
  ['nearestNormalAspectRatio', [1920, 1080], '9:5'],
  ['nearestNormalAspectRatio', [1920, 1080, -1], '7:4'],
  ['nearestNormalAspectRatio', [100, 1], '1:1'],
  ['nearestNormalAspectRatio', [100, 1, 0], '10:1'],
  ['nearestNormalAspectRatio', [1, 100], '1:10'],
  ['nearestNormalAspectRatio', [4, 6], '2:3'],
  ['convertStringToDuration', ['65.9'], '01:05'],
  ['convertStringToDuration', ['3725'], '62:05'],
  ['convertStringToDuration', ['live'], 'live'],
  ['convertStringToDuration', [''], ''],
])('%s of %j is %s', (name, args, expected) => {
  const operation = { ...figures }[name] as (...args: unknown[]) => unknown
  expect(operation(...args)).toBe(expected)
})
