import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import { useTabPress } from '@/design-system/lists/useTabPress'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing, TAB_BAR_REACH } from '@/design-system/theme/tokens'
import type { EventOverviewItem } from '@/features/feed'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useAppStateReactive } from '@/foundation/hooks/useAppStateReactive'
import { navigate } from '@/foundation/navigation/navigationService'
import { FRESH_MS } from '@/foundation/query/queryClient'
import { observedToday } from '@/foundation/state/observedTime'
import { dayjs } from '@/i18n/dayjs'
import { HorizontalCalendar } from '../../components/events/calendar/HorizontalCalendar'
import { EventCard } from '../../components/events/EventCard'
import { useQueryPersonalEventByDate } from '../../queries/useQueryPersonalEventByDate'

/** `resetDateToToday` is a timestamp in milliseconds. Each new value resets the calendar to today. */
type Props = { route: { params?: { resetDateToToday?: number } } }

const openEvent = ({ id, groupId }: EventOverviewItem) => {
  if (id) navigate('eventDetail', { id, groupId })
}

const styles = StyleSheet.create({
  list: { backgroundColor: Colors.white_01 },
  content: { paddingBottom: TAB_BAR_REACH },
  card: { marginHorizontal: Spacing.L, marginVertical: Spacing.XS },
  skeleton: { paddingHorizontal: Spacing.L, paddingTop: Spacing.XS, backgroundColor: Colors.white_01 },
  failure: { paddingVertical: Spacing.XXL },
})

const skeleton = (
  <Skeleton.List amount={10} template={<Skeleton.EventCard />} containerStyle={styles.skeleton} />
)

/** The user's calendar: the events of the selected day. */
export default observer(function PersonalEventScreen({ route }: Props) {
  const { resetDateToToday } = route.params ?? {}
  const [selectedDate, setSelectedDate] = useState(() => dayjs())
  useEffect(() => {
    if (resetDateToToday) setSelectedDate(dayjs())
  }, [resetDateToToday])

  const events = useQueryPersonalEventByDate(selectedDate)
  const { refetch, refresh } = events
  const { ref, onScroll } = useTabPress(refresh)

  useAppStateReactive(
    (away) => {
      // The tab stays mounted while the app is in the background, so its events may be out of date.
      if (away > FRESH_MS) void refetch({ cancelRefetch: false })
    },
    [refetch],
  )
  const today = observedToday()
  const showTimeOnly = selectedDate.isSame(today, 'day')
  const renderItem = useCallback(
    ({ item }: RowInfo<EventOverviewItem>) => (
      <EventCard data={item} showTimeOnly={showTimeOnly} containerStyle={styles.card} onPress={openEvent} />
    ),
    [showTimeOnly],
  )
  return (
    <ScreenRootView transparentBackground onRefresh={refresh}>
      <FlatList<EventOverviewItem>
        ref={ref}
        testID={TestIDs.orvex.events.screen}
        {...listOf(events, { errorStyle: styles.failure })}
        renderItem={renderItem}
        ListHeaderComponent={
          <HorizontalCalendar selectedDate={selectedDate} today={today} onSelectDate={setSelectedDate} />
        }
        ListSkeletonComponent={skeleton}
        emptyListMessage="orvex.events.noEvent"
        separatorSize="none"
        onScroll={onScroll}
        estimatedItemSize={116}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
    </ScreenRootView>
  )
})
