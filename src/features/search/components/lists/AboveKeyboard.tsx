import type { ReactNode } from 'react'
import { View } from 'react-native'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import { device } from '@/platform/device'

/** Elsewhere the system makes room for the keyboard by itself. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) =>
  device.platform === 'ios' ? (
    <KeyboardPadding excludeBottomInset={0} style={GlobalStyle.flex}>
      {children}
    </KeyboardPadding>
  ) : (
    <View style={GlobalStyle.flex}>{children}</View>
  )
