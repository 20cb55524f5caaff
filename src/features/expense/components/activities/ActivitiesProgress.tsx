import { Fragment, memo } from 'react'
import { View } from 'react-native'
import { ApprovalActiveIcon } from '@/design-system/icons/ApprovalActiveIcon'
import { ApprovalIcon } from '@/design-system/icons/ApprovalIcon'
import { CreateActiveIcon } from '@/design-system/icons/CreateActiveIcon'
import { VerifyActiveIcon } from '@/design-system/icons/VerifyActiveIcon'
import { VerifyIcon } from '@/design-system/icons/VerifyIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'

const STEPS = [
  { step: 'created', txTitle: 'general.create', Active: CreateActiveIcon, Inactive: CreateActiveIcon },
  { step: 'verified', txTitle: 'general.verify', Active: VerifyActiveIcon, Inactive: VerifyIcon },
  { step: 'approved', txTitle: 'general.doApproval', Active: ApprovalActiveIcon, Inactive: ApprovalIcon },
] as const

export type ProgressStep = (typeof STEPS)[number]['step']

/** The steps of a transaction, highlighted up to the one it has reached. */
export const ActivitiesProgress = memo(function ActivitiesProgress({
  status = 'created',
}: {
  status?: ProgressStep
}) {
  const { primary_3, primary } = useTheme()
  const reached = STEPS.findIndex(({ step }) => step === status)
  return (
    <View style={styles.row}>
      {STEPS.map(({ step, txTitle, Active, Inactive }, position) => {
        const isActive = position <= Math.max(reached, 0)
        const Icon = isActive ? Active : Inactive
        return (
          <Fragment key={step}>
            {position > 0 ? <View style={[styles.bar, isActive && { backgroundColor: primary_3 }]} /> : null}
            <View style={styles.step}>
              <Icon width={ICON} height={ICON} />
              <View style={styles.label}>
                <BaseText multilangKey={txTitle} style={isActive ? { color: primary } : styles.inactive} />
              </View>
            </View>
          </Fragment>
        )
      })}
    </View>
  )
})

const ICON = 32

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', width: '85%' },
  bar: {
    flex: 1,
    height: 5,
    marginTop: (ICON - 5) / 2,
    backgroundColor: AppTheme.conditional_background_1,
  },
  // Only as wide as the icon, so that the bars touch the icons. The labels are wider.
  step: { width: ICON, alignItems: 'center', gap: Spacing.XXS },
  label: { width: 100, alignItems: 'center' },
  inactive: { color: AppTheme.character_secondary_2 },
})
