import type { ReactNode } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { tapGuard } from '@/platform/second-tap'

const fill = { flex: 1 }

/** Fills the window and hears the gestures of everything in it. */
export const RootFrame = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={fill} {...tapGuard.frameProps}>
    {children}
  </GestureHandlerRootView>
)
