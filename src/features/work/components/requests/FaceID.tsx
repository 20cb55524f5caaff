import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import SmartImage from '@/overlays/media/SmartImage'
import { runAfterInteractions } from '@/platform/interactions'
import { formatWorkDate, photosOf } from '../../services/display'
import { TileText } from '../tiles/TileText'
import { RequestBody } from './RequestBody'
import type { RequestProps } from './requestProps'

/** A request to enroll photos for the face recognition at the gates. */
export function FaceID({
  item,
  title,
  onPress,
  onPressImage,
}: RequestProps & { onPressImage?: (index: number) => void }) {
  const photos = photosOf(item)
  return (
    <RequestBody onPress={onPress}>
      <TileText content={title} />
      <TileText txTitle="work.description" content={item.description ?? ''} />
      <TileText txTitle="work.createdDate" content={formatWorkDate(item.createdDate)} />
      {photos.length > 0 ? (
        <View>
          <TileText txTitle="work.photos" />
          <View style={styles.photos}>
            {photos.map((uri, index) => (
              <Touchable
                key={index}
                accessibilityLabel={`${translate('work.photos')} ${index + 1}`}
                onPress={() => runAfterInteractions(() => onPressImage?.(index))}
              >
                <SmartImage source={{ uri }} resizeMode="cover" imageStyle={styles.photo} />
              </Touchable>
            ))}
          </View>
        </View>
      ) : null}
    </RequestBody>
  )
}

const SIDE = 0.29 * deviceWidth

const styles = StyleSheet.create({
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XS },
  photo: { width: SIDE, height: SIDE, borderRadius: Radius.XS },
})
