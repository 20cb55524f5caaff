import Constants from 'expo-constants'
import type { BuildConstants } from './types'

/** Plain http is not encrypted. Only development builds accept it, for a back end in the same network. */
const isAccepted = (value: unknown) => typeof value === 'string' && (__DEV__ || !/^http:/i.test(value))

export const buildConstants: BuildConstants = Object.fromEntries(
  Object.entries(Constants.expoConfig?.extra ?? {}).filter(([, value]) => isAccepted(value)),
)
