import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CameraAttachment } from '@/design-system/icons/CameraAttachment'
import { FileAttachment } from '@/design-system/icons/FileAttachment'
import { ImageAttachment } from '@/design-system/icons/ImageAttachment'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { leaveSheetFor } from '../hosts/calls'

const sources = [
  { option: 'Camera', Icon: CameraAttachment, label: 'supportCenter.takePhoto' },
  { option: 'Storage', Icon: ImageAttachment, label: 'supportCenter.chooseGallery' },
  { option: 'File', Icon: FileAttachment, label: 'orvex.post.file' },
] as const

const choose = (option: string) => leaveSheetFor(() => MyEventEmitter.emit('selectAttachmentOption', option))

/** Where an attachment comes from; forms hear the answer as an app event. */
export function SelectAttachmentSheet() {
  const { bottom } = useCustomInset()
  return (
    <View style={[styles.column, { paddingBottom: bottom }]}>
      {sources.map(({ option, Icon, label }) => (
        <Touchable key={option} hitSlop={reach} style={styles.row} onPress={() => choose(option)}>
          <Icon />
          <BaseText variant="subtitle2" fontStyle="medium" multilangKey={label} />
        </Touchable>
      ))}
    </View>
  )
}

const reach = { top: 10, bottom: 10 }

const styles = StyleSheet.create({
  column: { paddingTop: 12, paddingHorizontal: 16, gap: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
})
