import { memo, useState } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Gradient } from '@/design-system/feedback/Gradient'
import { Canvas } from '@/design-system/icons/drawing/Canvas'
import type { Drawing } from '@/design-system/icons/drawing/types'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { useLanguage } from '@/i18n/useLanguage'
import type { ArtifactSummary } from '../model/records'
import { getArtifactLook, getUpdatedLine } from './artifactCardLook'

const HEIGHT = responsiveHeight(180)

/** The side of a square in the grid that is drawn behind an artifact without a thumbnail. */
export const ARTIFACT_GRID_CELL_SIZE = responsiveHeight(18)

const GRID_WIDTH = Math.max(deviceWidth, deviceHeight)

/** The positions of the grid lines, one every `step`. */
const marks = (length: number, step: number) =>
  Array.from({ length: Math.ceil(length / step) }, (_, index) => (index + 1) * step - 0.5)

// Draws the grid as a single path instead of several hundred squares on each card.
const grid: Drawing = {
  size: [GRID_WIDTH, HEIGHT],
  viewBox: `0 0 ${GRID_WIDTH} ${HEIGHT}`,
  kind: 'line',
  ink: Colors.white_03,
  shapes: [
    [
      ...marks(GRID_WIDTH, ARTIFACT_GRID_CELL_SIZE).map((x) => `M${x} 0V${HEIGHT}`),
      ...marks(HEIGHT, ARTIFACT_GRID_CELL_SIZE).map((y) => `M0 ${y}H${GRID_WIDTH}`),
    ].join(''),
  ],
}

/** Gradient stops that are dark enough behind both lines of text. */
const SCRIM = [0, 0.35, 1]

type Props = { item: ArtifactSummary; onPress: (item: ArtifactSummary) => void }

/** An artifact in the list, with its thumbnail or an icon for its type. */
export const ArtifactCard = memo(function ArtifactCard({ item, onPress }: Props) {
  const { badge, Icon } = getArtifactLook(item.artifactType)
  useLanguage()
  useMinuteOfReturn()
  const [broken, setBroken] = useState<string>()
  const { thumbnailUrl } = item
  return (
    <Touchable activeOpacity={0.8} testID="artifact-card" style={styles.card} onPress={() => onPress(item)}>
      {thumbnailUrl && thumbnailUrl !== broken ? null : (
        <View style={styles.empty}>
          <View style={styles.grid}>
            <Canvas drawing={grid} width={GRID_WIDTH} height={HEIGHT} ink={grid.ink} strokeWidth={1} />
          </View>
          <View style={styles.chip}>
            <Icon width={22} height={22} color={Colors.grey_05} />
          </View>
        </View>
      )}
      {/* Stays mounted after an error, so that it can load again once the connection is back. */}
      {thumbnailUrl ? (
        <Picture source={thumbnailUrl} style={styles.fill} onError={() => setBroken(thumbnailUrl)} />
      ) : null}
      {badge ? (
        <View style={styles.badge}>
          <BaseText fontStyle="semi-bold" textColor={Colors.white_01}>
            {badge}
          </BaseText>
        </View>
      ) : null}
      <View style={styles.scrim}>
        <Gradient
          colors={['rgba(0,0,0,0)', AppTheme.overlay_scrim, AppTheme.overlay_scrim]}
          stops={SCRIM}
          towards="bottom"
        />
      </View>
      <View style={styles.texts}>
        <BaseText variant="subtitle2" fontStyle="semi-bold" textColor={Colors.white_01} numberOfLines={1}>
          {item.title}
        </BaseText>
        <BaseText textColor={Colors.white_01} numberOfLines={1}>
          {getUpdatedLine(item.updatedAt)}
        </BaseText>
      </View>
    </Touchable>
  )
})

const CHIP = responsiveHeight(54)

const styles = StyleSheet.create({
  card: {
    height: HEIGHT,
    borderRadius: Radius.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    backgroundColor: Colors.white_01,
    overflow: 'hidden',
  },
  fill: absoluteFill,
  empty: { ...absoluteFill, alignItems: 'center', justifyContent: 'center' },
  grid: { position: 'absolute', top: 0, left: 0 },
  chip: {
    width: CHIP,
    height: CHIP,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.M,
    backgroundColor: Colors.white_01,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.12)',
  },
  badge: {
    position: 'absolute',
    top: Spacing.S,
    right: Spacing.S,
    paddingVertical: Spacing.XXXS,
    paddingHorizontal: Spacing.XS,
    borderRadius: Radius.XS,
    backgroundColor: AppTheme.overlay_badge,
  },
  scrim: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '36%' },
  texts: { position: 'absolute', left: Spacing.M, right: Spacing.M, bottom: Spacing.XS },
})
