import Constants from 'expo-constants'
import type { BuildConstants } from './types'

export const buildConstants: BuildConstants = Object.fromEntries(
  Object.entries(Constants.expoConfig?.extra ?? {}).filter(([, value]) => typeof value === 'string'),
)
