import { type ComponentType, type ReactNode, useMemo } from 'react'
import { View } from 'react-native'
import { images } from '@/design-system/assets/images'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { EventContent } from '@/i18n/helpers/eventContent'
import type { MediaItem } from '@/overlays/hosts/types'
import HandleThumbnailImage from '@/overlays/media/HandleThumbnailImage'

type Props = {
  content?: EventContent
  maxWidth?: number
  /** How far the label is from the top. */
  labelTop?: number
  /** A wrapper for the label, for screens that animate it. */
  LabelFrame?: ComponentType<{ children: ReactNode }>
}

/** All covers have the aspect ratio of the placeholder image. */
const COVER_SHAPE = { width: 1125, height: 633 }

/** The picture of an event with its label in a corner. */
export function EventCover({ content, maxWidth, labelTop = Spacing.L, LabelFrame }: Props) {
  const { primary_1, primary } = useTheme()
  const cover = content?.cover ?? ''
  const pictures = useMemo(
    (): MediaItem[] => [{ type: 'image', path: cover, localAsset: images.eventDetail, ...COVER_SHAPE }],
    [cover],
  )
  const label = (
    <View style={[styles.badge, { backgroundColor: primary_1 }]}>
      <BaseText fontStyle="medium" numberOfLines={1} textColor={primary}>
        {content?.label || translate('orvex.events.meeting')}
      </BaseText>
    </View>
  )
  return (
    <>
      <HandleThumbnailImage mediaList={pictures} maxWidth={maxWidth} />
      <View style={[styles.corner, { top: labelTop }]}>
        {LabelFrame ? <LabelFrame>{label}</LabelFrame> : label}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'flex-end',
    pointerEvents: 'none',
  },
  badge: {
    maxWidth: 200,
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXS,
    borderTopLeftRadius: 5,
    borderBottomLeftRadius: 5,
    borderWidth: 0.5,
    borderColor: Colors.white_01,
  },
})
