import * as SplashScreen from 'expo-splash-screen'
import type { Splash } from './types'

SplashScreen.preventAutoHideAsync().catch(() => {})
SplashScreen.setOptions({ fade: true, duration: 250 })

export const splash: Splash = { hide: () => SplashScreen.hideAsync() }
