import * as SplashScreen from 'expo-splash-screen'
import { Platform } from 'react-native'
import type { Splash } from './types'

SplashScreen.preventAutoHideAsync().catch(() => {})
// Setting the fade-out would undo native/withoutSplashFade.js.
const isFadeUnsafe = Platform.OS === 'android' && Platform.Version >= 31 && Platform.Version <= 33
if (!isFadeUnsafe) SplashScreen.setOptions({ fade: true, duration: 250 })

export const splash: Splash = { hide: () => SplashScreen.hideAsync() }
