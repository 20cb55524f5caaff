import { SUPPORT_FILE_TYPES } from '@/foundation/constants/AppConstants'

/** The maximum per question, including failed attachments. */
export const MAX_ATTACHMENTS = 10
/** The maximum per conversation, sent and pending ones together, without failed attachments. */
export const MAX_CONVERSATION_ATTACHMENTS = 25

export const AUDIO_MIME_PREFIX = 'audio/'
export const VIDEO_MIME_PREFIX = 'video/'
/** For all files except audio and video. */
export const MAX_FILE_SIZE_BYTES = 5_242_880
export const MAX_AUDIO_FILE_SIZE_BYTES = 26_214_400
export const MAX_VIDEO_FILE_SIZE_BYTES = 262_144_000

export const AGENT_SUPPORT_FILE_TYPES: string[] = [...SUPPORT_FILE_TYPES, 'audio/*', 'video/*']
