import { AgentDelete } from '@/design-system/icons/AgentDelete'
import { AgentPin } from '@/design-system/icons/AgentPin'
import { AgentRename } from '@/design-system/icons/AgentRename'
import { AgentUnpin } from '@/design-system/icons/AgentUnpin'
import { DropdownMenu } from '@/overlays/menus/DropdownMenu'
import type { Box } from '@/overlays/menus/placeMenu'

/** The id of the conversation, and the position of its menu button in the window. */
export type ItemMenu = { id: string; box: Box }

type Props = {
  menu: ItemMenu
  isPinned: boolean
  onClose: () => void
  onPin: (id: string) => void
  onUnpin: (id: string) => void
  onRename: (id: string) => void
  onDelete: (id: string) => void
}

/** The menu of a past conversation. */
export const ConversationMenu = ({ menu: { id, box }, isPinned, onClose, ...props }: Props) => (
  <DropdownMenu
    width={160}
    box={box}
    close={onClose}
    entries={[
      isPinned
        ? { Icon: AgentUnpin, label: 'copilot.unpin', onPress: () => props.onUnpin(id) }
        : { Icon: AgentPin, label: 'copilot.pin', onPress: () => props.onPin(id) },
      { Icon: AgentRename, label: 'copilot.rename', onPress: () => props.onRename(id) },
      { Icon: AgentDelete, label: 'copilot.delete', isDanger: true, onPress: () => props.onDelete(id) },
    ]}
  />
)
