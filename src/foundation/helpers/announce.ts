import { AccessibilityInfo } from 'react-native'

/**
 * Makes the screen reader of a phone speak a text: it ignores the `aria-live` of texts and of plain views.
 * With `isQueued`, an iPhone first finishes what it is speaking. Does nothing in a browser.
 */
export const announce = (text: string, isQueued = true) =>
  // react-native-web does not have this function.
  AccessibilityInfo.announceForAccessibilityWithOptions?.(text, { queue: isQueued })
