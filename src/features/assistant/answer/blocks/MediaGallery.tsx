import { ScrollView, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'

export type MediaItem = { url: string }

type Props = { intro: string; items: MediaItem[]; onPressImage: (url: string) => void }

/** Pictures side by side. A tap opens one in the media viewer. */
export function MediaGallery({ intro, items, onPressImage }: Props) {
  if (!items.length) return null
  return (
    <View style={styles.column}>
      {intro ? (
        <BaseText variant="subtitle2" fontStyle="semi-bold" style={styles.intro}>
          {intro}
        </BaseText>
      ) : null}
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {items.map(({ url }, index) => (
          <Touchable
            key={`${url}_${index}`}
            accessibilityLabel={`${translate('general.inAppCamera.photo')} ${index + 1}`}
            onPress={() => onPressImage(url)}
          >
            <Picture source={url} style={styles.picture} />
          </Touchable>
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: Spacing.XS, marginTop: Spacing.XS },
  intro: { color: AppTheme.neutral_8 },
  row: { gap: Spacing.XS },
  picture: { width: 120, height: 120, borderRadius: Radius.S, backgroundColor: AppTheme.neutral_4 },
})
