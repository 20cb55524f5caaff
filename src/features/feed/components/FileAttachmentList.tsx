import { useEffect, useRef } from 'react'
import { type ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CloseOutlinedIcon } from '@/design-system/icons/CloseOutlinedIcon'
import { SidewaysScrollView } from '@/design-system/layout/SidewaysScrollView'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { formatFileSize } from '@/foundation/helpers/figures'
import { navigate } from '@/foundation/navigation/navigationService'
import { getIconFile } from '@/overlays/attachments/form/getIconFile'

export type ListedFile = { id: string; filename?: string | null; size?: number | null; path?: string | null }

export type FileAttachmentListProps = {
  data: readonly ListedFile[]
  onRemoveFile?: (id: string) => void
  /** A press opens the file. */
  pressable?: boolean
  removeable?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** Files side by side. For a few files a scroll view renders faster than a nested list. */
export function FileAttachmentList(props: FileAttachmentListProps) {
  const { data, onRemoveFile, pressable = false, removeable = true, containerStyle } = props
  const scroller = useRef<ScrollView>(null)
  const count = useRef(data.length)

  useEffect(() => {
    if (count.current === data.length) return
    count.current = data.length
    scroller.current?.scrollTo({ x: 0, animated: true })
  }, [data.length])

  if (!data.length) return null
  return (
    <SidewaysScrollView
      ref={scroller}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={[styles.list, containerStyle]}
      contentContainerStyle={styles.row}
    >
      {data.map(({ id, filename, size, path }, index) => (
        <View key={`${id}-${index}`}>
          <Touchable
            disabled={!pressable}
            testID="file-chip"
            style={styles.chip}
            onPress={() => navigate('fileViewer', { url: path, title: filename })}
          >
            {getIconFile(filename)}
            <View style={styles.texts}>
              <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={1}>
                {filename}
              </BaseText>
              <BaseText fontStyle="medium" textColor={Colors.placeholder} numberOfLines={1}>
                {formatFileSize(size)}
              </BaseText>
            </View>
          </Touchable>
          {removeable ? (
            <Touchable
              hitSlop={10}
              accessibilityLabel={`${translate('general.remove')} ${filename ?? ''}`}
              style={styles.remove}
              onPress={() => onRemoveFile?.(id)}
            >
              <CloseOutlinedIcon width={10} color={Colors.white_01} />
            </Touchable>
          ) : null}
        </View>
      ))}
    </SidewaysScrollView>
  )
}

const styles = StyleSheet.create({
  // By default a scroll view fills all free height.
  list: { flexGrow: 0, flexShrink: 0 },
  row: { gap: Spacing.XS, paddingHorizontal: Spacing.L },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    width: 0.7 * deviceWidth,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.S,
    borderRadius: Radius.S,
    borderWidth: 1,
    borderColor: Colors.grey_10,
    backgroundColor: Colors.grey_01,
  },
  texts: { flex: 1 },
  remove: {
    position: 'absolute',
    top: Spacing.XXS,
    right: Spacing.XXS,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.white_01,
    backgroundColor: Colors.grey_11,
  },
})
