import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { RefreshScrollView } from '@/design-system/lists/RefreshScrollView'
import { restingTouch } from '@/design-system/lists/restingTouch'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { StaffCardServices } from '@/features/staff-card'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { FocusAwareStatusBar } from '@/foundation/hooks/FocusAwareStatusBar'
import { getAuthKey } from '@/foundation/storage/appStorage'
import { i18n } from '@/i18n/i18n'
import { HotNewsWidget } from '../components/home/HotNewsWidget'
import { QuickActionWidget } from '../components/home/QuickActionWidget'
import { StatisticWidget } from '../components/home/StatisticWidget'
import { UpcomingEventWidget } from '../components/home/UpcomingEventWidget'
import { HomeServices } from '../services/HomeServices'
import { useDashboardData } from './useDashboardData'

/** Sends the first requests of the home screen while the app is still starting. */
export function preload() {
  if (!getAuthKey('@TOKEN')) return
  HomeServices.getPendingWork.ahead()
  HomeServices.getHotNewsList.ahead(i18n.language)
  HomeServices.getQuickActionList.ahead()
  StaffCardServices.getFaceEnrollmentInfo.ahead()
}

/** The home screen: open tasks and requests, company news, shortcuts and the events of today. */
export default function DashboardScreen() {
  const refresh = useDashboardData()
  const page = useRef<ScrollView>(null)
  const offset = useRef(0)
  const tabPress = useRef({ scrollToTop: () => {} })
  tabPress.current.scrollToTop = () => {
    if (offset.current === 0) refresh()
    page.current?.scrollTo({ y: 0, animated: true })
  }
  useScrollToTop(tabPress)

  return (
    <>
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <RefreshScrollView
        {...restingTouch}
        ref={page}
        refreshing={false}
        onRefresh={refresh}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        testID={TestIDs.home.main}
        style={styles.page}
        contentContainerStyle={styles.content}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y
        }}
      >
        <StatisticWidget />
        <HotNewsWidget />
        <QuickActionWidget />
        <UpcomingEventWidget />
      </RefreshScrollView>
    </>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white_01 },
  content: { gap: Spacing.XXL, paddingTop: Spacing.M, paddingBottom: Spacing.XXXL },
})
