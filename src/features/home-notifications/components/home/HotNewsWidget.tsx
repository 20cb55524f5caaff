import { observer } from 'mobx-react-lite'
import { getSnapshot } from 'mobx-state-tree'
import { useRef } from 'react'
import { ScrollView, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { Share } from '@/design-system/icons/Share'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { navigate } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { buildConstants } from '@/platform/build-constants'
import type { HotnewsRecord } from '../../model/HomeStore'
import { HomeServices } from '../../services/HomeServices'
import { CARD_WIDTH, HotNewsItem } from './HotNewsItem'
import { HotNewsSke } from './HotNewsSke'
import { useAutoAdvance } from './useAutoAdvance'
import { widgetStyles } from './widgetStyles'

const STEP = CARD_WIDTH + Spacing.XS

// Browsers do not support `snapToInterval`. These styles have the same effect.
const snapping = { scrollSnapType: 'x mandatory', scrollPaddingLeft: Spacing.L } as ViewStyle

function openNews({ feedId }: HotnewsRecord) {
  void HomeServices.readHotnews({ feedId })
  navigate('postDetail', { id: feedId })
}

const { COMPANY_NEWS_GROUP_ID } = buildConstants
const openCompanyNews = () => navigate('groupDetail', { id: COMPANY_NEWS_GROUP_ID ?? '' })

const skeleton = (
  <Skeleton.List
    horizontal
    amount={2}
    separatorSize="none"
    template={<HotNewsSke />}
    containerStyle={widgetStyles.row}
  />
)

function Cards({ news }: { news: readonly HotnewsRecord[] }) {
  const lang = useLanguage()
  const row = useRef<ScrollView>(null)
  const onScroll = useAutoAdvance(news, (index) => row.current?.scrollTo({ x: index * STEP, animated: true }))
  return (
    <ScrollView
      ref={row}
      horizontal
      snapToInterval={STEP}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      testID="hot-news"
      style={snapping}
      contentContainerStyle={widgetStyles.row}
      scrollEventThrottle={100}
      onScroll={onScroll}
    >
      {news.map((each) => (
        <FailureBoundary key={each.feedId} of={each}>
          <HotNewsItem data={each} lang={lang} onPress={openNews} />
        </FailureBoundary>
      ))}
    </ScrollView>
  )
}

/** The company news in a row that scrolls automatically. */
export const HotNewsWidget = observer(function HotNewsWidget() {
  const { hotnewsList, hotnewsLoading, hotnews } = useStores().homeStore
  const { primary } = useTheme()
  // Also shows the placeholder while a failed request is retried.
  const isLoading = hotnewsLoading || (hotnews.isWaiting && hotnewsList.length === 0)
  if (isLoading) {
    return (
      <View style={styles.clip}>
        {skeleton}
        {COMPANY_NEWS_GROUP_ID ? <View style={styles.more} /> : null}
      </View>
    )
  }
  if (hotnewsList.length === 0) {
    return hotnews.isFailed ? <LoadFailure onRetry={hotnews.refresh} style={widgetStyles.header} /> : null
  }
  return (
    <View>
      <Cards news={getSnapshot(hotnewsList)} />
      {COMPANY_NEWS_GROUP_ID ? (
        <Touchable style={styles.more} hitSlop={Spacing.XS} testID="hot-news-more" onPress={openCompanyNews}>
          <BaseText
            variant="subtitle2"
            fontStyle="medium"
            textColor={primary}
            multilangKey="dashBoard.viewMorePosts"
          />
          <Share width={20} height={20} color={primary} />
        </Touchable>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: Spacing.XXS,
    height: 20,
    marginTop: Spacing.M,
  },
})
