import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { SeeMore } from '../tiles/SeeMore'

type RequestBodyProps = {
  onPress?: () => void
  /** What opens the detail from a card. */
  children: ReactNode
  /** What has taps of its own. */
  below?: ReactNode
  /** False: nothing says that there is more. */
  hasMore?: boolean
}

/** The frame of every kind of request. */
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
