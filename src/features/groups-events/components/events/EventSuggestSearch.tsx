import { memo } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { Symbols } from '@/foundation/constants/AppConstants'
import { formatEventTime } from '@/i18n/helpers/eventTimes'
import { useLanguage } from '@/i18n/useLanguage'
import type { FoundEventProps } from './EventInfoHorizontal'
import { EventThumbnail } from './EventThumbnail'

/** An event in the suggestions that appear while the user types a search. */
export const EventSuggestSearch = memo(function EventSuggestSearch(props: FoundEventProps) {
  const { image, title, startEvent, endEvent, onPress } = props
  useLanguage()
  return (
    <Touchable disabled={!onPress} style={styles.row} onPress={onPress}>
      <EventThumbnail image={image} side={40} />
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
  texts: { flex: 1, gap: Spacing.XXXS },
})
