import { loadAsync } from 'expo-font'

/** Registers the five font files under the family names that styles use. */
export const loadFonts = () =>
  loadAsync({
    'SanFranciscoDisplay-Light': require('@/assets/fonts/SanFranciscoDisplay-Light.ttf'),
    'SanFranciscoDisplay-Regular': require('@/assets/fonts/SanFranciscoDisplay-Regular.ttf'),
    'SanFranciscoDisplay-Medium': require('@/assets/fonts/SanFranciscoDisplay-Medium.ttf'),
    'SanFranciscoDisplay-Semibold': require('@/assets/fonts/SanFranciscoDisplay-Semibold.ttf'),
    'SanFranciscoDisplay-Bold': require('@/assets/fonts/SanFranciscoDisplay-Bold.ttf'),
  })
