import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors } from '@/design-system/theme/tokens'
import type { UserAttachmentItem } from '../../model/AiChatbotModel'
import { formatFileSize } from '../../services/fileFigures'

/** Name and size of a file. */
export function FileNames({ item }: { item: UserAttachmentItem }) {
  return (
    <View style={styles.texts}>
      <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={1} textColor={AppTheme.neutral_11}>
        {item.fileName}
      </BaseText>
      {item.sizeBytes > 0 ? (
        <BaseText textColor={Colors.grey_05}>{formatFileSize(item.sizeBytes)}</BaseText>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ texts: { flex: 1 } })
