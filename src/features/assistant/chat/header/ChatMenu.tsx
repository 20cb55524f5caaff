import { Pressable, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { AgentArtifactsIcon } from '@/design-system/icons/AgentArtifactsIcon'
import { AgentConversationIcon } from '@/design-system/icons/AgentConversationIcon'
import { AgentNewChatIcon } from '@/design-system/icons/AgentNewChatIcon'
import { AgentProjectIcon } from '@/design-system/icons/AgentProjectIcon'
import { AgentRename } from '@/design-system/icons/AgentRename'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { BaseText } from '@/design-system/text/BaseText'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import type { TextKey } from '@/i18n/textKeys'

export type ChatMenuAction = 'newChat' | 'rename' | 'conversations' | 'projects' | 'artifacts'

const entries: { action: ChatMenuAction; label: TextKey; Icon: IconComponent }[] = [
  { action: 'newChat', label: 'copilot.new_chat', Icon: AgentNewChatIcon },
  { action: 'rename', label: 'copilot.rename', Icon: AgentRename },
  { action: 'conversations', label: 'copilot.conversations', Icon: AgentConversationIcon },
  { action: 'projects', label: 'copilot.project_menu_item', Icon: AgentProjectIcon },
  { action: 'artifacts', label: 'copilot.artifacts_menu_item', Icon: AgentArtifactsIcon },
]

type Props = {
  /** Where the header ends. */
  top: number
  canRename: boolean
  onClose: () => void
  onPress: (action: ChatMenuAction) => void
}

/** Drops down below the header's more button. */
export function ChatMenu({ top, canRename, onClose, onPress }: Props) {
  useBackHandler(() => {
    onClose()
    return false
  })
  return (
    <View style={styles.layer}>
      <Pressable accessibilityRole="none" tabIndex={-1} style={styles.beside} onPress={onClose} />
      <View role="menu" style={[styles.card, { top }]}>
        {entries
          .filter(({ action }) => canRename || action !== 'rename')
          .map(({ action, label, Icon }, index) => (
            <Touchable
              key={action}
              accessibilityRole="menuitem"
              style={[styles.entry, index ? styles.line : undefined]}
              onPress={() => {
                onClose()
                onPress(action)
              }}
            >
              <Icon width={20} height={20} color={Colors.black_03} />
              <BaseText variant="subtitle2" multilangKey={label} />
            </Touchable>
          ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create((theme) => ({
  layer: absoluteFill,
  beside: { ...absoluteFill, cursor: 'auto' },
  card: {
    position: 'absolute',
    right: Spacing.L,
    width: responsiveWidth(200),
    borderRadius: Radius.S,
    backgroundColor: Colors.white_01,
    boxShadow: '0 4px 20px rgba(0, 0, 0, 0.16)',
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 48,
    paddingHorizontal: Spacing.L,
  },
  line: { borderTopWidth: 1, borderTopColor: theme.neutral_4 },
}))
