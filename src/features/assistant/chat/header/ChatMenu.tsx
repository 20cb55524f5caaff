import { AgentArtifactsIcon } from '@/design-system/icons/AgentArtifactsIcon'
import { AgentConversationIcon } from '@/design-system/icons/AgentConversationIcon'
import { AgentNewChatIcon } from '@/design-system/icons/AgentNewChatIcon'
import { AgentProjectIcon } from '@/design-system/icons/AgentProjectIcon'
import { AgentRename } from '@/design-system/icons/AgentRename'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import type { TextKey } from '@/i18n/textKeys'
import { DropdownMenu } from '@/overlays/menus/DropdownMenu'
import type { Box } from '@/overlays/menus/placeMenu'

export type ChatMenuAction = 'newChat' | 'rename' | 'conversations' | 'projects' | 'artifacts'

const entries: { action: ChatMenuAction; label: TextKey; Icon: IconComponent }[] = [
  { action: 'newChat', label: 'copilot.new_chat', Icon: AgentNewChatIcon },
  { action: 'rename', label: 'copilot.rename', Icon: AgentRename },
  { action: 'conversations', label: 'copilot.conversations', Icon: AgentConversationIcon },
  { action: 'projects', label: 'copilot.project_menu_item', Icon: AgentProjectIcon },
  { action: 'artifacts', label: 'copilot.artifacts_menu_item', Icon: AgentArtifactsIcon },
]

type Props = {
  /** The position of the button that opens the menu. Undefined while the menu is closed. */
  box?: Box
  close: () => void
  canRename: boolean
  onPress: (action: ChatMenuAction) => void
}

/** The menu of the "more" button in the header. */
export const ChatMenu = ({ box, close, canRename, onPress }: Props) => (
  <DropdownMenu
    box={box}
    close={close}
    entries={entries.map(
      ({ action, ...entry }) =>
        (canRename || action !== 'rename') && { ...entry, onPress: () => onPress(action) },
    )}
  />
)
