const KB = 1024
const MB = 1_048_576

/** Formats a file size. Returns an empty string if the size is unknown. */
export function formatFileSize(bytes?: number | null) {
  if (!bytes || bytes < 0) return ''
  if (bytes < KB) return `${bytes} B`
  return bytes < MB ? `${Math.round(bytes / KB)} KB` : `${(bytes / MB).toFixed(1)} MB`
}

/** Formats a duration as minutes and seconds, also above one hour. */
export function formatDuration(seconds?: number | null) {
  const whole = seconds && seconds > 0 && Number.isFinite(seconds) ? Math.floor(seconds) : 0
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`
}
