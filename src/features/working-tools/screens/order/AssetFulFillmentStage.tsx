import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { CheckFilledIcon } from '@/design-system/icons/CheckFilledIcon'
import { ClockFilledIcon } from '@/design-system/icons/ClockFilledIcon'
import { CloseFilledIcon } from '@/design-system/icons/CloseFilledIcon'
import { RadioUncheckIcon } from '@/design-system/icons/RadioUncheckIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import type { FulfillmentStage } from './sampleOrder'

type Props = Pick<FulfillmentStage, 'title' | 'desc' | 'approver' | 'status'> & {
  updatedAt: string
  /** Highlights the current stage of the order. */
  isProcessing?: boolean
  hideTopIndicatorLine?: boolean
  hideBottomIndicatorLine?: boolean
  hideInfoBorderBottom?: boolean
}

function StatusIcon({ status, size }: { status: string; size: number }) {
  if (status === 'success') return <CheckFilledIcon width={size} color={Colors.green_03} />
  if (status === 'fail') return <CloseFilledIcon width={size} color={Colors.red_01} />
  if (status === 'processing') return <ClockFilledIcon width={size} />
  return <RadioUncheckIcon width={size} strokeWidth={4} />
}

/** One stage of an order: who did what, and when. */
export const AssetFulFillmentStage = observer(function AssetFulFillmentStage(props: Props) {
  const { title, desc, approver, status = 'unknown', updatedAt, isProcessing = false } = props
  useLanguage()
  const { profile } = useStores().userStore
  const ink = isProcessing ? Colors.text : Colors.grey_05
  return (
    <View style={styles.row}>
      <View style={styles.timeline}>
        <View
          style={[
            styles.line,
            { height: isProcessing ? 16 : 20 },
            props.hideTopIndicatorLine && styles.unseen,
          ]}
        />
        <StatusIcon status={status} size={isProcessing ? 24 : 16} />
        <View style={[styles.line, styles.rest, props.hideBottomIndicatorLine && styles.unseen]} />
      </View>
      <View style={[styles.info, props.hideInfoBorderBottom && styles.borderless]}>
        <BaseText variant="subtitle2" fontStyle="medium" textColor={ink}>
          {title}
        </BaseText>
        {approver.userId === profile?.userId ? (
          <BaseText multilangKey="general.youApproved" textColor={ink} />
        ) : (
          <View style={styles.action}>
            <Button.Text label={approver.displayName} />
            <BaseText textColor={ink}>{desc.toLowerCase()}</BaseText>
          </View>
        )}
        <BaseText variant="body2" textColor={ink}>
          {dayjs(updatedAt).format('lll')}
        </BaseText>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.M, paddingHorizontal: Spacing.L },
  timeline: { width: 24, alignItems: 'center' },
  line: { width: 0.5, backgroundColor: Colors.grey_05 },
  rest: { flex: 1 },
  unseen: { opacity: 0 },
  info: {
    flex: 1,
    gap: Spacing.XXS,
    paddingVertical: Spacing.L,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.separator,
  },
  borderless: { borderBottomColor: Colors.transparent },
  action: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: Spacing.XXS },
})
