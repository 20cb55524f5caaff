import type { ReactNode } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { tapGuard } from '@/platform/second-tap'

const fill = { flex: 1 }

/** The root view of the app. On phones, gestures only work inside a `GestureHandlerRootView`. */
export const RootFrame = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={fill} {...tapGuard.frameProps}>
    {children}
  </GestureHandlerRootView>
)
