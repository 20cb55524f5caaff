import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { WORK_FILTER_STATUS } from '@/foundation/constants/AppConstants'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useStores } from '@/foundation/state/useStores'
import type { WorkSide } from '../../model/WorkStore'

const STATUSES = Object.keys(WORK_FILTER_STATUS).map((name) => name.toLowerCase())

/** Follows what a link or another screen asks the list to show. Each wish counts once, so that later choices stand. */
export function useFilterParams(side: WorkSide) {
  const { workStore } = useStores()
  const navigation = useNavigation()
  const { status, filter, clearFilter } = (useRoute().params ?? {}) as NonNullable<RouteParams['myTask']>
  const serviceIds = workStore.servicesOf(side).map(({ ID }) => ID)
  const isKnown = filter !== undefined && serviceIds.includes(Number(filter))

  // The status comes first, since a new one gives up the service chosen so far.
  useEffect(() => {
    const wanted = status?.toLowerCase()
    if (!wanted || !STATUSES.includes(wanted)) return
    navigation.setParams({ status: undefined } as never)
    workStore.changeStatus(side, wanted)
  }, [status, side, workStore, navigation])

  useEffect(() => {
    if (!isKnown) return
    navigation.setParams({ filter: undefined } as never)
    workStore.chooseService(side, Number(filter))
  }, [isKnown, filter, side, workStore, navigation])

  useEffect(() => {
    if (!clearFilter) return
    navigation.setParams({ clearFilter: false } as never)
    workStore.resetFilter(side)
  }, [clearFilter, side, workStore, navigation])
}
