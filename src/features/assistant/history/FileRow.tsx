import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { FileTypeIcon } from '@/design-system/files/FileTypeIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { ConversationAttachment } from '../model/records'
import { formatFileSize } from '../services/fileFigures'

type Props = {
  file: ConversationAttachment
  /** Starts at 1. */
  position: number
  isOpening: boolean
  onPress: (file: ConversationAttachment) => void
}

/** A file of the conversation. */
export function FileRow({ file, position, isOpening, onPress }: Props) {
  const { originalFileName, mimeType, sizeBytes, sentAt } = file
  const { primary } = useTheme()
  const details = [formatFileSize(sizeBytes), sentAt && new Date(sentAt).toLocaleString()]
  return (
    <Touchable testID="conversation-file" style={styles.row} onPress={() => onPress(file)}>
      <BaseText textColor={Colors.grey_05} style={styles.position}>
        {position}.
      </BaseText>
      <View style={styles.icon}>
        <FileTypeIcon fileName={originalFileName} mimeType={mimeType} size={36} />
      </View>
      <View style={styles.texts}>
        <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={1}>
          {originalFileName}
        </BaseText>
        <BaseText textColor={Colors.grey_05} numberOfLines={1}>
          {details.filter(Boolean).join(' • ')}
        </BaseText>
      </View>
      {isOpening ? <LoadingCustom size={16} tintColor={primary} /> : null}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minHeight: 60,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.XS,
  },
  position: { minWidth: 20 },
  icon: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: Spacing.XXXS },
})
