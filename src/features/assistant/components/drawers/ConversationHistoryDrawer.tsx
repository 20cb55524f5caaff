import type { ConversationSummary } from '../../model/records'
import { DrawerPlaceholder } from './DrawerPlaceholder'

export type ConversationHistoryDrawerProps = {
  agentName: string
  conversations: ConversationSummary[]
  pinnedConversations: ConversationSummary[]
  isLoading: boolean
  hasNextPage: boolean
  visible: boolean
  onClose: () => void
  onSelectConversation: (id: string) => void
  onLoadMore: () => void
  onPinConversation: (id: string) => void
  onUnpinConversation: (id: string) => void
  onRenameConversation: (id: string, name: string) => void
  onDeleteConversation: (id: string) => void
}

/** The past conversations. */
export const ConversationHistoryDrawer = ({ visible, onClose }: ConversationHistoryDrawerProps) => (
  <DrawerPlaceholder visible={visible} onClose={onClose} />
)
