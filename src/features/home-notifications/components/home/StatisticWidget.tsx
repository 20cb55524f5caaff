import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { ScrollView } from 'react-native'
import { translate } from '@/design-system/text/translate'
import { navigate } from '@/foundation/navigation/navigationService'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { useStores } from '@/foundation/state/useStores'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { StatisticItem, type StatisticType } from './StatisticItem'
import { widgetStyles } from './widgetStyles'

/** Route params of a screen inside a tab: the tab, its inner navigator and the screen. */
type Place = NonNullable<RouteParams['bottomTab']>

const inWork = (screen: 'myTask' | 'myRequest'): Place => ({
  screen: 'work',
  params: { screen: 'workTabBar', params: { screen, params: { clearFilter: true } } },
})

/** Functions, because navigators ignore a `params` object that they have already followed. */
const places: Partial<Record<StatisticType, () => Place>> = {
  TASK: () => inWork('myTask'),
  FORM: () => inWork('myRequest'),
  SUPPORT: () => ({
    screen: 'supportCenter',
    params: { screen: 'SupportCenterTopTab', params: { screen: 'support' } },
  }),
}

/** Lists to refetch when a tile opens them: they stay mounted and may be older than the tile's number. */
const lists: Partial<Record<StatisticType, readonly unknown[]>> = {
  TASK: workQueryKeys.myTasks._def,
  FORM: workQueryKeys.myForms._def,
}

// On phones, the tiles would otherwise fill a page that has little below them.
const strip = { flexGrow: 0 }

function open(type: StatisticType) {
  const place = places[type]?.()
  if (!place) return navigate('staffCard')
  const queryKey = lists[type]
  if (queryKey) void queryClient.invalidateQueries({ queryKey })
  navigate('bottomTab', place)
}

/** Tiles for the open tasks and requests, the face enrolment status and the support centre. */
export const StatisticWidget = observer(function StatisticWidget() {
  useLanguage()
  const { homeStore, faceEnrollmentStore } = useStores()
  // The company configures which tabs exist.
  const tabs = useNavigation().getParent()?.getState()?.routeNames
  const isThere = (type: StatisticType) => {
    const place = places[type]?.()
    return !place || !tabs || tabs.includes(place.screen)
  }

  // Show 0 only if the server has sent the totals.
  const total = (key: TextKey, count: number) =>
    count > 0 || homeStore.isCounted ? translate(key, { total: count }) : ' '
  const tiles = [
    {
      type: 'TASK',
      title: translate('work.openTasks'),
      value: total('dashBoard.statistic.totalTaskOpen', homeStore.totalTaskOpen),
    },
    {
      type: 'FORM',
      title: translate('work.openForms'),
      value: total('dashBoard.statistic.totalFormOpen', homeStore.totalRequestOpen),
    },
    {
      type: 'STAFFCARD',
      title: translate('dashBoard.faceRecognition'),
      value: faceEnrollmentStore.isStatusKnown ? faceEnrollmentStore.enrollmentStatus : ' ',
    },
    {
      type: 'SUPPORT',
      title: translate('supportCenter.moduleName'),
      value: translate('supportCenter.needHelp'),
    },
  ] as const
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={strip}
      contentContainerStyle={widgetStyles.row}
    >
      {tiles.map((tile) => (
        <StatisticItem key={tile.type} {...tile} onPress={isThere(tile.type) ? open : undefined} />
      ))}
    </ScrollView>
  )
})
