import { type ReactNode, useRef, useState } from 'react'
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { scrollsToTop } from '@/design-system/lists/scrollsToTop'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { EARLY_TAP_MS } from '@/foundation/hooks/usePressBeside'
import { goBack } from '@/foundation/navigation/navigationService'
import type { TextKey } from '@/i18n/textKeys'
import { KeyboardTrackingView } from '@/overlays/sheets/KeyboardTrackingView'
import { SecondaryButton } from './SecondaryButton'

/** The maximum length of a note in these forms, in characters. */
export const NOTE_LENGTH = 2000

type Props = {
  /** The label of the submit button. */
  label: TextKey
  disabled?: boolean
  /** Disables the content and Cancel while the form is being submitted. */
  isSending: boolean
  onSubmit: () => unknown
  contentStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A scrollable form above a Cancel and a submit button. Keeps the focused field above the keyboard. */
export function FormPage({ label, disabled, isSending, onSubmit, contentStyle, children }: Props) {
  const { bottom, keyboardExcludeInset } = useCustomInset()
  const scroll = useRef<ScrollView>(null)
  const offset = useRef(0)
  // The second tap of a double tap on the button that opens the form would submit it unread. A submit button
  // that is disabled at first needs input, so a double tap cannot press it.
  const [openedAt] = useState(() => (disabled ? -Infinity : performance.now()))
  const submit = () => performance.now() - openedAt >= EARLY_TAP_MS && onSubmit()
  // In a browser, `inert` also keeps the keyboard focus out of the content.
  const reach = { inert: isSending }
  return (
    <>
      <ScrollView
        scrollsToTop={scrollsToTop}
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
          <Button multilangLabel={label} disabled={disabled} isLoading={isSending} onPress={submit} />
        </View>
      </KeyboardTrackingView>
    </>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  resting: { pointerEvents: 'none' },
  footer: {
    backgroundColor: Colors.white_01,
    borderTopWidth: 1,
    borderTopColor: AppTheme.conditional_button_divider,
  },
  buttons: { flexDirection: 'row', gap: Spacing.L, paddingHorizontal: Spacing.L, paddingTop: Spacing.S },
})
