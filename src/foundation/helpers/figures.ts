const KB = 1024
const MB = KB * KB

export function formatFileSize(bytes?: number | null, options: { minKB?: boolean } = {}): string {
  if (bytes === undefined || bytes === null || Number.isNaN(Number(bytes))) return 'N/A'
  if (bytes >= MB) return `${(bytes / MB).toFixed(2)} MB`
  if (bytes >= KB || options.minKB) return `${(bytes / KB).toFixed(2)} KB`
  return `${bytes} B`
}

/** Rounds to two decimals, because sums of decimals have floating-point errors. */
export const inHundredths = (amount: number) => Math.round(amount * 100) / 100

/** Groups the digits of an amount the Vietnamese way: 1234567.5 becomes 1.234.567,5. */
export function formatThousandSeparator(value: number | string, separator = '.'): string {
  const text = String(value)
  const group = (digits: string) => digits.replace(/\B(?=(?:\d{3})+(?!\d))/g, () => separator)
  const [, whole, decimals] = /^(-?\d+)\.(\d+)$/.exec(text) ?? []
  const isGroupedText = typeof value === 'string' && /^-?\d{1,3}\.\d{3}$/.test(text)
  if (!decimals || isGroupedText) return group(text)
  return group(whole) + (separator === ',' ? '.' : ',') + decimals
}

export function hexColorWithOpacity(color: string, opacity: number): string {
  if (!/^#(?:[\da-f]{3}|[\da-f]{6})$/i.test(color)) return color
  const digits = color.length === 4 ? color.replace(/[\da-f]/gi, '$&$&') : color
  const channels = [1, 3, 5].map((start) => Number.parseInt(digits.slice(start, start + 2), 16))
  return `rgba(${[...channels, opacity].join(',')})`
}

const ratios = new Map<number, string>()
for (let a = 1; a <= 10; a++) {
  for (let b = 1; b <= 10; b++) if (!ratios.has(a / b)) ratios.set(a / b, `${a}:${b}`)
}

/**
 * The nearest aspect ratio of whole numbers up to 10. A positive `direction` considers only ratios at least
 * as wide as the picture, a negative one only ratios at most as wide, 0 all of them. Returns 1:1 if none of
 * them is closer.
 */
export function nearestNormalAspectRatio(width: number, height: number, direction = 1): string {
  const target = width / height
  let best = 1
  for (const ratio of ratios.keys()) {
    const isAllowed = direction === 0 || (direction < 0 ? ratio <= target : ratio >= target)
    if (isAllowed && Math.abs(ratio - target) < Math.abs(best - target)) best = ratio
  }
  return ratios.get(best)!
}

/** Formats as mm:ss without hours: 3725 seconds become 62:05. */
export function formatDuration(seconds: number) {
  const whole = Math.max(0, Math.floor(seconds))
  const twoDigits = (value: number) => String(value).padStart(2, '0')
  return `${twoDigits(Math.floor(whole / 60))}:${twoDigits(whole % 60)}`
}

/** Formats a number of seconds that is given as text. Returns text that is not a number unchanged. */
export const convertStringToDuration = (text: string) =>
  text === '' || !Number.isFinite(Number(text)) ? text : formatDuration(Number(text))
