import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Delete } from '@/design-system/icons/Delete'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { Refresh } from '@/design-system/icons/Refresh'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import type { TaskRecord } from '../../model/TaskRecord'
import { CommentCount } from './CommentCount'

type ActionStatusBarProps = {
  data: TaskRecord
  onTouchChatIcon?: () => void
  onResubmit: () => void
  cancelResubmit: () => void
}

const reach = { top: 10, bottom: 10, left: 10, right: 10 }

const DraftButton = ({
  Icon,
  label,
  onPress,
}: {
  Icon: IconComponent
  label: TextKey
  onPress: () => void
}) => (
  <Touchable style={styles.button} hitSlop={reach} onPress={onPress}>
    <Icon color={Colors.grey_05} />
    <BaseText variant="subtitle2" fontStyle="bold" textColor={Colors.grey_05} multilangKey={label} />
  </Touchable>
)

/** The footer of a request. A draft can be submitted again or cancelled. */
export const ActionStatusBar = ({
  data,
  onTouchChatIcon,
  onResubmit,
  cancelResubmit,
}: ActionStatusBarProps) => (
  <View style={styles.bar}>
    <CommentCount count={data.taskHistories?.length ?? 0} onPress={onTouchChatIcon} />
    {data.status.value === 'draft' ? (
      <View style={styles.buttons}>
        <DraftButton Icon={Refresh} label="work.resubmit" onPress={onResubmit} />
        <DraftButton Icon={Delete} label="general.cancel" onPress={cancelResubmit} />
      </View>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 26,
    paddingVertical: Spacing.M,
    borderTopWidth: 0.5,
    borderTopColor: AppTheme.neutral_4,
  },
  buttons: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: responsiveWidth(40, { maxWidth: 100 }),
  },
  button: { flexDirection: 'row', alignItems: 'center', gap: 10 },
})
