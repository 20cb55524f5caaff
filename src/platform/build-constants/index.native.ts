import Constants from 'expo-constants'
import type { BuildConstants } from './types'

/** Only a development build may talk to a machine nearby: over plain http anybody on the way reads along. */
const isAccepted = (value: unknown) => typeof value === 'string' && (__DEV__ || !/^http:/i.test(value))

export const buildConstants: BuildConstants = Object.fromEntries(
  Object.entries(Constants.expoConfig?.extra ?? {}).filter(([, value]) => isAccepted(value)),
)
