import { memo, useState } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { extensionOf } from '@/design-system/files/extensionOf'
import { FileTypeIcon } from '@/design-system/files/FileTypeIcon'
import { CloseIcon } from '@/design-system/icons/CloseIcon'
import { ErrorRoundedIcon } from '@/design-system/icons/ErrorRoundedIcon'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { showMedia } from '@/overlays/hosts/calls'
import type { PendingAttachment } from '../model/records'
import { formatFileSize } from '../services/fileFigures'

const PICTURES = ['png', 'jpg', 'jpeg', 'webp', 'gif']

const isPicture = ({ mimeType, fileName }: PendingAttachment) =>
  mimeType.startsWith('image/') || PICTURES.includes(extensionOf(fileName))

function Tile({ attachment }: { attachment: PendingAttachment }) {
  const { localUri, mimeType, fileName, failed } = attachment
  const [isBroken, setIsBroken] = useState(false)
  if (failed) return <ErrorRoundedIcon width={22} height={22} />
  if (!isPicture(attachment) || isBroken) return <FileTypeIcon mimeType={mimeType} fileName={fileName} />
  return (
    <Touchable
      accessibilityLabel={fileName}
      onPress={() => showMedia([{ id: localUri, path: localUri, type: 'image' }])}
    >
      <Picture source={localUri} style={styles.picture} onError={() => setIsBroken(true)} />
    </Touchable>
  )
}

export type AttachmentChipProps = { attachment: PendingAttachment; onRemove: () => void }

/** A file attached to the next question. */
export const AttachmentChip = memo(function AttachmentChip({ attachment, onRemove }: AttachmentChipProps) {
  const { fileName, sizeBytes, uploadedId, failed } = attachment
  const { primary } = useTheme()
  return (
    <View style={styles.chip} testID="attachment-chip">
      <View style={styles.tile}>
        <Tile attachment={attachment} />
      </View>
      <View style={styles.texts}>
        <BaseText
          fontStyle="medium"
          numberOfLines={1}
          textColor={failed ? Colors.red_01 : Colors.text}
          style={styles.name}
        >
          {fileName}
        </BaseText>
        {failed ? (
          <BaseText
            numberOfLines={1}
            textColor={Colors.red_01}
            multilangKey="copilot.upload_failed"
            style={styles.note}
          />
        ) : (
          <BaseText numberOfLines={1} textColor={Colors.grey_05} style={styles.note}>
            {formatFileSize(sizeBytes)}
          </BaseText>
        )}
      </View>
      {uploadedId || failed ? (
        <Touchable
          hitSlop={12}
          accessibilityLabel={`${translate('general.remove')} ${fileName}`}
          style={styles.remove}
          onPress={onRemove}
        >
          <CloseIcon width={8} height={8} strokeWidth={3} color={Colors.white_01} />
        </Touchable>
      ) : (
        <LoadingCustom size={16} tintColor={primary} />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    width: responsiveWidth(160),
    padding: Spacing.XS,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.S,
    backgroundColor: Colors.white_01,
  },
  tile: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.S,
    overflow: 'hidden',
  },
  picture: { width: 32, height: 32 },
  texts: { flex: 1 },
  name: { fontSize: 11, lineHeight: 15 },
  note: { fontSize: 10, lineHeight: 14 },
  remove: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.grey_16,
  },
})
