import { BaseButton, type BaseButtonProps } from './BaseButton'
import { ConnectButton } from './ConnectButton'
import { DisLikeButton } from './DisLikeButton'
import { IconButton } from './IconButton'
import { LikeButton } from './LikeButton'
import { SendChatAIBoxButton } from './SendChatAIBoxButton'
import { ShortcutButton } from './ShortcutButton'
import { SubmitNoteButton } from './SubmitNoteButton'
import { TextButton } from './TextButton'

/** All buttons of the app: the standard button and its variants. */
export const Button = Object.assign((props: BaseButtonProps) => <BaseButton {...props} />, {
  Text: TextButton,
  Icon: IconButton,
  Shortcut: ShortcutButton,
  Connect: ConnectButton,
  Like: LikeButton,
  DisLike: DisLikeButton,
  SubmitNote: SubmitNoteButton,
  SendChatAIBoxButton,
})
