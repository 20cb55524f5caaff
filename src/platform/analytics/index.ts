import { runAfterInteractions } from '@/platform/interactions'
import { postToBackend } from '@/platform/postToBackend'
import type { Analytics } from './types'

/** Reports wait until running interactions have ended, so that they do not slow down the screen. */
const report = (event: Record<string, unknown>) =>
  runAfterInteractions(() => postToBackend('analytics', event))

export const analytics: Analytics = {
  logScreenView: (screenName, screenClass) =>
    report({ event: 'screen_view', screen_name: screenName, screen_class: screenClass }),
  setUserId: (id) => report({ event: 'user_id', id }),
  setUserProperty: (name, value) => report({ event: 'user_property', name, value }),
}
