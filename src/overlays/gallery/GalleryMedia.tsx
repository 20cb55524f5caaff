import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'
import { formatDuration } from '@/foundation/helpers/figures'
import { usePoster } from '../media/SingleThumbnail'
import type { GalleryItem } from './galleryItem'

export type GalleryMediaProps = {
  data: GalleryItem
  /** The item's position in the order of selection, starting at 0. */
  selectedIndex?: number
  onSelect: (item: GalleryItem) => void
}

/** One picture or video of the grid. */
export const GalleryMedia = memo(function GalleryMedia({ data, selectedIndex, onSelect }: GalleryMediaProps) {
  const { primary } = useTheme()
  const isSelected = selectedIndex !== undefined
  const { path, modifiedAt } = data
  // Only videos can lack a thumbnail.
  const thumbnail = usePoster({ media: { type: 'video', path, thumbnail: data.thumbnail } })
  return (
    <Touchable
      activeOpacity={1}
      accessibilityRole="checkbox"
      accessibilityLabel={data.filename}
      aria-checked={isSelected}
      testID="gallery-media"
      style={styles.cell}
      onPress={() => onSelect(data)}
    >
      {thumbnail ? (
        // An edited picture keeps its URL, so only a remount reloads it.
        <Picture key={`${path} ${modifiedAt}`} source={{ uri: thumbnail }} style={styles.picture} />
      ) : null}
      <View style={[styles.badge, isSelected ? { backgroundColor: primary } : styles.ring]}>
        {isSelected ? (
          <BaseText fontStyle="medium" textColor={Colors.white_01} style={styles.place}>
            {selectedIndex + 1}
          </BaseText>
        ) : null}
      </View>
      {data.duration ? (
        <View style={styles.duration}>
          <BaseText textColor={Colors.white_01} style={styles.time}>
            {formatDuration(data.duration)}
          </BaseText>
        </View>
      ) : null}
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create({
  // As wide as its column: a third of the window less the gaps.
  cell: { width: '100%', aspectRatio: 1, backgroundColor: Colors.grey_15 },
  picture: { width: '100%', height: '100%' },
  badge: {
    position: 'absolute',
    top: Spacing.XS,
    right: Spacing.XS,
    alignItems: 'center',
    justifyContent: 'center',
    width: FontSize.XL,
    height: FontSize.XL,
    borderRadius: FontSize.XL / 2,
  },
  ring: { borderWidth: 2, borderColor: Colors.white_01 },
  place: { fontSize: FontSize.S, lineHeight: FontSize.XL, textAlign: 'center' },
  time: { fontSize: FontSize.S, lineHeight: 16 },
  duration: {
    position: 'absolute',
    right: Spacing.XS,
    bottom: Spacing.XS,
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXS,
    borderRadius: Radius.L,
    backgroundColor: `${Colors.black_03}CC`,
  },
})
