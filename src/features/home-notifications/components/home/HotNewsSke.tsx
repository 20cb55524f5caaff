import { type StyleProp, View, type ViewStyle } from 'react-native'
import { BaseSkeleton } from '@/design-system/feedback/BaseSkeleton'
import { responsiveHeight, responsiveWidth } from '@/design-system/theme/scaling'
import { CARD_WIDTH, hotNewsStyles } from './HotNewsItem'

/** Placeholder for a card while the news load. */
export const HotNewsSke = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[hotNewsStyles.card, style]}>
    <View style={hotNewsStyles.picture}>
      <BaseSkeleton width={CARD_WIDTH} height={responsiveHeight(160)} borderRadius={0} />
    </View>
    <View style={hotNewsStyles.text}>
      <BaseSkeleton width={responsiveWidth(250)} height={20} mb={8} />
      <BaseSkeleton width={responsiveWidth(200)} height={20} mb={12} />
      <BaseSkeleton width={responsiveWidth(280)} height={16} />
    </View>
  </View>
)
