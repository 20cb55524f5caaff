import { openUrl } from '@/platform/open-url'

/** Opens a `tel:` or `mailto:` URL. Does nothing if no app can handle it. */
export const openQuietly = (url: string) => void openUrl(url).catch(() => undefined)
