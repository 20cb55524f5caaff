import { isAxiosError } from 'axios'
import type { TextKey } from '@/i18n/textKeys'

/** Whether the server does not accept a request of this size. Sending the same files again cannot help. */
export const isTooLarge = (error: unknown) => isAxiosError(error) && error.response?.status === 413

/** The message for a failed upload. */
export const txWhyNotUploaded = (error: unknown): TextKey =>
  isTooLarge(error) ? 'copilot.project_file_too_large' : 'general.anErrorHasOccured'
