import { CameraAttachment } from '@/design-system/icons/CameraAttachment'
import { FileAttachment } from '@/design-system/icons/FileAttachment'
import { ImageAttachment } from '@/design-system/icons/ImageAttachment'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { ActionRows } from './ActionRows'

const choose = (option: string) => () => MyEventEmitter.emit('selectAttachmentOption', option)

const sources = [
  { Icon: CameraAttachment, label: 'supportCenter.takePhoto', onPress: choose('Camera') },
  { Icon: ImageAttachment, label: 'supportCenter.chooseGallery', onPress: choose('Storage') },
  { Icon: FileAttachment, label: 'orvex.post.file', onPress: choose('File') },
] as const

/** Sheet with the attachment sources. Forms receive the choice as the app event "selectAttachmentOption". */
export const SelectAttachmentSheet = () => <ActionRows rows={sources} />
