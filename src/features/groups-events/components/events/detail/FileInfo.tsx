import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { getIconFile } from '@/overlays/attachments/form/getIconFile'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { useQueryEventAttachments } from '../../../queries/useQueryEventAttachments'

type Props = { eventId: string; groupId?: string; currentLang: string }

/** The files of an event for readers of one language. */
export function FileInfo({ eventId, groupId, currentLang }: Props) {
  const { data: files } = useQueryEventAttachments({ eventId, isCorporateEvent: !!groupId })
  return (
    <View style={styles.scene}>
      {files
        ?.filter(({ lang }) => !lang || lang === currentLang)
        .map(({ id, fileName, url }) => (
          <Touchable
            key={id}
            testID="event-file"
            style={styles.file}
            onPress={() => showBottomSheet('fileViewer', { props: { selectedFileUrl: url } })}
          >
            {getIconFile(fileName)}
            <BaseText variant="subtitle2" numberOfLines={2} style={styles.name}>
              {fileName}
            </BaseText>
          </Touchable>
        ))}
    </View>
  )
}

const styles = StyleSheet.create({
  scene: { paddingVertical: Spacing.XS },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.XS,
  },
  name: { flex: 1 },
})
