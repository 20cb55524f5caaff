import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { FaceidRound } from '@/design-system/icons/FaceidRound'
import { FormRound } from '@/design-system/icons/FormRound'
import { SupportRound } from '@/design-system/icons/SupportRound'
import { TaskRound } from '@/design-system/icons/TaskRound'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { responsiveHeight, responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { EnrollmentStatus } from '@/features/staff-card'
import { TestIDs } from '@/foundation/constants/TestIDs'

export type StatisticType = 'TASK' | 'FORM' | 'STAFFCARD' | 'SUPPORT'

type Props = {
  type: StatisticType
  title: string
  /** The translated text, or for the staff card the enrolment status. */
  value: string | EnrollmentStatus
  style?: StyleProp<ViewStyle>
  /** Without `onPress` the tile is disabled. */
  onPress?: (type: StatisticType) => void
}

const icons: Record<StatisticType, IconComponent> = {
  TASK: TaskRound,
  FORM: FormRound,
  STAFFCARD: FaceidRound,
  SUPPORT: SupportRound,
}

const enrolment = (status: EnrollmentStatus) => {
  if (status === EnrollmentStatus.Activated) return ['staffCard.enrolled', Colors.green_03] as const
  if (status === EnrollmentStatus.Verifying) return ['staffCard.verifying', Colors.orange_04] as const
  return ['staffCard.notEnrolled', Colors.red_01] as const
}

/** A tile that shows a number or a status and opens the screen for it. */
export const StatisticItem = memo(function StatisticItem({ type, title, value, style, onPress }: Props) {
  const Icon = icons[type]
  const [key, color] = typeof value === 'number' ? enrolment(value) : [undefined, AppTheme.neutral_7]
  return (
    <Touchable
      activeOpacity={1}
      testID={TestIDs.home.widgets[type]}
      disabled={!onPress}
      style={[styles.tile, style]}
      onPress={() => onPress?.(type)}
    >
      <Icon width={36} />
      <View style={styles.text}>
        <BaseText variant="subtitle2" fontStyle="bold" numberOfLines={2}>
          {title}
        </BaseText>
        <BaseText numberOfLines={2} textColor={color}>
          {key ? translate(key) : value}
        </BaseText>
      </View>
    </Touchable>
  )
})

const styles = StyleSheet.create({
  tile: {
    width: responsiveWidth(220),
    minHeight: responsiveHeight(52),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    padding: Spacing.S,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.M,
    backgroundColor: Colors.white_01,
  },
  text: { flex: 1 },
})
