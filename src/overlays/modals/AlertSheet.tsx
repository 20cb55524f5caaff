import type { ComponentType } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { CheckOutlinedIcon } from '@/design-system/icons/CheckOutlinedIcon'
import { FailIcon } from '@/design-system/icons/FailIcon'
import { QuestionIcon } from '@/design-system/icons/QuestionIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { TextKey } from '@/i18n/textKeys'
import { hideBottomSheet } from '../hosts/calls'

export type AlertSheetProps = {
  /** Replaces the status icon. */
  CustomIcon?: ComponentType
  status?: 'Success' | 'Fail' | 'Unknown'
  txTitle?: TextKey
  title?: string
  txDesc?: TextKey
  desc?: string
  /** A button without a text is not drawn. */
  textConfirmBtn?: TextKey
  textCancelBtn?: TextKey
  /** Shows the cancel button above the confirm button. */
  isReverseButtons?: boolean
  isUseSafeArea?: boolean
  /** Pressing a button also closes the sheet. Default true. */
  isAutoClose?: boolean
  onConfirm?: () => void
  onCancel?: () => void
}

const ICON_SIZE = 56

function StatusIcon({ status }: Pick<AlertSheetProps, 'status'>) {
  if (status === 'Success') return <CheckOutlinedIcon width={ICON_SIZE} color={Colors.green_03} />
  return status === 'Fail' ? <FailIcon width={ICON_SIZE} /> : <QuestionIcon width={ICON_SIZE} />
}

/** Content of a sheet that shows a message or asks a single question. */
export function AlertSheet(props: AlertSheetProps) {
  const {
    CustomIcon,
    txTitle,
    title,
    txDesc,
    desc,
    textConfirmBtn,
    textCancelBtn,
    isAutoClose = true,
  } = props
  const { bottom } = useCustomInset()

  const press = (callback?: () => void) => () => {
    if (isAutoClose) requestAnimationFrame(hideBottomSheet)
    callback?.()
  }
  return (
    <View style={[styles.body, { paddingBottom: props.isUseSafeArea ? bottom : 8 }]}>
      {CustomIcon ? <CustomIcon /> : <StatusIcon status={props.status} />}
      {txTitle || title ? (
        <BaseText variant="h3" fontStyle="bold" multilangKey={txTitle} style={styles.title}>
          {title}
        </BaseText>
      ) : null}
      {txDesc || desc ? (
        <BaseText variant="subtitle2" multilangKey={txDesc} style={styles.description}>
          {desc}
        </BaseText>
      ) : null}
      <View style={[styles.buttons, props.isReverseButtons && styles.reversed]}>
        {textConfirmBtn ? <Button multilangLabel={textConfirmBtn} onPress={press(props.onConfirm)} /> : null}
        {textCancelBtn ? (
          <Button
            outline
            multilangLabel={textCancelBtn}
            onPress={press(props.onCancel)}
            style={styles.cancel}
          />
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', paddingTop: Spacing.XXL, paddingHorizontal: Spacing.L },
  title: { marginTop: 16, textAlign: 'center' },
  description: { marginTop: 8, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: 8, marginTop: 36 },
  reversed: { flexDirection: 'column-reverse' },
  cancel: { borderColor: Colors.transparent },
})
