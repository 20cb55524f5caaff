import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { isLost } from '@/foundation/query/lostOrUnknown'
import { getIconFile } from '@/overlays/attachments/form/getIconFile'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { useQueryEventAttachments } from '../../../queries/useQueryEventAttachments'

type Props = { eventId: string; groupId?: string; currentLang: string }

/** The files of an event for `currentLang` and for all languages. If none is for `currentLang`, shows all files. */
export function FileInfo({ eventId, groupId, currentLang }: Props) {
  const query = useQueryEventAttachments({ eventId, isCorporateEvent: !!groupId })
  const { data: files, refetch } = query
  const hasOwn = files?.some(({ lang }) => lang === currentLang)
  const shown = hasOwn ? files?.filter(({ lang }) => !lang || lang === currentLang) : files
  return (
    <View style={styles.scene}>
      {files || !isLost(query) ? null : <LoadFailure onRetry={refetch} style={styles.failure} />}
      {shown?.map(({ id, fileName, url, lang }) => (
        <Touchable
          key={id}
          testID="event-file"
          style={styles.file}
          onPress={() => showBottomSheet('fileViewer', { props: { selectedFileUrl: url } })}
        >
          {getIconFile(fileName)}
          <BaseText variant="subtitle2" numberOfLines={2} style={styles.name}>
            {lang && lang !== currentLang ? `${fileName} [${lang}]` : fileName}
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
  failure: { paddingHorizontal: Spacing.L },
})
