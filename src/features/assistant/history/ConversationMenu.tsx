import { Pressable, useWindowDimensions, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { AgentDelete } from '@/design-system/icons/AgentDelete'
import { AgentPin } from '@/design-system/icons/AgentPin'
import { AgentRename } from '@/design-system/icons/AgentRename'
import { AgentUnpin } from '@/design-system/icons/AgentUnpin'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { BaseText } from '@/design-system/text/BaseText'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { PortalHostName } from '@/foundation/constants/AppConstants'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { TextKey } from '@/i18n/textKeys'
import { Portal } from '@/overlays/hosts/portal'
import { DANGER } from './ConfirmDialog'

/** Of which conversation, and where in the window. */
export type ItemMenu = { id: string; top: number; right: number }

const ENTRY_HEIGHT = 44
const HEIGHT = 3 * ENTRY_HEIGHT + 2

type Entry = { label: TextKey; Icon: IconComponent; color?: string; run: (id: string) => void }
type Props = {
  menu: ItemMenu
  isPinned: boolean
  onClose: () => void
  onPin: (id: string) => void
  onUnpin: (id: string) => void
  onRename: (id: string) => void
  onDelete: (id: string) => void
}

/** What can be done with a past conversation. */
export function ConversationMenu(props: Props) {
  const { menu, isPinned, onClose } = props
  const { height } = useWindowDimensions()
  const { bottom } = useCustomInset()
  // That of the last rows would leave the screen.
  const top = Math.min(menu.top, height - bottom - HEIGHT)

  const entries: Entry[] = [
    isPinned
      ? { label: 'copilot.unpin', Icon: AgentUnpin, run: props.onUnpin }
      : { label: 'copilot.pin', Icon: AgentPin, run: props.onPin },
    { label: 'copilot.rename', Icon: AgentRename, run: props.onRename },
    { label: 'copilot.delete', Icon: AgentDelete, color: DANGER, run: props.onDelete },
  ]
  return (
    <Portal hostName={PortalHostName.Dropdown}>
      <Pressable accessibilityRole="none" tabIndex={-1} style={styles.beside} onPress={onClose} />
      <View role="menu" style={[styles.card, { top, right: menu.right }]}>
        {entries.map(({ label, Icon, color = Colors.black_03, run }, index) => (
          <Touchable
            key={label}
            accessibilityRole="menuitem"
            style={[styles.entry, index ? styles.line : undefined]}
            onPress={() => {
              onClose()
              run(menu.id)
            }}
          >
            <Icon width={18} height={18} color={color} />
            <BaseText variant="subtitle2" textColor={color} multilangKey={label} />
          </Touchable>
        ))}
      </View>
    </Portal>
  )
}

const styles = StyleSheet.create((theme) => ({
  beside: { ...absoluteFill, cursor: 'auto' },
  card: {
    position: 'absolute',
    width: 160,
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
  line: { height: ENTRY_HEIGHT + 1, borderTopWidth: 1, borderTopColor: theme.neutral_4 },
}))
