import { HeaderShownContext } from '@react-navigation/elements'
import { useContext } from 'react'
import { View } from 'react-native'
import { Header } from '@/design-system/headers/Header'
import { OrvexLogoIcon } from '@/design-system/icons/OrvexLogoIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

/** Stands for the screens whose feature is not part of the app yet. */
export default function PlaceholderScreen() {
  const { primary } = useTheme()
  const hasHeader = useContext(HeaderShownContext)
  return (
    <View style={styles.screen} testID="placeholder-screen">
      {hasHeader ? null : <Header shownHeaderRight={false} />}
      <View style={styles.content}>
        <View style={styles.circle}>
          <OrvexLogoIcon width={40} height={40} color={primary} />
        </View>
        <BaseText variant="subtitle1" fontStyle="medium" multilangKey="orvex.events.comingSoon" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create((theme) => ({
  screen: { flex: 1, backgroundColor: Colors.white_01 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.L, paddingBottom: 80 },
  circle: {
    width: 88,
    height: 88,
    borderRadius: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.primary_1,
  },
}))
