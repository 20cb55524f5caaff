import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { Clock } from '@/design-system/icons/Clock'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { BaseSkeleton } from '../BaseSkeleton'

type Props = { style?: StyleProp<ViewStyle> }

export const EventCardSke = memo(function EventCardSke({ style }: Props) {
  return (
    <View style={styles.ground}>
      <View style={[styles.card, style]}>
        <BaseSkeleton width={deviceWidth * 0.4} />
        <SizedBox height={14} />
        <BaseSkeleton width={deviceWidth * 0.4} height={16} />
        <SizedBox height={10} />
        <View style={GlobalStyle.centerRowItem}>
          <Clock width={20} height={20} color={Colors.grey_02} />
          <SizedBox width={4} />
          <BaseSkeleton width={deviceWidth * 0.1} />
        </View>
      </View>
    </View>
  )
})

export const EventCardHomeSke = memo(function EventCardHomeSke({ style }: Props) {
  return (
    <View style={styles.ground}>
      <View style={[styles.card, style]}>
        <BaseSkeleton width={deviceWidth * 0.8} />
        <SizedBox height={14} />
        <BaseSkeleton width={deviceWidth * 0.6} height={16} />
        <SizedBox height={10} />
        <BaseSkeleton width={deviceWidth * 0.6} height={16} />
        <SizedBox height={10} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.white_01 },
  card: {
    backgroundColor: Colors.white_01,
    borderRadius: Radius.S,
    padding: Spacing.L,
    marginVertical: Spacing.XXXS,
    shadowColor: Colors.black_01,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.22,
    shadowRadius: 2.22,
    elevation: 3,
  },
})
