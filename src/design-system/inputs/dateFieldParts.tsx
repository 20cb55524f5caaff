import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { TransitionView } from '@/design-system/buttons/TransitionView'
import { ErrorText } from '@/design-system/text/ErrorText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize } from '@/design-system/theme/tokens'
import { useAppearing } from './useAppearing'

/** An error message positioned below its parent. Takes no space in the layout. */
export const HangingError = ({ children }: { children?: string }) =>
  children ? <ErrorText style={styles.error}>{children}</ErrorText> : null

type BoxProps = { isInactive: boolean; style?: StyleProp<ViewStyle>; children: ReactNode }

/** The box around a date or time. Fades to grey while the field is disabled. */
export function DateBox({ isInactive, style, children }: BoxProps) {
  const isGrey = useAppearing(isInactive)
  return <TransitionView style={[styles.box, isGrey && styles.grey, style]}>{children}</TransitionView>
}

const styles = StyleSheet.create({
  error: { position: 'absolute', left: 0, bottom: -(FontSize.M + 5) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingHorizontal: 16,
    borderWidth: 0.5,
    borderColor: Colors.grey_10,
    borderRadius: 3,
    backgroundColor: Colors.white_01,
    transitionProperty: 'all',
    transitionDuration: '300ms',
  },
  grey: { backgroundColor: Colors.grey_01 },
})
