import { observer } from 'mobx-react-lite'
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import type { AttachmentRecord } from '@/overlays/attachments/AttachmentModel'
import { showMedia } from '@/overlays/hosts/calls'
import type { MediaItem } from '@/overlays/hosts/types'
import HandleThumbnailImage from '@/overlays/media/HandleThumbnailImage'
import { StatusTag } from '../../components/StatusTag'
import { IN_USE } from '../../model/AssetRecord'
import { ImagePlaceholder } from './ImagePlaceholder'
import { useAssetDetailController } from './useAssetDetailController'

const HEIGHT = responsiveHeight(200) - 0.5

type Props = { thumbnails: AttachmentRecord[]; assetCode: string; assetName?: string; status?: string }

/** The pictures of which at least 1% is visible. `offset` is the scroll position, in pictures. */
const viewableAt = (offset: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ index })).filter(
    ({ index }) => Math.abs(index - offset) <= 0.99,
  )

const NoPicture = () => (
  <ImagePlaceholder style={{ width: deviceWidth, height: HEIGHT }} widthIcon={169} heightIcon={144} />
)

/** The pictures of an asset, its code and its name. */
export const HeaderAssetDetail = observer(function HeaderAssetDetail(props: Props) {
  const { thumbnails, assetCode, assetName, status } = props
  const { state, onChangeIndex } = useAssetDetailController()
  const count = thumbnails.length
  const media = thumbnails as MediaItem[]
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    onChangeIndex({ viewableItems: viewableAt(nativeEvent.contentOffset.x / deviceWidth, count) })

  return (
    <View>
      <View style={styles.gallery}>
        {count ? (
          <ScrollView
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={follow}
          >
            {media.map((picture, index) => (
              <View key={index} style={styles.page}>
                <HandleThumbnailImage
                  mediaList={[picture]}
                  maxHeight={HEIGHT}
                  resizeMode="contain"
                  CustomPlaceholder={NoPicture}
                  onPressItem={() => showMedia(media, index)}
                />
              </View>
            ))}
          </ScrollView>
        ) : (
          <NoPicture />
        )}
        {count > 1 ? (
          <View style={styles.counter}>
            <BaseText variant="body2" textColor={Colors.white_01}>
              {`${Math.min(state.currentIndex, count - 1) + 1}/${count}`}
            </BaseText>
          </View>
        ) : null}
        {status && status !== IN_USE ? <StatusTag status={status} style={styles.tag} /> : null}
      </View>
      <View style={styles.texts}>
        <BaseText variant="h3" fontStyle="semi-bold">
          {assetCode}
        </BaseText>
        {assetName ? (
          <BaseText variant="subtitle1" textColor={Colors.grey_05}>
            {assetName}
          </BaseText>
        ) : null}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  gallery: { minHeight: HEIGHT, borderBottomWidth: 0.5, borderBottomColor: Colors.separator },
  page: { width: deviceWidth, height: HEIGHT, justifyContent: 'center' },
  // Lets the user swipe the pictures under the counter too.
  counter: {
    pointerEvents: 'none',
    position: 'absolute',
    right: Spacing.L,
    bottom: Spacing.M,
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXXS,
    borderRadius: Radius.M,
    backgroundColor: AppTheme.overlay_badge,
  },
  tag: { pointerEvents: 'none', position: 'absolute', top: Spacing.M, right: Spacing.L },
  texts: { gap: Spacing.XXS, padding: Spacing.L },
})
