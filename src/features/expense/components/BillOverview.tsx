import { memo } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { NameText } from '@/design-system/text/NameText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { Symbols } from '@/foundation/constants/AppConstants'

type Props = {
  transNum: string
  date: string
  avatar?: string | null
  serviceName?: string
  usagePurpose: string
  budgetType: string
  desc: string
  isInCorrect: boolean
  allocateQuota: string
  onPress: () => void
  onPressAvatarOrUser?: () => void
}

/** The card of one bill. */
export const BillOverview = memo(function BillOverview(props: Props) {
  const { usagePurpose, budgetType, isInCorrect, onPressAvatarOrUser } = props
  return (
    <Touchable testID="bill-card" style={styles.card} onPress={props.onPress}>
      <View style={styles.row}>
        <BaseText style={styles.secondary}>{props.transNum}</BaseText>
        <BaseText style={styles.secondary}>{props.date}</BaseText>
      </View>
      <View style={styles.service}>
        <UserAvatar
          source={{ uri: props.avatar }}
          pressable={Boolean(onPressAvatarOrUser)}
          onPress={onPressAvatarOrUser}
        />
        <View style={styles.names}>
          <NameText variant="subtitle2" fontStyle="semi-bold">
            {props.serviceName}
          </NameText>
          <NameText style={styles.secondary}>{`${usagePurpose} ${Symbols.bullet} ${budgetType}`}</NameText>
        </View>
      </View>
      <BaseText variant="body1" numberOfLines={2}>
        {props.desc}
      </BaseText>
      <View style={styles.row}>
        {isInCorrect ? <BaseText multilangKey="expense.incorrect" style={styles.tag} /> : null}
        <BaseText variant="subtitle2" fontStyle="semi-bold" style={styles.cost}>
          {props.allocateQuota}
        </BaseText>
      </View>
    </Touchable>
  )
})

const styles = StyleSheet.create({
  card: {
    gap: Spacing.M,
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.S,
    backgroundColor: AppTheme.neutral_1,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.M },
  service: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  names: { flex: 1 },
  secondary: { color: AppTheme.character_secondary_2 },
  tag: {
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXXS,
    borderRadius: Radius.XS,
    backgroundColor: AppTheme.red_1,
    color: AppTheme.red,
    overflow: 'hidden',
  },
  cost: { flex: 1, textAlign: 'right' },
})
