import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { FileAttachmentList } from '@/features/feed/components'
import { FormAttachButton } from '@/overlays/attachments/form/FormAttachButton'
import { FormMedia } from '@/overlays/attachments/form/FormMedia'
import type { SupportAttachmentsState } from './useSupportAttachments'

type Props = { attachments: SupportAttachmentsState }

/** The attachments of a request, with a button to add more. */
export const SupportAttachments = observer(function SupportAttachments({ attachments }: Props) {
  const { tray, pictures, removeMediaAttachment } = attachments
  const media = [...(tray.camera ? [{ ...tray.camera }] : []), ...pictures]
  return (
    <View style={styles.column}>
      <FormAttachButton />
      {media.length ? (
        <View style={styles.wide}>
          <FormMedia media={media} containerStyle={styles.media} onRemove={removeMediaAttachment} />
        </View>
      ) : null}
      <FileAttachmentList
        data={tray.storageDocCompute}
        containerStyle={styles.wide}
        onRemoveFile={tray.removeStorageDoc}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  column: { gap: Spacing.M },
  // The lists scroll across the full width of the screen.
  wide: { marginHorizontal: -Spacing.L },
  media: { justifyContent: 'flex-start', paddingHorizontal: Spacing.L },
})
