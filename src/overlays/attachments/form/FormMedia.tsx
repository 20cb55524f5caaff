import { memo } from 'react'
import isEqual from 'react-fast-compare'
// biome-ignore lint/style/noRestrictedImports: the app's list would cut off the remove buttons
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CloseIcon } from '@/design-system/icons/CloseIcon'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize } from '@/design-system/theme/tokens'
import SmartImage from '@/overlays/media/SmartImage'

/** The attachment fields that `FormMedia` uses. */
export type FormMediaItem = { id: string; origin?: string; path: string }

export type FormMediaProps = {
  media: FormMediaItem[]
  /** Width and height of each picture. */
  size?: number
  onRemove?: (id: string, origin: string) => void
  containerStyle?: StyleProp<ViewStyle>
}

const Gap = () => <SizedBox width={12} />

/** The pictures attached to a form, side by side, each with a button that removes it. */
export const FormMedia = memo(function FormMedia(props: FormMediaProps) {
  const { media, size = 4 * FontSize.XXXL, onRemove } = props
  return (
    <FlatList
      horizontal
      data={media}
      keyExtractor={({ id, origin }) => `${origin} ${id}`}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      contentContainerStyle={[styles.content, props.containerStyle]}
      ItemSeparatorComponent={Gap}
      renderItem={({ item: { id, origin, path } }) => (
        <View style={{ width: size, height: size }}>
          {origin ? (
            <SmartImage
              source={{ uri: path }}
              imageStyle={[
                { width: size, height: size, borderRadius: 4 },
                origin !== 'gif' && { borderWidth: 0.5, borderColor: Colors.grey_05 },
              ]}
            />
          ) : null}
          <Touchable
            hitSlop={8}
            accessibilityLabel={translate('general.remove')}
            style={styles.remove}
            onPress={() => onRemove?.(id, origin ?? 'storage')}
          >
            <CloseIcon width={14} stroke={Colors.white_01} />
          </Touchable>
        </View>
      )}
    />
  )
}, isEqual)

const styles = StyleSheet.create({
  // Room for the remove buttons, which stick out of the pictures.
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 12,
    paddingHorizontal: 12,
  },
  remove: {
    position: 'absolute',
    top: -10,
    right: -10,
    zIndex: 999,
    padding: 5,
    borderRadius: 50,
    backgroundColor: Colors.grey_05,
  },
})
