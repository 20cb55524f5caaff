import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { WORK_FILTER_STATUS } from '@/foundation/constants/AppConstants'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useStores } from '@/foundation/state/useStores'
import type { WorkSide } from '../../model/WorkStore'
import { useClearParams } from '../useClearParams'

const STATUSES = Object.keys(WORK_FILTER_STATUS).map((name) => name.toLowerCase())

/** Applies the filters in the route params, which come from a link or another screen. */
export function useFilterParams(side: WorkSide) {
  const { workStore } = useStores()
  const spend = useClearParams()
  const { status, filter, clearFilter } = (useRoute().params ?? {}) as NonNullable<RouteParams['myTask']>
  const isKnown = workStore.servicesOf(side).some(({ ID }) => filter !== undefined && ID === Number(filter))

  // Apply the status first, because a new status resets the selected service.
  useEffect(() => {
    const wanted = status?.toLowerCase()
    if (!wanted || !STATUSES.includes(wanted)) return
    workStore.changeStatus(side, wanted)
    return spend({ status: undefined })
  }, [status, side, workStore, spend])

  useEffect(() => {
    if (!isKnown) return
    workStore.chooseService(side, Number(filter))
    return spend({ filter: undefined })
  }, [isKnown, filter, side, workStore, spend])

  useEffect(() => {
    if (!clearFilter) return
    workStore.resetFilter(side)
    return spend({ clearFilter: false })
  }, [clearFilter, side, workStore, spend])
}
