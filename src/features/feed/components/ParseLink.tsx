import { type StyleProp, View, type ViewStyle } from 'react-native'
import { images } from '@/design-system/assets/images'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ClockWiseIcon } from '@/design-system/icons/ClockWiseIcon'
import { CloseOutlinedIcon } from '@/design-system/icons/CloseOutlinedIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { responsiveHeight, responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { hexColorWithOpacity } from '@/foundation/helpers/figures'
import SmartImage from '@/overlays/media/SmartImage'
import { device } from '@/platform/device'

export type ParseLinkProps = {
  thumbnail?: string | null
  title?: string
  description?: string
  isShowChangeAction?: boolean
  isShowCloseAction?: boolean
  isLoading?: boolean
  style?: StyleProp<ViewStyle>
  onPress?: () => void
  onChange?: () => void
  onClose?: () => void
}

/** The preview of a web page. */
export function ParseLink(props: ParseLinkProps) {
  const { thumbnail, isShowChangeAction, isShowCloseAction } = props
  const actionCount = Number(!!isShowChangeAction) + Number(!!isShowCloseAction)
  if (props.isLoading) {
    return (
      <View style={[styles.card, styles.loading, props.style]}>
        <LottieView source={lotties.loading} colorFilters={loadingTint} style={styles.loader} />
      </View>
    )
  }
  return (
    <View style={[styles.card, props.style]}>
      <Touchable
        accessibilityRole="link"
        activeOpacity={0.8}
        disabled={!props.onPress}
        testID="link-card"
        onPress={props.onPress}
      >
        {thumbnail ? (
          <SmartImage
            source={{ uri: thumbnail }}
            assetPlaceholder={images.imageNotFound}
            resizeMode="cover"
            imageStyle={styles.picture}
          />
        ) : null}
        <View style={[styles.texts, !thumbnail && { paddingRight: roomFor(actionCount) }]}>
          <BaseText variant="body1" fontStyle="semi-bold" style={titleWeight}>
            {props.title}
          </BaseText>
          <BaseText textColor={Colors.placeholder} numberOfLines={1}>
            {props.description}
          </BaseText>
        </View>
      </Touchable>
      {actionCount ? (
        <View style={[styles.actions, thumbnail ? styles.overPicture : styles.overText]}>
          {isShowChangeAction ? (
            <Touchable
              style={styles.pill}
              accessibilityLabel={translate('general.change')}
              onPress={props.onChange}
            >
              <ClockWiseIcon width={16} color={Colors.white_01} />
              {thumbnail ? (
                <BaseText fontStyle="semi-bold" textColor={Colors.white_01} multilangKey="general.change" />
              ) : null}
            </Touchable>
          ) : (
            <View />
          )}
          {isShowCloseAction ? (
            <Touchable
              style={styles.pill}
              accessibilityLabel={translate('general.remove')}
              onPress={props.onClose}
            >
              <CloseOutlinedIcon width={16} color={Colors.white_01} />
            </Touchable>
          ) : null}
        </View>
      ) : null}
    </View>
  )
}

const HEIGHT = responsiveHeight(168)
const PILL = 16 + 2 * Spacing.XS
/** The space for the buttons beside the text, which has no picture above it. */
const roomFor = (actionCount: number) => Spacing.L + actionCount * (PILL + Spacing.M)
const loadingTint = [{ keypath: 'Pre-comp 1', color: Colors.grey_09 }]
// The system font of iPhones looks heavier.
const titleWeight = device.os === 'ios' ? ({ fontWeight: '500' } as const) : undefined

const styles = StyleSheet.create({
  card: { borderRadius: Radius.S, backgroundColor: Colors.card_background, overflow: 'hidden' },
  loading: { height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  loader: { width: responsiveWidth(65), height: responsiveWidth(65) },
  picture: { width: '100%', height: HEIGHT },
  texts: { paddingVertical: Spacing.XS, paddingHorizontal: Spacing.L, gap: Spacing.XXXS },
  actions: {
    position: 'absolute',
    left: Spacing.L,
    right: Spacing.L,
    flexDirection: 'row',
    gap: Spacing.M,
    pointerEvents: 'box-none',
  },
  overPicture: { top: Spacing.L, justifyContent: 'space-between' },
  overText: { top: Spacing.XS, justifyContent: 'flex-end' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XXS,
    padding: Spacing.XS,
    borderRadius: Radius.XS,
    backgroundColor: hexColorWithOpacity(Colors.text, 0.8),
  },
})
