import { SUPPORT_FILE_TYPES } from '@/foundation/constants/AppConstants'

/** Of one question; failed attachments count. */
export const MAX_ATTACHMENTS = 10
/** Sent and waiting ones together; failed attachments don't count. */
export const MAX_CONVERSATION_ATTACHMENTS = 25

export const AUDIO_MIME_PREFIX = 'audio/'
export const VIDEO_MIME_PREFIX = 'video/'
/** Of whatever is neither sound nor video. */
export const MAX_FILE_SIZE_BYTES = 5_242_880
export const MAX_AUDIO_FILE_SIZE_BYTES = 26_214_400
export const MAX_VIDEO_FILE_SIZE_BYTES = 262_144_000

export const AGENT_SUPPORT_FILE_TYPES: string[] = [...SUPPORT_FILE_TYPES, 'audio/*', 'video/*']
