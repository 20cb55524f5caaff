import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

/** The line between two assets. */
export const Separator = ({ horizonSpacer = Spacing.L }: { horizonSpacer?: number }) => (
  <View style={[styles.line, { marginHorizontal: horizonSpacer }]} />
)

const styles = StyleSheet.create({ line: { height: 0.5, backgroundColor: Colors.separator } })
