import { memo } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { translate } from '@/design-system/text/translate'
import { inBrowser, StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

type Props = { isShown: boolean; onPress: () => void }

/** Scrolls to the end of the chat. */
export const ScrollToEndButton = memo(({ isShown, onPress }: Props) => (
  <View style={[styles.place, isShown ? styles.shown : styles.hidden]} aria-hidden={!isShown}>
    <Touchable
      testID="scroll-to-end"
      delayPressIn={0}
      disabled={!isShown}
      accessibilityLabel={translate('general.spoken.scrollToEnd')}
      style={[styles.button, { backgroundColor: useTheme().primary }]}
      onPress={onPress}
    >
      <ChevronDown width={16} height={16} color={Colors.white_01} />
    </Touchable>
  </View>
))

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: Spacing.XS, alignSelf: 'center' },
  shown: { opacity: 1, pointerEvents: 'auto' },
  // In a browser, the icon of a disabled button still receives the mouse wheel, even without pointer events.
  hidden: { opacity: 0, pointerEvents: 'none', ...inBrowser({ visibility: 'hidden' }) },
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
})
