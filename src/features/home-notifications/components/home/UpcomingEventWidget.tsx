import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { ListEmptyView } from '@/design-system/feedback/ListEmptyView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { CalendarIcon } from '@/design-system/icons/CalendarIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import type { EventOverviewItem } from '@/features/feed'
import { useQueryPersonalEventByDate } from '@/features/groups-events'
import { EventHome } from '@/features/groups-events/components'
import { navigate, navigationRef } from '@/foundation/navigation/navigationService'
import { observedTime, observedToday } from '@/foundation/state/observedTime'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import { widgetStyles } from './widgetStyles'

const openEvent = ({ id, groupId }: EventOverviewItem) => {
  if (id) navigate('eventDetail', { id, groupId })
}

/** Opens the calendar on today. Without the param it would show the day that was selected last. */
function openCalendar() {
  const calendar = { screen: 'personalEventScreen', params: { resetDateToToday: Date.now() } } as const
  // The company configures which tabs exist. Without this one, the calendar opens above the tabs.
  const tabs = navigationRef.getRootState()?.routes[0].state?.routeNames
  if (tabs && !tabs.includes('orvex')) return navigate('orvexTabBar', calendar)
  navigate('bottomTab', { screen: 'orvex', params: { screen: 'orvexTabBar', params: calendar } })
}

const Header = observer(function Header() {
  useLanguage()
  return (
    <View style={widgetStyles.header}>
      <BaseText variant="subtitle1" fontStyle="bold" multilangKey="dashBoard.upcoming_event" />
      <Touchable style={styles.day} hitSlop={Spacing.XS} testID="open-calendar" onPress={openCalendar}>
        <BaseText variant="subtitle2" textColor={AppTheme.neutral_7}>
          {`${translate('general.today')}, ${dayjs(observedToday()).format('dddd DD/MM/YYYY')}`}
        </BaseText>
        <CalendarIcon width={20} height={20} color={AppTheme.neutral_7} />
      </Touchable>
    </View>
  )
})

const Events = observer(function Events() {
  // Not `observedToday()`: the server would receive midnight, which may still be yesterday in its time zone.
  const { data, isFetching, isPending, isError, refetch } = useQueryPersonalEventByDate(observedTime())
  if (data.length > 0) {
    return data.map((event, index) => (
      <FailureBoundary key={event.id ?? index} of={event}>
        <EventHome data={event} onPress={openEvent} />
      </FailureBoundary>
    ))
  }
  if (isFetching && (isPending || isError)) {
    return <Skeleton.List amount={3} separatorSize="small" template={<Skeleton.EventCardHomeSke />} />
  }
  if (!isPending && !isError) return <ListEmptyView.EventHome />
  return (
    <View style={styles.failure}>
      <BaseText variant="subtitle2" multilangKey="general.somethingWentWrong" />
      <Button.Text multilangLabel="general.tryAgain" onPress={() => void refetch()} />
    </View>
  )
})

/** The events of today. */
export const UpcomingEventWidget = () => (
  <View testID="upcoming-events">
    <Header />
    <View style={styles.events}>
      <Events />
    </View>
  </View>
)

const styles = StyleSheet.create({
  day: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: Spacing.XXS },
  events: { paddingHorizontal: Spacing.L, gap: Spacing.XS },
  failure: { alignItems: 'center', gap: Spacing.XS, paddingVertical: Spacing.XXL },
})
