import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { CalendarOutlineIcon } from '@/design-system/icons/CalendarOutlineIcon'
import { CreditCardIcon } from '@/design-system/icons/CreditCardIcon'
import { CurrencyDollarIcon } from '@/design-system/icons/CurrencyDollarIcon'
import { UserRoundedIcon } from '@/design-system/icons/UserRoundedIcon'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { formatThousandSeparator } from '@/foundation/helpers/figures'
import { useLanguage } from '@/i18n/useLanguage'
import { SummaryCard } from '../../../components/SummaryCard'
import type { Transaction } from '../../../model/TransactionModel'
import { serviceTitle } from '../../../services/serviceTitle'

/** The service, total, quota, owner and cycle of a transaction. */
export const HeaderCard = observer(function HeaderCard({ transaction }: { transaction: Transaction }) {
  const lang = useLanguage()
  const { totalQuotaFormatted, assetType, userOwner, expenseCycle } = transaction
  const rows = [
    [CurrencyDollarIcon, totalQuotaFormatted],
    [CreditCardIcon, assetType?.name],
    [UserRoundedIcon, userOwner.displayName],
    [CalendarOutlineIcon, expenseCycle.name],
  ] as const
  return (
    <SummaryCard>
      <View style={styles.top}>
        <UserAvatar size={56} source={{ uri: transaction.serviceType.thumbnail }} />
        <BaseText variant="body1" style={styles.centred}>
          {serviceTitle(transaction, lang)}
        </BaseText>
        <BaseText variant="h2" fontStyle="semi-bold">
          {formatThousandSeparator(transaction.totalUseAmount)}
          <BaseText variant="h2" fontStyle="semi-bold" style={styles.currency}>
            {' VND'}
          </BaseText>
        </BaseText>
      </View>
      <View style={styles.rows}>
        {rows.map(([Icon, text], position) =>
          text ? (
            <View key={position} style={styles.row}>
              <Icon width={20} height={20} />
              <BaseText variant="body1" style={styles.text}>
                {text}
              </BaseText>
            </View>
          ) : null,
        )}
      </View>
    </SummaryCard>
  )
})

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: Spacing.XS },
  centred: { textAlign: 'center' },
  currency: { color: AppTheme.character_secondary_2 },
  rows: { gap: Spacing.M },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  text: { flex: 1 },
})
