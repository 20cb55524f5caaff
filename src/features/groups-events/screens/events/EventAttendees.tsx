import { useMemo, useState } from 'react'
import { View } from 'react-native'
import { HeaderSearch } from '@/design-system/inputs/HeaderSearch'
import { AppTab, type AppTabRoute } from '@/design-system/layout/AppTab'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { goBack, navigate } from '@/foundation/navigation/navigationService'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { device } from '@/platform/device'
import { Attendee } from '../../components/events/Attendee'
import type { AttendeeTab, EventAttendee } from '../../model/EventDetail'

type Props = { route: { params?: { attendees?: EventAttendee[]; selectedPage?: AttendeeTab } } }

const TABS: readonly [AttendeeTab, TextKey][] = [
  ['total', 'orvex.events.total'],
  ['accepted', 'orvex.events.accepted'],
  ['tentativelyAccepted', 'orvex.events.maybe'],
  ['none', 'orvex.events.notResponded'],
  ['declined', 'orvex.events.declined'],
]
const SEARCH_KEY = { returnKeyType: 'search' } as const

const openPerson = (domain: string) => navigate('userDetail', { domain })
const renderItem = ({ item }: RowInfo<EventAttendee>) => <Attendee data={item} onPressUser={openPerson} />
const keyOf = ({ userId }: EventAttendee) => userId

/** The attendees of a tab whose account name starts with the search text. */
function attendeesOf(attendees: EventAttendee[], tab: string, search: string) {
  const beginning = search.trim().toLowerCase()
  return attendees.filter(
    ({ status, domain }) => (tab === 'total' || status === tab) && domain.toLowerCase().startsWith(beginning),
  )
}

/** The people invited to an event, with one tab for each answer. */
export default function EventAttendees({ route }: Props) {
  const { attendees = [], selectedPage } = route.params ?? {}
  const language = useLanguage()
  const { bottom } = useCustomInset()
  const [search, setSearch] = useState('')
  // biome-ignore lint/correctness/useExhaustiveDependencies: the labels follow the language
  const routes = useMemo(
    () => TABS.map(([key, label]) => ({ key, tabBarLabel: translate(label) })),
    [language],
  )
  const renderScene = ({ route: { key } }: { route: AppTabRoute }) => (
    <FlatList<EventAttendee>
      data={attendeesOf(attendees, key, search)}
      renderItem={renderItem}
      keyExtractor={keyOf}
      bounces={false}
      separatorSize="none"
      estimatedItemSize={56}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={
        <View style={styles.empty}>
          <BaseText variant="subtitle2" textColor={Colors.grey_05} multilangKey="orvex.events.noAttendee" />
        </View>
      }
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  )
  return (
    <View testID="event-attendees-screen" style={styles.screen}>
      <HeaderSearch
        isSafeArea
        placeholder={translate('orvex.events.searchInAttendee')}
        onBackPress={goBack}
        onTextChange={setSearch}
        onClearTextSearch={() => setSearch('')}
        inputProps={SEARCH_KEY}
      />
      <AppTab
        wrapTabs
        routes={routes}
        renderScene={renderScene}
        initialIndex={Math.max(
          0,
          TABS.findIndex(([key]) => key === selectedPage),
        )}
        swipeEnabled={false}
        animationEnabled={device.platform === 'ios'}
        labelColor={AppTheme.neutral_13}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white_01 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
})
