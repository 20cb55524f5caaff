import { BackHandler } from 'react-native'
import type { OnBackPress } from './types'

export const onBackPress: OnBackPress = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener)
  return () => subscription.remove()
}
