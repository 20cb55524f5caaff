import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import { CloseOutlinedIcon } from '@/design-system/icons/CloseOutlinedIcon'
import { DelegateIcon } from '@/design-system/icons/DelegateIcon'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { EditPencilOutline } from '@/design-system/icons/EditPencilOutline'
import { EsignTool } from '@/design-system/icons/EsignTool'
import { QrIconMinimal } from '@/design-system/icons/QrIconMinimal'
import { BaseText } from '@/design-system/text/BaseText'
import { fittedSize } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, FontSize } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import type { ActionCode } from '../../services/offeredActions'

type Look = { Icon: IconComponent; title: TextKey; color: string }

const LOOKS: Record<ActionCode | 'DO_TASK', Look> = {
  APPROVE: { Icon: CheckIcon, title: 'work.approve', color: AppTheme.green_7 },
  RECEIVED: { Icon: CheckIcon, title: 'work.received', color: AppTheme.green_7 },
  REJECT: { Icon: CloseOutlinedIcon, title: 'work.reject', color: AppTheme.red },
  CANCEL: { Icon: CloseOutlinedIcon, title: 'general.cancel', color: AppTheme.red },
  DELEGATE: { Icon: DelegateIcon, title: 'work.delegate', color: AppTheme.neutral_7 },
  EDIT: { Icon: EditPencilOutline, title: 'general.edit', color: AppTheme.neutral_7 },
  QRCODE: { Icon: QrIconMinimal, title: 'work.qrCode', color: AppTheme.green_7 },
  DO_TASK: { Icon: EsignTool, title: 'work.doTask', color: AppTheme.neutral_7 },
}

type ActionItemProps = {
  action: ActionCode | 'DO_TASK'
  /** The action is in progress. */
  isLoading?: boolean
  /** The action is not available yet. */
  isLocked?: boolean
  onPress: () => void
}

/** The button for one action on a task. */
export function ActionItem({ action, isLoading = false, isLocked = false, onPress }: ActionItemProps) {
  const { Icon, title } = LOOKS[action]
  const color = isLocked ? AppTheme.neutral_7 : LOOKS[action].color
  return (
    <Touchable
      testID={`work-action-${action}`}
      disabled={isLoading || isLocked}
      aria-busy={isLoading}
      style={styles.item}
      onPress={onPress}
    >
      <View style={styles.row}>
        {isLoading ? <LoadingCustom size={15} /> : <Icon width={20} color={color} />}
        <BaseText
          variant="body1"
          fontStyle="medium"
          // On the smallest phones, some languages need two lines.
          numberOfLines={2}
          multilangKey={title}
          textColor={color}
          style={styles.title}
        />
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  // Grows from the width of its label: with equal widths, the labels of some languages would be cut off.
  item: { flexGrow: 1.5, flexShrink: 1, flexBasis: 'auto' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5, height: 48 },
  title: { flexShrink: 1, fontSize: fittedSize(FontSize.MS) },
})
