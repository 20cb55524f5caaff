import { getAnalytics, logEvent, setUserId, setUserProperty } from '@react-native-firebase/analytics'
import { quietly } from '@/platform/quietly'
import type { Analytics } from './types'

export const analytics: Analytics = {
  logScreenView: (screenName, screenClass) =>
    void quietly(() =>
      logEvent(getAnalytics(), 'screen_view', { screen_name: screenName, screen_class: screenClass }),
    ),
  setUserId: (id) => void quietly(() => setUserId(getAnalytics(), id)),
  setUserProperty: (name, value) => void quietly(() => setUserProperty(getAnalytics(), name, value)),
}
