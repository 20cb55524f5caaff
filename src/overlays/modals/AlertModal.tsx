import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { Animated, Modal, type TextStyle, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { AlertUnsaveIcon } from '@/design-system/icons/AlertUnsaveIcon'
import { CancelParcelIcon } from '@/design-system/icons/CancelParcelIcon'
import { DeleteRecipientIcon } from '@/design-system/icons/DeleteRecipientIcon'
import { ModalContent } from '@/design-system/layout/ModalContent'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { ignoreSecondTap } from '@/foundation/hooks/useCover'
import { fadeIn } from '../hosts/motion'
import type { AlertHost, AlertModalOptions } from '../hosts/types'

const icons = { warning: AlertUnsaveIcon, delete: DeleteRecipientIcon, cancel: CancelParcelIcon }

/** Centred dialog that asks for confirmation, such as before deleting something or discarding edits. */
export function AlertModal({ ref }: { ref: Ref<AlertHost> }) {
  const [options, setOptions] = useState<AlertModalOptions>()
  const shown = useRef<AlertModalOptions>(undefined)

  const show = (next?: AlertModalOptions) => {
    shown.current = next
    setOptions(next)
  }
  const hide = () => show(undefined)
  // Copies the options, because a button may show the same object again, and `press` must notice that.
  useImperativeHandle(ref, () => ({ show: (next) => show({ ...next }), hide }))

  // On each change, because a question can replace another one, such as when the user leaves two forms at once.
  useLayoutEffect(() => {
    if (options) ignoreSecondTap()
  }, [options])
  useBackHandler(() => {
    hide()
    return !options
  }, [options])

  if (!options) return null
  const press = (handler?: () => void) => () => {
    handler?.()
    // The handler may have opened another dialog, which must stay.
    if (shown.current === options) hide()
  }
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={hide}
    >
      <AlertCard
        {...options}
        onPressLeftBtn={press(options.onPressLeftBtn)}
        onPressRightBtn={press(options.onPressRightBtn)}
      />
    </Modal>
  )
}

function AlertCard(options: AlertModalOptions) {
  const { title, description, leftBtnTitle, rightBtnTitle } = options
  const Icon = icons[options.variant ?? 'warning'] ?? AlertUnsaveIcon
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => fadeIn(opacity, 1).start(), [opacity])

  return (
    <Animated.View style={[layer, { opacity }]}>
      <ModalContent testID="alert-modal" role="alertdialog" aria-label={title} style={styles.card}>
        <View style={styles.icon}>
          <Icon />
        </View>
        {title ? (
          <BaseText variant="subtitle1" fontStyle="bold" style={styles.text}>
            {title}
          </BaseText>
        ) : null}
        {description ? (
          <BaseText variant="subtitle2" style={[styles.text, styles.description]}>
            {description}
          </BaseText>
        ) : null}
        <View style={styles.buttons}>
          {leftBtnTitle ? (
            <Button
              label={leftBtnTitle}
              style={styles.left}
              labelStyle={[styles.leftLabel, options.leftBtnStyle as TextStyle]}
              onPress={options.onPressLeftBtn}
            />
          ) : null}
          {rightBtnTitle ? (
            <Button label={rightBtnTitle} style={options.rightBtnStyle} onPress={options.onPressRightBtn} />
          ) : null}
        </View>
      </ModalContent>
    </Animated.View>
  )
}

const layer = {
  flex: 1,
  justifyContent: 'center',
  alignItems: 'center',
  paddingHorizontal: responsiveWidth(45),
  backgroundColor: '#00000066',
} as const

const styles = StyleSheet.create({
  card: {
    width: '100%',
    padding: Spacing.XL,
    borderRadius: Radius.M,
    backgroundColor: AppTheme.character_white,
  },
  icon: { alignItems: 'center', marginBottom: Spacing.XS },
  text: { textAlign: 'center' },
  description: { marginTop: 8 },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 20 },
  left: { backgroundColor: AppTheme.neutral_4 },
  leftLabel: { color: AppTheme.neutral_13 },
})
