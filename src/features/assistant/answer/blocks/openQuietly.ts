import { openUrl } from '@/platform/open-url'

/** Calls or writes to somebody. Where no app can do that, nothing happens. */
export const openQuietly = (url: string) => void openUrl(url).catch(() => undefined)
