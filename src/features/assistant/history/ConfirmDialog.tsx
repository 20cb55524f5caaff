import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CloseIcon } from '@/design-system/icons/CloseIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { CentredDialog } from '@/overlays/modals/CentredDialog'

export const DANGER = '#FF4D4F'

type Props = {
  title: TextKey
  body?: TextKey
  confirmLabel: TextKey
  confirmDisabled?: boolean
  /** The action cannot be undone, so its button is red. */
  confirmDanger?: boolean
  onConfirm: () => void
  onCancel: () => void
  /** Shown between the text and the buttons. */
  children?: ReactNode
}

/** Asks the user to confirm an action. */
export const ConfirmDialog = (props: Props) => (
  <CentredDialog onClose={props.onCancel} style={styles.card}>
    <View style={styles.row}>
      <BaseText variant="subtitle1" fontStyle="semi-bold" multilangKey={props.title} style={styles.title} />
      <Touchable hitSlop={8} accessibilityLabel={translate('general.close')} onPress={props.onCancel}>
        <CloseIcon width={12} height={12} strokeWidth={3} color={Colors.black_03} />
      </Touchable>
    </View>
    {props.body ? <BaseText variant="subtitle2" multilangKey={props.body} /> : null}
    {props.children}
    <View style={styles.buttons}>
      <Button outline wrapContent multilangLabel="copilot.cancel" onPress={props.onCancel} />
      <Button
        wrapContent
        multilangLabel={props.confirmLabel}
        disabled={props.confirmDisabled}
        style={[props.confirmDanger && styles.danger, props.confirmDisabled && styles.disabled]}
        onPress={props.onConfirm}
      />
    </View>
  </CentredDialog>
)

const styles = StyleSheet.create({
  card: { width: '80%', borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  title: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: Spacing.XS },
  danger: { backgroundColor: DANGER },
  disabled: { opacity: 0.4 },
})
