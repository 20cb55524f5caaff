import { type ReactNode, useRef } from 'react'
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { goBack } from '@/foundation/navigation/navigationService'
import type { TextKey } from '@/i18n/textKeys'
import { KeyboardTrackingView } from '@/overlays/sheets/KeyboardTrackingView'
import { SecondaryButton } from './SecondaryButton'

/** How much a note of these forms holds. */
export const NOTE_LENGTH = 2000

type Props = {
  /** Of the button that sends the form. */
  label: TextKey
  disabled?: boolean
  /** Nothing of it can be changed or taken back any more. */
  isSending: boolean
  onSubmit: () => unknown
  contentStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A form that scrolls above its two buttons. What somebody writes in stays above the keyboard. */
export function FormPage({ label, disabled, isSending, onSubmit, contentStyle, children }: Props) {
  const { bottom, keyboardExcludeInset } = useCustomInset()
  const scroll = useRef<ScrollView>(null)
  const offset = useRef(0)
  // Out of reach of a computer's keyboard, too.
  const reach = { inert: isSending }
  return (
    <>
      <ScrollView
        ref={scroll}
        style={styles.page}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y
        }}
      >
        <View {...reach} style={[contentStyle, isSending && styles.resting]}>
          {children}
        </View>
      </ScrollView>
      <KeyboardTrackingView
        excludeBottomInset={keyboardExcludeInset}
        style={styles.footer}
        onAvoidInputOffset={(hidden) =>
          scroll.current?.scrollTo({ y: offset.current + hidden, animated: true })
        }
      >
        <View style={[styles.buttons, { marginBottom: bottom }]}>
          <SecondaryButton multilangLabel="general.cancel" disabled={isSending} onPress={goBack} />
          <Button multilangLabel={label} disabled={disabled} isLoading={isSending} onPress={onSubmit} />
        </View>
      </KeyboardTrackingView>
    </>
  )
}

const styles = StyleSheet.create((theme) => ({
  page: { flex: 1 },
  resting: { pointerEvents: 'none' },
  footer: {
    backgroundColor: Colors.white_01,
    borderTopWidth: 1,
    borderTopColor: theme.conditional_button_divider,
  },
  buttons: { flexDirection: 'row', gap: Spacing.L, paddingHorizontal: Spacing.L, paddingTop: Spacing.S },
}))
