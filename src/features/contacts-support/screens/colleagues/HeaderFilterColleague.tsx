import { useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { useStores } from '@/foundation/state/useStores'
import { FilterHorizontalBar } from '@/overlays/form/FilterHorizontalBar'
import { type ColleagueParams, useColleaguesController } from '../../model/initColleaguesState'
import {
  departmentsQuery,
  unitsQuery,
  useQueryAllBU,
  useQueryDepartmentsByBU,
} from '../../queries/useQueryAllBU'

const NONE: FilterOption[] = []

/** Filter by business unit, department and office. `offices` are those in which the department has people. */
export const HeaderFilterColleague = observer(function HeaderFilterColleague({
  offices,
}: {
  offices: FilterOption[]
}) {
  const controller = useColleaguesController()
  const { currentBU, currentDept, currentOffice, isHandlingFromRoute } = controller.state
  const params = useRoute().params as ColleagueParams | undefined
  const { divCode, departmentCode } = useStores().userStore.profile ?? {}
  const { data: units = NONE } = useQueryAllBU()
  const { data: departments = NONE } = useQueryDepartmentsByBU(currentBU?.id as string | undefined, {
    enabled: !isHandlingFromRoute,
  })

  // The user's profile may load after these lists, so the effects depend on both.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the controller stays the same
  useEffect(() => controller.onFetchedBU(units), [units, divCode])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the controller stays the same
  useEffect(() => controller.onFetchedDepartmentList(departments), [departments, departmentCode])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the controller stays the same
  useEffect(() => {
    if (params) void controller.onRouteParamsChange(params)
  }, [params])

  const officeOptions = offices.length > 1 ? [ALL_TAG, ...offices] : offices
  return (
    <FilterHorizontalBar
      data={[
        {
          title: 'profile.businessUnit',
          sectionHolder: 'profile.businessUnit',
          currentOptionList: units,
          source: unitsQuery,
          currentOption: [currentBU ?? ALL_TAG],
          defaultOption: currentBU ?? ALL_TAG,
          onChange: ([option]) => controller.updateCurrentBU(option),
        },
        {
          title: 'profile.department',
          sectionHolder: 'profile.department',
          currentOptionList: departments,
          source: currentBU && departmentsQuery(String(currentBU.id)),
          currentOption: [currentDept ?? ALL_TAG],
          defaultOption: currentDept ?? departments[0],
          searchEnable: true,
          searchPlaceHolder: 'contacts.searchDept',
          onChange: ([option]) => controller.updateCurrentDept(option),
        },
        {
          title: 'profile.office',
          sectionHolder: 'profile.office',
          currentOptionList: officeOptions,
          currentOption: [currentOffice ?? ALL_TAG],
          defaultOption: currentOffice ?? offices[0],
          onChange: ([option]) => controller.updateCurrentOffice(option),
        },
      ]}
    />
  )
})
