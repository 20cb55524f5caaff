import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { withoutDirections } from '@/foundation/helpers/plainText'
import { navigate } from '@/foundation/navigation/navigationService'
import { getIconFile } from '@/overlays/attachments/form/getIconFile'
import type { TaskFile } from '../../model/TaskRecord'
import { readJsonList } from '../../services/readJson'
import { tileStyles } from './TileText'

type TaskAttachmentsProps = {
  files?: readonly (TaskFile | string)[] | null
  hideTopBorder?: boolean
  /** The URL to open for a file that has no URL. */
  linkDetail?: string
}

/** The files of a task. */
export function TaskAttachments({ files, hideTopBorder, linkDetail }: TaskAttachmentsProps) {
  const entries = readJsonList<TaskFile | string | null>(files).filter((entry) => entry !== null)
  if (!entries.length) return null
  return (
    <View style={[styles.block, !hideTopBorder && styles.border]}>
      <BaseText multilangKey="work.attachments" style={tileStyles.heading} />
      {entries.map((entry, index) => {
        const file = typeof entry === 'string' ? { url: entry } : entry
        const name = withoutDirections(file.name || file.file_name || file.fileName || '')
        return (
          <Touchable
            key={index}
            accessibilityRole="link"
            style={styles.file}
            onPress={() => navigate('fileViewer', { url: file.url || linkDetail, title: name })}
          >
            {getIconFile(name)}
            <BaseText variant="subtitle2" numberOfLines={1} textColor={Colors.primary} style={styles.name}>
              {name}
            </BaseText>
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: Spacing.XS },
  border: { paddingTop: Spacing.M, borderTopWidth: 0.5, borderTopColor: Colors.grey_10 },
  file: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  name: { flex: 1 },
})
