import { memo, useMemo } from 'react'
import { View, type ViewStyle } from 'react-native'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { TextFormatRenderer } from '@/design-system/rich-text/TextFormatRenderer'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { formatMentionTextToHTML } from '@/foundation/helpers/richText'
import SmartImage from '@/overlays/media/SmartImage'
import type { HotnewsRecord } from '../../model/HomeStore'
import { splitHeadline } from '../../services/splitHeadline'

export const CARD_WIDTH = responsiveWidth(312)

/** In a browser, makes the row of cards snap to the start of this card. */
const restingPlace = { scrollSnapAlign: 'start' } as ViewStyle

type Props = { data: HotnewsRecord; lang: string; onPress: (news: HotnewsRecord) => void }

function useWording({ content }: HotnewsRecord, lang: string) {
  const shown = content[lang as AppLanguageCode] ?? Object.values(content)[0]
  return useMemo(() => {
    const { subject = '', htmlMessage, message = '', mention = {}, image } = shown ?? {}
    const text = formatMentionTextToHTML(htmlMessage || message, mention)
    return { image, ...(subject ? { subject, body: text } : splitHeadline(text)) }
  }, [shown])
}

/** A card for a company news post: its picture and the start of its text. */
export const HotNewsItem = memo(function HotNewsItem({ data, lang, onPress }: Props) {
  const { image, subject, body } = useWording(data, lang)
  return (
    <Touchable
      activeOpacity={0.7}
      testID="hot-news-card"
      style={[hotNewsStyles.card, restingPlace]}
      onPress={() => onPress(data)}
    >
      <SmartImage
        source={{ uri: image }}
        assetPlaceholder={images.imageNewDefault}
        resizeMode="contain"
        imageStyle={hotNewsStyles.picture}
      />
      <View style={hotNewsStyles.text}>
        {subject ? (
          <BaseText variant="subtitle1" fontStyle="semi-bold" numberOfLines={2} style={styles.subject}>
            {subject}
          </BaseText>
        ) : null}
        <TextFormatRenderer
          text={body}
          isFullDetail={false}
          hasLinks={false}
          numberOfLines={subject ? 3 : 5}
          contentWidth={CARD_WIDTH - 2 * Spacing.M}
        />
      </View>
    </Touchable>
  )
})

export const hotNewsStyles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.M,
    overflow: 'hidden',
    backgroundColor: Colors.white_01,
  },
  picture: { width: '100%', aspectRatio: 16 / 9, backgroundColor: AppTheme.neutral_2 },
  // Fits the longest text. Otherwise the page would move when the news have loaded.
  text: { minHeight: 132, padding: Spacing.M },
})

const styles = StyleSheet.create({ subject: { marginBottom: Spacing.XXS } })
