import type { ReactNode } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

const fill = { flex: 1 }

/** Fills the window and hears the gestures of everything in it. */
export const RootFrame = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={fill}>{children}</GestureHandlerRootView>
)
