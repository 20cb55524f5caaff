import type { StackNavigationOptions } from '@react-navigation/stack'
import { useCallback, useLayoutEffect, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { MovingView } from '@/design-system/layout/MovingView'
import { scrollsToTop } from '@/design-system/lists/scrollsToTop'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { EventCover } from '@/features/feed/components'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useLanguage } from '@/i18n/useLanguage'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { LanguageHeaderButton } from '@/overlays/sheets/LanguageHeaderButton'
import { ContentInfoEventDetail } from '../../components/events/detail/ContentInfoEventDetail'
import { ContentInfoEventDetailSke, SpecEventDetailSke } from '../../components/events/detail/EventDetailSke'
import { SpecEventDetail } from '../../components/events/detail/SpecEventDetail'
import type { EventDetail } from '../../model/EventDetail'
import { useQueryEventContent } from '../../queries/useQueryEventContent'
import { useQueryEventDetail } from '../../queries/useQueryEventDetail'

type Props = {
  route: { params?: { id?: string; groupId?: string } }
  navigation: { setOptions(options: StackNavigationOptions): void }
}

/**
 * The language of the event's texts. Until the user selects one, this is the app language, or the event's
 * first language if it has no text in the app language.
 */
function useEventLanguage(event?: EventDetail) {
  const appLang = useLanguage() as AppLanguageCode
  const own = event?.defaultLanguages ?? []
  const defaultLang = own.includes(appLang) ? appLang : (own[0] ?? appLang)
  const [pick, setPick] = useState<{ code: AppLanguageCode; event?: EventDetail; appLang: string }>()
  // The user's choice is dropped when the event or the app language changes.
  const isCurrent = pick?.event === event && pick?.appLang === appLang
  const pickLanguage = useCallback(
    (code: AppLanguageCode) => setPick({ code, event, appLang }),
    [event, appLang],
  )
  return { defaultLang, currentLang: pick && isCurrent ? pick.code : defaultLang, pickLanguage }
}

function EventPage({ route, navigation }: Props) {
  const { id = '', groupId } = route.params ?? {}
  const { data: event, isPending, isGone, isFailed, refetch } = useQueryEventDetail(id, groupId)
  const { defaultLang, currentLang, pickLanguage } = useEventLanguage(event)
  const { data: content } = useQueryEventContent(currentLang, defaultLang, event)
  const { bottom } = useCustomInset()

  useLayoutEffect(() => {
    if (!event) return navigation.setOptions({ headerRight: undefined })
    const showLanguages = () =>
      showBottomSheet('languages', {
        props: {
          currentDefaultLanguage: defaultLang,
          currentLanguage: currentLang,
          defaultLanguageList: event.defaultLanguages,
          ortherLanguageList: event.otherLanguages,
          onChangeLang: pickLanguage,
        },
      })
    navigation.setOptions({
      headerRight: () => <LanguageHeaderButton lang={currentLang} onPress={showLanguages} />,
    })
  }, [navigation, event, defaultLang, currentLang, pickLanguage])

  return (
    <ScreenRootView
      isFailed={!event && isFailed}
      isError={isGone}
      ErrorView={NoEvent}
      onRefresh={() => void refetch()}
    >
      <ScrollView
        scrollsToTop={scrollsToTop}
        testID={TestIDs.eventDetail.screen}
        showsVerticalScrollIndicator={false}
        style={styles.page}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <View style={styles.cover}>
          <EventCover content={content} labelTop={Spacing.M} LabelFrame={MovingView} />
        </View>
        {isPending ? (
          <>
            <ContentInfoEventDetailSke />
            <SpecEventDetailSke />
          </>
        ) : null}
        {event && content ? (
          <>
            <ContentInfoEventDetail event={event} content={content} eventId={id} groupId={groupId} />
            <SpecEventDetail
              event={event}
              content={content}
              currentLang={currentLang}
              defaultLang={defaultLang}
            />
          </>
        ) : null}
      </ScrollView>
    </ScreenRootView>
  )
}

const NoEvent = (props: { onRefresh?: () => void }) => (
  <ErrorView.Empty {...props} testID={TestIDs.eventDetail.screen} />
)

/** The screen of one event, of a group or of the user's own calendar. */
export default function EventDetailScreen(props: Props) {
  return <EventPage key={props.route.params?.id} {...props} />
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white_01 },
  cover: { borderBottomWidth: 0.5, borderBottomColor: Colors.grey_10 },
})
