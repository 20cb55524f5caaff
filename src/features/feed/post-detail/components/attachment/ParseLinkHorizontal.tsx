import { type StyleProp, View, type ViewStyle } from 'react-native'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import SmartImage from '@/overlays/media/SmartImage'

type Props = {
  title: string
  description: string
  thumbnail?: string | null
  isShowThumbnail?: boolean
  style?: StyleProp<ViewStyle>
  onPress: () => void
}

/** A small preview of a web page, with the picture beside the texts. */
export function ParseLinkHorizontal({
  isShowThumbnail = true,
  thumbnail,
  title,
  description,
  style,
  onPress,
}: Props) {
  return (
    <Touchable accessibilityRole="link" testID="comment-link" style={[styles.card, style]} onPress={onPress}>
      {isShowThumbnail && thumbnail ? (
        <SmartImage
          source={{ uri: thumbnail }}
          resizeMode="contain"
          assetPlaceholder={images.imageNotFound}
          imageStyle={styles.picture}
        />
      ) : null}
      <View style={styles.texts}>
        <BaseText variant="body1" fontStyle="semi-bold" numberOfLines={2}>
          {title}
        </BaseText>
        <BaseText textColor={Colors.placeholder} numberOfLines={1}>
          {description}
        </BaseText>
      </View>
    </Touchable>
  )
}

const SIDE = responsiveWidth(74)

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderWidth: 1,
    borderRadius: Radius.S,
    borderColor: Colors.border,
    overflow: 'hidden',
  },
  picture: { width: SIDE, height: SIDE },
  texts: { flexShrink: 1, gap: Spacing.XXXS, paddingHorizontal: Spacing.M, paddingVertical: Spacing.XS },
})
