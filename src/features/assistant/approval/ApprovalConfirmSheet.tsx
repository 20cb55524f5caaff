import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { KeyboardAwareSheetLayout } from '@/overlays/sheets/KeyboardAwareSheetLayout'
import type { ApprovalAction } from '../model/approval'
import { ApprovalActionBody } from './ApprovalActionBody'

export type ApprovalConfirmSheetProps = {
  actions: ApprovalAction[]
  onApprove: () => void
  onReject: () => void
}

/** Shows the actions that the assistant wants to run. The user approves or rejects all of them together. */
export function ApprovalConfirmSheet(
  props: ApprovalConfirmSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { actions, onApprove, onReject, maxHeightAnimated } = props
  const { bottom } = useCustomInset()
  // The button labels of one action would be wrong for the other actions.
  const own = actions.length === 1 ? actions[0].details : undefined
  const close = (decide: () => void) => () => {
    hideBottomSheet()
    decide()
  }

  return (
    <KeyboardAwareSheetLayout
      maxHeightAnimated={maxHeightAnimated}
      style={{ marginBottom: bottom }}
      bodyStyle={styles.body}
      header={
        <BaseText
          textColor={Colors.grey_05}
          multilangKey="copilot.approval_confirm_title"
          style={styles.caption}
        />
      }
      footer={
        <View style={styles.footer}>
          <Button outline label={own?.rejectLabel || translate('general.reject')} onPress={close(onReject)} />
          <Button label={own?.approveLabel || translate('general.approve')} onPress={close(onApprove)} />
        </View>
      }
    >
      {actions.map((action, index) => (
        <View key={index} style={index > 0 && styles.divided}>
          <ApprovalActionBody action={action} />
        </View>
      ))}
    </KeyboardAwareSheetLayout>
  )
}

const styles = StyleSheet.create({
  caption: { paddingBottom: Spacing.XS, paddingHorizontal: Spacing.L },
  body: { gap: Spacing.L, paddingHorizontal: Spacing.L },
  divided: { paddingTop: Spacing.L, borderTopWidth: 1, borderTopColor: AppTheme.neutral_4 },
  footer: { flexDirection: 'row', gap: Spacing.M, paddingTop: Spacing.L, paddingHorizontal: Spacing.L },
})
