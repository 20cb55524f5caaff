import { type StyleProp, View, type ViewStyle } from 'react-native'
import { BaseSkeleton } from '@/design-system/feedback/BaseSkeleton'
import { responsiveHeight, responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { CARD_WIDTH, hotNewsStyles } from './HotNewsItem'

/** Placeholder for a card while the news load. */
export const HotNewsSke = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[hotNewsStyles.card, style]}>
    <BaseSkeleton width={CARD_WIDTH} height={responsiveHeight(160)} borderRadius={0} />
    <View style={styles.text}>
      <BaseSkeleton width={responsiveWidth(250)} height={20} mb={8} />
      <BaseSkeleton width={responsiveWidth(200)} height={20} mb={12} />
      <BaseSkeleton width={responsiveWidth(280)} height={16} />
    </View>
  </View>
)

const styles = StyleSheet.create({ text: { padding: Spacing.M } })
