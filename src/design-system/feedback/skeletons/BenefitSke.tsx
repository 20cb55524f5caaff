import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { BankIcon } from '@/design-system/icons/BankIcon'
import { CreditCardIcon } from '@/design-system/icons/CreditCardIcon'
import { UserIcon } from '@/design-system/icons/UserIcon'
import { WalletIcon } from '@/design-system/icons/WalletIcon'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { BaseSkeleton } from '../BaseSkeleton'

const line = (icon: ReactNode, isLast = false) => (
  <View style={[GlobalStyle.centerRowItem, !isLast && styles.line]}>
    {icon}
    <SizedBox width={8} />
    <BaseSkeleton width={deviceWidth - 150} height={10} />
  </View>
)

export const BenefitSke = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.card, style]}>
    <BaseSkeleton width={80} height={80} />
    <SizedBox width={16} />
    <View style={styles.lines}>
      {line(<CreditCardIcon />)}
      {line(<UserIcon color={Colors.grey_01} />)}
      {line(<BankIcon />)}
      {line(<WalletIcon />, true)}
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.white_01,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.XS,
    // The lines are wider than the space beside the picture.
    overflow: 'hidden',
  },
  lines: { justifyContent: 'space-around' },
  line: { marginBottom: Spacing.XS },
})
