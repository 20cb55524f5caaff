import { Platform } from 'react-native'

const CORRECTED_WITHIN_MS = 500

/**
 * Whether a text is the correction that an iPhone accepts after a press on "Send" or "Next" has cleared the field. It
 * would refill the field. Nobody types a whole word so soon after the press, but maybe an emoji.
 */
export const isLateCorrection = (text: string, clearedAt: number) =>
  Platform.OS === 'ios' &&
  performance.now() - clearedAt < CORRECTED_WITHIN_MS &&
  /[\p{L}\p{M}]{2}/u.test(text)
