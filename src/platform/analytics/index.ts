import { postToBackend } from '@/platform/postToBackend'
import type { Analytics } from './types'

export const analytics: Analytics = {
  logScreenView: (screenName, screenClass) =>
    postToBackend('analytics', { event: 'screen_view', screen_name: screenName, screen_class: screenClass }),
  setUserId: (id) => postToBackend('analytics', { event: 'user_id', id }),
  setUserProperty: (name, value) => postToBackend('analytics', { event: 'user_property', name, value }),
}
