import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { SEPARATOR_SIZE } from '@/foundation/constants/AppConstants'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { BaseSkeleton } from '../BaseSkeleton'

export type OverviewSkeProps = {
  style?: StyleProp<ViewStyle>
  isRoundedImage?: boolean
  imageSize?: number
  descSeparatorSize?: keyof typeof SEPARATOR_SIZE
}

/** Placeholder for a picture with three lines of text beside it, such as a row in a list of people. */
export const OverviewSke = ({
  style,
  isRoundedImage = false,
  imageSize = 60,
  descSeparatorSize = 'normal',
}: OverviewSkeProps) => (
  <View style={[GlobalStyle.row, style]}>
    <BaseSkeleton width={imageSize} height={imageSize} borderRadius={isRoundedImage ? 100 : 3} />
    <SizedBox width={8} />
    <View>
      <BaseSkeleton width={deviceWidth * 0.5} />
      <SizedBox height={SEPARATOR_SIZE[descSeparatorSize]} />
      <BaseSkeleton width={deviceWidth * 0.3} height={10} />
      <SizedBox height={SEPARATOR_SIZE[descSeparatorSize]} />
      <BaseSkeleton width={deviceWidth * 0.2} height={10} />
    </View>
  </View>
)
