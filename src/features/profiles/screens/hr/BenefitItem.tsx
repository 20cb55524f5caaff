import { View } from 'react-native'
import { BankIcon } from '@/design-system/icons/BankIcon'
import { CreditCardIcon } from '@/design-system/icons/CreditCardIcon'
import { Icon, type IconName } from '@/design-system/icons/Icon'
import { UserIcon } from '@/design-system/icons/UserIcon'
import { WalletIcon } from '@/design-system/icons/WalletIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'

type Props = {
  cardNumber?: string
  cardName?: string
  benefitName?: string
  accountType?: string
  icon?: IconName
}

/** One account that the company pays into. */
export function BenefitItem({
  cardNumber,
  cardName,
  benefitName,
  accountType,
  icon = 'BankRoundIcon',
}: Props) {
  const lines = [
    [CreditCardIcon, cardNumber],
    [UserIcon, cardName],
    [BankIcon, accountType],
    [WalletIcon, benefitName],
  ] as const
  return (
    <View style={styles.tile}>
      <View style={styles.icon}>
        <Icon name={icon} />
      </View>
      <View style={styles.lines}>
        {lines.map(([LineIcon, text], index) => (
          <View key={index} style={styles.line}>
            <LineIcon width={20} height={20} color={Colors.grey_05} />
            <BaseText variant="subtitle2" style={styles.text}>
              {text ?? ''}
            </BaseText>
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.M,
    backgroundColor: Colors.white_01,
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    height: 80,
    borderRadius: Radius.S,
    backgroundColor: Colors.grey_15,
  },
  lines: { flex: 1, gap: Spacing.XS },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  text: { flex: 1 },
})
