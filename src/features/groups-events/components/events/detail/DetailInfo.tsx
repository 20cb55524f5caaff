import { View } from 'react-native'
import { TextFormatRenderer } from '@/design-system/rich-text/TextFormatRenderer'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

/** The description of an event. */
export const DetailInfo = ({ detailData }: { detailData: string }) => (
  <View style={styles.scene}>
    <BaseText variant="subtitle2" fontStyle="medium" multilangKey="orvex.events.description" />
    <TextFormatRenderer
      isFullDetail
      ignoreBreakLineString
      text={detailData}
      contentWidth={deviceWidth - 2 * Spacing.L}
    />
  </View>
)

const styles = StyleSheet.create({ scene: { gap: Spacing.S, padding: Spacing.L } })
