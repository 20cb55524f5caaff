import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'

/** Tells where to find the statistics of a post. */
export function FeedInsightsSheet() {
  const { bottom } = useCustomInset()
  return (
    <View testID="insights-sheet" style={[styles.column, { paddingBottom: bottom + Spacing.L }]}>
      <BaseText variant="subtitle1" fontStyle="medium" multilangKey="orvex.post.insightSheet.title" />
      <BaseText variant="body1" multilangKey="orvex.post.insightSheet.desc" />
    </View>
  )
}

const styles = StyleSheet.create({ column: { gap: Spacing.XS, paddingHorizontal: Spacing.L } })
