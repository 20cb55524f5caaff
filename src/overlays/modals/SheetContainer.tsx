import { Fragment, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { Animated, type LayoutChangeEvent, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText, type BaseTextProps } from '@/design-system/text/BaseText'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { ignoreSecondTap } from '@/foundation/hooks/useCover'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { usePressBeside } from '@/foundation/hooks/usePressBeside'
import { runAfterInteractions } from '@/platform/interactions'
import { AreaBeside } from '../hosts/AreaBeside'
import { DialogView } from '../hosts/DialogView'
import { focusedInput } from '../hosts/focusedInput'
import { fadeIn, fadeOut, slideIn, slideOut } from '../hosts/motion'
import type { ActionSheetConfig } from '../hosts/types'
import { ActionItem } from './ActionItem'

type Props = { config: ActionSheetConfig; onLeaving: () => void; onGone: () => void }

/** The app's own action sheet: a box with the question and its entries, and a cancel box below it. */
export function SheetContainer({ config, onLeaving, onGone }: Props) {
  const { bottom } = useCustomInset()
  const strip = bottom + Spacing.L
  const [{ backdrop, offset, opacity }] = useState(() => ({
    backdrop: new Animated.Value(0),
    offset: new Animated.Value(0),
    opacity: new Animated.Value(0),
  }))
  const height = useRef(0)
  const chosen = useRef(false)
  // If the button that asks is low on the screen, "Yes" appears under the finger.
  useLayoutEffect(ignoreSecondTap, [])

  useEffect(() => {
    const input = focusedInput()
    input?.blur()
    return () => input?.focus()
  }, [])

  const enter = ({ nativeEvent }: LayoutChangeEvent) => {
    if (chosen.current) return
    height.current = nativeEvent.layout.height
    offset.setValue(height.current + strip)
    opacity.setValue(1)
    Animated.parallel([slideIn(offset, 0), fadeIn(backdrop, 1)]).start()
  }
  const closeWithAnim = () => {
    Animated.parallel([slideOut(offset, height.current + strip), fadeOut(backdrop, 0)]).start(onGone)
  }
  // Ignores further presses after the first choice, while the sheet slides out.
  const once = (choose: () => void) => () => {
    if (chosen.current) return
    chosen.current = true
    choose()
    onLeaving() // so that a sheet opened by the choice is not removed with this one
  }
  const dismiss = once(closeWithAnim)
  const pressBeside = usePressBeside(dismiss)
  useBackHandler(() => {
    dismiss()
    return false
  }, [])

  const { actions } = config
  const cancelLabel = config.labelCancel || undefined
  return (
    <View style={styles.layer} testID="action-sheet">
      <Animated.View style={[dim, { opacity: backdrop }]} />
      <AreaBeside testID="action-sheet-backdrop" style={[styles.fill, styles.beside]} onPress={pressBeside} />
      <Animated.View style={{ marginBottom: strip, opacity, transform: [{ translateY: offset }] }}>
        <DialogView style={styles.sheet} onLayout={enter}>
          <View style={styles.box}>
            <Heading
              fontStyle="semi-bold"
              multilangKey={config.txTitle}
              multilangOptions={config.tOptionTitle}
            >
              {config.title}
            </Heading>
            <Heading multilangKey={config.txMessage} multilangOptions={config.tOptionMessage}>
              {config.message}
            </Heading>
            {actions ? (
              actions.map((action, index) => (
                <Fragment key={index}>
                  {index > 0 && <View style={styles.separator} />}
                  <ActionItem
                    label={action.label}
                    txLabel={action.txLabel}
                    txLabelOption={action.tOptionLabel}
                    onPress={once(() => {
                      closeWithAnim()
                      requestAnimationFrame(() => action.onPress?.())
                    })}
                  />
                </Fragment>
              ))
            ) : (
              <ActionItem
                label={config.labelConfirm}
                txLabel={config.txLabelConfirm}
                labelStyle={styles.confirm}
                onPress={once(() => {
                  config.onConfirm?.()
                  closeWithAnim()
                })}
              />
            )}
          </View>
          {config.hideCancelBtn ? null : (
            <Touchable
              style={styles.cancel}
              onPress={once(() => {
                config.onCancel?.()
                runAfterInteractions(closeWithAnim)
              })}
            >
              <BaseText
                variant="subtitle1"
                fontStyle={actions ? 'bold' : 'regular'}
                textColor={actions ? Colors.error : undefined}
                multilangKey={config.txLabelCancel ?? (cancelLabel ? undefined : 'general.cancel')}
                style={styles.centred}
              >
                {cancelLabel}
              </BaseText>
            </Touchable>
          )}
        </DialogView>
      </Animated.View>
    </View>
  )
}

/** Title or message with a line below. Renders nothing without a text. */
const Heading = (props: BaseTextProps) =>
  props.multilangKey || props.children ? (
    <>
      <BaseText variant="subtitle2" {...props} style={styles.heading} />
      <View style={styles.separator} />
    </>
  ) : null

const dim = { ...absoluteFill, backgroundColor: Colors.blur_background }

const styles = StyleSheet.create({
  fill: absoluteFill,
  layer: { ...absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
  beside: { cursor: 'auto' },
  sheet: { paddingHorizontal: Spacing.L },
  box: { alignItems: 'center', borderRadius: Radius.S, backgroundColor: Colors.white_01, overflow: 'hidden' },
  heading: { paddingHorizontal: 40, paddingVertical: 24, textAlign: 'center' },
  separator: { width: '100%', height: 1, backgroundColor: Colors.white_04 },
  confirm: { color: Colors.orange_01 },
  cancel: {
    marginTop: Spacing.L,
    paddingVertical: Spacing.M,
    borderRadius: Radius.S,
    backgroundColor: Colors.white_01,
  },
  centred: { textAlign: 'center' },
})
