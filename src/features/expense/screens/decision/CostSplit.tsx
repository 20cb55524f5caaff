import { observer } from 'mobx-react-lite'
import { createContext, type ReactNode, useContext } from 'react'
import { View } from 'react-native'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { InfoIcon } from '@/design-system/icons/InfoIcon'
import { Switch } from '@/design-system/inputs/Switch'
import { BaseText } from '@/design-system/text/BaseText'
import { PlainText } from '@/design-system/text/PlainText'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { navigate } from '@/foundation/navigation/navigationService'
import type { Load } from '@/foundation/state/Load'
import { AllocationChart } from '../../components/charts/AllocationChart'
import type { InspectCostRule } from '../../model/InspectCostRuleModel'

const OpenRules = createContext<(() => void) | undefined>(undefined)

/** The link to the rules, inside the sentence that mentions them. */
function RulesLink({ children }: { children: ReactNode }) {
  const { primary } = useTheme()
  const open = useContext(OpenRules)
  return (
    <PlainText accessibilityRole="link" style={{ color: primary }} onPress={open}>
      {children}
    </PlainText>
  )
}

type Props = { rule: InspectCostRule | null; load: Load }

/** Who pays for the expense once it is approved. `rule` is null until it has been loaded. */
export const CostSplit = observer(function CostSplit({ rule, load }: Props) {
  const { primary } = useTheme()
  const openRules = () => {
    if (rule) navigate('costAllocateRule', { data: rule.rule.allocates.map((allocate) => ({ ...allocate })) })
  }
  return (
    <>
      <View style={styles.row}>
        <InfoIcon color={primary} />
        <View style={styles.fill}>
          <OpenRules.Provider value={openRules}>
            <TextHighlighter
              txKey="expense.approveForm.descPredefinedRule"
              boldWords={[translate('expense.approveForm.predefinedRules')]}
              highlightComponent={RulesLink}
            />
          </OpenRules.Provider>
        </View>
      </View>
      {load.isWaiting ? <Skeleton.List amount={3} separatorSize="small" template={payer} /> : null}
      {load.isFailed ? <LoadFailure onRetry={load.refresh} /> : null}
      {rule ? (
        <AllocationChart data={rule.inspectCostReFormat} fieldCalculator="cost" isAutoProcessAnimation />
      ) : null}
      {rule?.isAllowAmountOver ? (
        <View style={styles.row}>
          <BaseText
            variant="body1"
            multilangKey="expense.approveForm.exceedingQuotaDesc"
            style={styles.fill}
          />
          <Switch
            accessibilityLabel={translate('expense.approveForm.exceedingQuotaDesc')}
            isActive={rule.isEnableAmountOver}
            onChange={rule.changeAmountEnable}
          />
        </View>
      ) : null}
    </>
  )
})

const payer = <Skeleton width={deviceWidth - 2 * Spacing.L} height={20} />

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  fill: { flex: 1 },
})
