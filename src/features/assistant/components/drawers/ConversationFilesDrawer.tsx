import { DrawerPlaceholder } from './DrawerPlaceholder'

export type ConversationFilesDrawerProps = {
  conversationId?: string
  visible: boolean
  onClose: () => void
}

/** The files of the conversation. */
export const ConversationFilesDrawer = ({ visible, onClose }: ConversationFilesDrawerProps) => (
  <DrawerPlaceholder visible={visible} onClose={onClose} />
)
