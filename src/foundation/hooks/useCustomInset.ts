import { useMemo } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { device } from '@/platform/device'
import { customInset } from './customInset'

export function useCustomInset() {
  const insets = useSafeAreaInsets()
  return useMemo(() => customInset(device.platform, insets), [insets])
}
