import { View } from 'react-native'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'

export function CentredSpinner() {
  const { primary } = useTheme()
  return (
    <View style={styles.screen}>
      <LoadingCustom size={responsiveWidth(20)} tintColor={primary} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white_01 },
})
