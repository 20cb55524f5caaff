import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { BaseSkeleton } from '../BaseSkeleton'

export const PortalSke = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[GlobalStyle.centerItem, style]}>
    <BaseSkeleton width={40} height={40} />
    <SizedBox height={8} />
    <BaseSkeleton width={deviceWidth * 0.15} borderRadius={17} />
    <SizedBox height={4} />
    <BaseSkeleton width={deviceWidth * 0.2} borderRadius={17} />
  </View>
)
