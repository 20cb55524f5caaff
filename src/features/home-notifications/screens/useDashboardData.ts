import { useNavigation } from '@react-navigation/native'
import { onlineManager } from '@tanstack/react-query'
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react'
import { fetchFeeds } from '@/features/feed'
import { eventQueryKeys } from '@/features/groups-events'
import { emitDoneActionTask } from '@/foundation/events/emitDoneActionTask'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useAppStateReactive } from '@/foundation/hooks/useAppStateReactive'
import { queryClient } from '@/foundation/query/queryClient'
import { useStores } from '@/foundation/state/useStores'
import { dayjs } from '@/i18n/dayjs'
import { i18n } from '@/i18n/i18n'
import { runAfterInteractions } from '@/platform/interactions'

/** Several events often trigger a refresh at the same time. This delay merges them into one. */
const GATHER_MS = 1000
const STALE_AFTER_MS = 120_000

/** Loads the data of the home screen when it is first focused, and again on each return. */
export function useDashboardData() {
  const { homeStore, notificationStore, faceEnrollmentStore } = useStores()
  const navigation = useNavigation()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const load = useCallback(
    (isSilent: boolean) => {
      void homeStore.fetchDashboardData(i18n.language, isSilent)
      void faceEnrollmentStore.fetchEnrollData()
    },
    [homeStore, faceEnrollmentStore],
  )
  const refresh = useCallback(() => {
    void notificationStore.fetchTotalIndicator()
    void queryClient.invalidateQueries({ queryKey: eventQueryKeys.personalEventByDate(dayjs()).queryKey })
    clearTimeout(timer.current)
    timer.current = setTimeout(load, GATHER_MS, true)
  }, [notificationStore, load])
  useEffect(() => () => clearTimeout(timer.current), [])

  const wasSeen = useRef(false)
  // A layout effect runs before the first paint, so that preloaded responses show at once.
  useLayoutEffect(() => {
    const focused = () => {
      if (wasSeen.current) return refresh()
      wasSeen.current = true
      load(false)
      // Preloads the news feed, which most users open next.
      runAfterInteractions(() => void fetchFeeds(i18n.language))
    }
    if (navigation.isFocused()) focused()
    return navigation.addListener('focus', focused)
  }, [navigation, refresh, load])

  // Refresh when the connection is back, because earlier requests may have failed.
  useEffect(
    () => onlineManager.subscribe((isOnline) => isOnline && navigation.isFocused() && refresh()),
    [navigation, refresh],
  )

  useEffect(() => {
    const follow = (language: string) => void homeStore.fetchHotnewsList(language)
    i18n.on('languageChanged', follow)
    return () => i18n.off('languageChanged', follow)
  }, [homeStore])

  // The back end counts a decided task as open for a moment, in which the user may have returned here.
  useEventEmitter('doneActionTask', () => void homeStore.fetchStatistic(), [homeStore])
  // It also lists a new request only after a moment. Without a second reload, users would send it again.
  useEventEmitter('createRequestSuccess', () => void emitDoneActionTask(), [])

  useAppStateReactive(
    (away) => {
      if (away > STALE_AFTER_MS) refresh()
    },
    [refresh],
  )
  return refresh
}
