import { useMemo } from 'react'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { AppTab, type AppTabRoute } from '@/design-system/layout/AppTab'
import { translate } from '@/design-system/text/translate'
import type { EventOverviewItem } from '@/features/feed'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { useQueryGroupEvent } from '../../queries/useQueryGroupEvent'
import { GroupEventList } from './GroupEventList'

type Kind = 'upcoming' | 'past'
type Tab = AppTabRoute & { key: Kind }
type Props = { route: { params?: { groupId?: string } } }

const openEvent = ({ id, groupId }: EventOverviewItem) => navigate('eventDetail', { id, groupId })

const createTabs = (): Tab[] => [
  { key: 'upcoming', tabBarLabel: translate('orvex.group.upComingEvent') },
  { key: 'past', tabBarLabel: translate('orvex.group.pastEvent') },
]

/** The upcoming and past events of a group. */
export default function GroupEventsScreen({ route }: Props) {
  const language = useLanguage()
  const events = useQueryGroupEvent(route.params?.groupId ?? '', language)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the labels follow the language
  const tabs = useMemo(createTabs, [language])
  const { upcoming, past } = events
  const reload = () => {
    upcoming.refresh()
    past.refresh()
  }
  return (
    <ScreenRootView testID="group-events-screen" transparentBackground onRefresh={reload}>
      <AppTab
        routes={tabs}
        renderScene={({ route: { key } }: { route: Tab }) => (
          <GroupEventList events={events[key]} onSelectEvent={openEvent} />
        )}
        lazy={false}
      />
    </ScreenRootView>
  )
}
