import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { SeeMore } from '../tiles/SeeMore'

type RequestBodyProps = {
  onPress?: () => void
  /** The part that opens the detail screen when it is pressed on a card. */
  children: ReactNode
  /** Content below that part, with its own buttons and links. */
  below?: ReactNode
  /** False hides "See more" on a card. */
  hasMore?: boolean
}

/** The common layout of all kinds of requests. */
export const RequestBody = ({ onPress, children, below, hasMore = true }: RequestBodyProps) => (
  <View style={styles.column}>
    {onPress ? (
      <Touchable accessibilityRole="none" style={styles.column} onPress={onPress}>
        {children}
      </Touchable>
    ) : (
      <View style={styles.column}>{children}</View>
    )}
    {below}
    {onPress && hasMore ? <SeeMore onSeeMore={onPress} /> : null}
  </View>
)

const styles = StyleSheet.create({ column: { gap: Spacing.S } })
