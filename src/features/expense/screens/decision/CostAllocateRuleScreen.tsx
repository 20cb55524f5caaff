import { Fragment } from 'react'
import { ScrollView, View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import type { AllocateSnapshot } from '../../model/InspectCostRuleModel'

const AllocateItemInfo = ({ methodCode, methodName, descr, budgetType }: AllocateSnapshot) => {
  const { primary_1, primary } = useTheme()
  return (
    <View style={styles.item}>
      <View style={styles.top}>
        <BaseText variant="body1" fontStyle="semi-bold" style={styles.name}>
          {`${methodCode} - ${methodName}`}
        </BaseText>
        <View style={[styles.badge, { backgroundColor: primary_1 }]}>
          <BaseText textColor={primary}>{budgetType.name}</BaseText>
        </View>
      </View>
      {descr ? <BaseText style={styles.secondary}>{descr}</BaseText> : null}
    </View>
  )
}

/** The rules that determine which budget pays which part of an expense. */
export default function CostAllocateRuleScreen({
  route,
}: {
  route: { params: RouteParams['costAllocateRule'] }
}) {
  const { bottom } = useCustomInset()
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.page, { paddingBottom: bottom }]}>
      <View style={styles.box}>
        {route.params.data.map((allocate, position) => (
          <Fragment key={position}>
            {position > 0 ? <View style={styles.divider} /> : null}
            <AllocateItemInfo {...allocate} />
          </Fragment>
        ))}
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.conditional_background_2 },
  page: { padding: Spacing.L },
  box: {
    gap: Spacing.L,
    padding: Spacing.L,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.S,
  },
  item: { gap: Spacing.XS },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.XS },
  name: { flex: 1 },
  badge: {
    paddingVertical: Spacing.XXXS,
    paddingHorizontal: Spacing.XS,
    borderRadius: Radius.XS,
  },
  secondary: { color: AppTheme.character_secondary_2 },
  divider: { height: 1, backgroundColor: AppTheme.conditional_button_divider },
})
