import { useRef } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { FadeLayer } from '@/design-system/feedback/FadeLayer'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { BaseText } from '@/design-system/text/BaseText'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { PortalHostName } from '@/foundation/constants/AppConstants'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { TextKey } from '@/i18n/textKeys'
import { AreaBeside } from '../hosts/AreaBeside'
import { DialogFocus } from '../hosts/DialogFocus'
import { Portal } from '../hosts/portal'
import { useAboveScreens } from '../hosts/screensBelow'
import { type Box, placeMenu } from './placeMenu'

export type MenuEntry = {
  /** Translation key of the text. Use `text` for a translated text. */
  label?: TextKey
  text?: string
  Icon?: IconComponent
  /** Set for every entry of a list in which exactly one entry is selected. */
  isChosen?: boolean
  isDanger?: boolean
  testID?: string
  onPress: () => void
}

type Props = {
  /** Position of the button that opened the menu, from `useDropdown`. Undefined while the menu is closed. */
  box?: Box
  close: () => void
  entries: (MenuEntry | false | null | undefined)[]
  /** "box" makes the menu as wide as `box`. */
  width?: number | 'box'
  testID?: string
}

/** A small menu below a button. Pressing an entry closes the menu and runs the entry's action immediately. */
export function DropdownMenu({ box, close, entries, width = 200, testID }: Props) {
  const { primary } = useTheme()
  const window = useWindowDimensions()
  const { bottom } = useCustomInset()
  // Keeps the last position while the menu fades out.
  const latest = useRef(box)
  if (box) latest.current = box
  const isOpen = Boolean(box)
  const card = useRef<View>(null)
  useAboveScreens(isOpen)

  useBackHandler(() => {
    if (isOpen) close()
    return !isOpen
  }, [isOpen, close])

  const place = latest.current
  if (!place) return null
  const shown = entries.filter((entry) => !!entry)
  const size = { width: width === 'box' ? place.width : width, height: shown.length * ENTRY_HEIGHT }
  return (
    <Portal hostName={PortalHostName.Dropdown}>
      <FadeLayer isShown={isOpen}>
        <AreaBeside accessibilityRole="none" style={styles.beside} onPress={close} />
        {isOpen ? <DialogFocus dialog={card} isNamed /> : null}
        <View
          ref={card}
          role="menu"
          testID={testID}
          style={[styles.card, placeMenu(place, size, window, bottom)]}
        >
          <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
            {shown.map(({ label, text, Icon, isChosen, isDanger, onPress, ...entry }, index) => {
              const color = isDanger ? AppTheme.character_danger : Colors.black_03
              return (
                <Touchable
                  key={label ?? `${text} ${index}`}
                  testID={entry.testID}
                  accessibilityRole="menuitem"
                  accessibilityState={isChosen === undefined ? undefined : { selected: isChosen }}
                  style={[styles.entry, index > 0 && styles.line]}
                  onPress={() => {
                    if (!isOpen) return
                    close()
                    onPress()
                  }}
                >
                  {Icon ? <Icon width={18} height={18} color={color} /> : null}
                  <BaseText
                    variant="subtitle2"
                    numberOfLines={1}
                    textColor={color}
                    multilangKey={label}
                    style={styles.label}
                  >
                    {text}
                  </BaseText>
                  {isChosen ? <CheckIcon width={16} height={16} color={primary} /> : null}
                </Touchable>
              )
            })}
          </ScrollView>
        </View>
      </FadeLayer>
    </Portal>
  )
}

const ENTRY_HEIGHT = 46

const styles = StyleSheet.create({
  beside: { ...absoluteFill, cursor: 'auto' },
  card: {
    position: 'absolute',
    borderRadius: Radius.S,
    backgroundColor: Colors.white_01,
    boxShadow: '0 4px 20px rgba(0, 0, 0, 0.16)',
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    height: ENTRY_HEIGHT,
    paddingHorizontal: Spacing.L,
  },
  line: { borderTopWidth: 1, borderTopColor: AppTheme.neutral_4 },
  label: { flex: 1 },
})
