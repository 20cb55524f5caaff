import { memo } from 'react'
import { View } from 'react-native'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { Symbols } from '@/foundation/constants/AppConstants'
import { formatEventTime } from '@/foundation/helpers/native/eventTimes'
import { useLanguage } from '@/i18n/useLanguage'
import type { FoundEventProps } from './EventInfoHorizontal'

/** An event offered while somebody types a search. */
export const EventSuggestSearch = memo(function EventSuggestSearch(props: FoundEventProps) {
  const { image, title, startEvent, endEvent, onPress } = props
  useLanguage()
  return (
    <Touchable disabled={!onPress} style={styles.row} onPress={onPress}>
      <Picture
        source={image ? { uri: image } : images.eventDetail}
        placeholder={images.eventDetail}
        placeholderContentFit="cover"
        style={styles.cover}
      />
      <View style={styles.texts}>
        <BaseText variant="subtitle2" numberOfLines={1}>
          {title}
        </BaseText>
        <BaseText numberOfLines={1} textColor={Colors.grey_05}>
          {translate('orvex.tabs.events')} {Symbols.bullet} {formatEventTime(startEvent, endEvent)}
        </BaseText>
      </View>
    </Touchable>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  cover: { width: 40, height: 40, borderRadius: Radius.XS },
  texts: { flex: 1, gap: Spacing.XXXS },
})
