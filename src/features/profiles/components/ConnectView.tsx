import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

export type ConnectViewProps = {
  onConnect: () => void
  /** Reports the bar's height, so that a list can leave room for it. */
  onLayoutView?: ViewProps['onLayout']
  /** Sets the bottom padding for the safe area. */
  style?: StyleProp<ViewStyle>
}

/** The bar at the bottom of a user's wall that asks viewers to connect to its owner. */
export const ConnectView = ({ onConnect, onLayoutView, style }: ConnectViewProps) => (
  <View testID="connect-bar" style={[styles.bar, style]} onLayout={onLayoutView}>
    <BaseText
      variant="body1"
      fontStyle="medium"
      multilangKey="profile.userWall.notifyConnect"
      style={styles.text}
    />
    <Button.Connect isConnected={false} style={styles.button} onPress={onConnect} />
  </View>
)

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: Spacing.L,
    paddingTop: Spacing.L,
    borderTopWidth: 0.5,
    borderTopColor: Colors.grey_10,
    backgroundColor: Colors.white_01,
  },
  text: { flex: 1 },
  button: { alignSelf: 'center', minWidth: responsiveWidth(120) },
})
