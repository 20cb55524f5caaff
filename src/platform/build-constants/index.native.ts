import Constants from 'expo-constants'
import type { BuildConstants } from './types'

/** Only development builds may use plain http, for a back end in the same network: it is not encrypted. */
const isAccepted = (value: unknown) => typeof value === 'string' && (__DEV__ || !/^http:/i.test(value))

export const buildConstants: BuildConstants = Object.fromEntries(
  Object.entries(Constants.expoConfig?.extra ?? {}).filter(([, value]) => isAccepted(value)),
)
