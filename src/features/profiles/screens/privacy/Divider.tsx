import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'

export const Divider = () => <View style={styles.line} />

const styles = StyleSheet.create({
  line: { height: 1, marginHorizontal: 16, backgroundColor: Colors.white_06 },
})
