import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ALL_TAG } from '@/foundation/constants/AppConstants'
import { useStores } from '@/foundation/state/useStores'
import { FilterHorizontalBar } from '@/overlays/form/FilterHorizontalBar'
import { useDepartmentController } from '../../model/initDepartmentsState'
import {
  departmentsQuery,
  unitsQuery,
  useQueryAllBU,
  useQueryDepartmentsByBU,
} from '../../queries/useQueryAllBU'
import { useShownDepartment } from './useShownDepartment'

export const HeaderFilter = observer(function HeaderFilter() {
  const controller = useDepartmentController()
  const { currentBU, isUnitOpen } = controller.state
  const { divCode, departmentCode } = useStores().userStore.profile ?? {}
  const { profile, data: loaded, isError } = useShownDepartment()
  const unit = String(currentBU?.id ?? divCode ?? '')
  const { data: units = [] } = useQueryAllBU()
  const { data: departments = [] } = useQueryDepartmentsByBU(unit)
  const ownUnit = units.find(({ id }) => id === divCode)
  const shownUnit = units.find(({ id }) => id === loaded?.buCode)
  // New colleagues may have no department yet, and must still be able to choose one.
  const unchosen = isError ? [ALL_TAG] : []

  // biome-ignore lint/correctness/useExhaustiveDependencies: the controller stays the same
  useEffect(() => controller.updateBUData(ownUnit), [ownUnit])
  // biome-ignore lint/correctness/useExhaustiveDependencies: also runs once a department is selected
  useEffect(() => controller.followDepartment(shownUnit), [shownUnit, isUnitOpen])

  return (
    <FilterHorizontalBar
      data={[
        {
          title: 'profile.businessUnit',
          sectionHolder: 'profile.businessUnit',
          currentOptionList: units,
          source: unitsQuery,
          currentOption: currentBU ? [currentBU] : unchosen,
          defaultOption: ownUnit ?? currentBU ?? ALL_TAG,
          onChange: ([option]) => void controller.onChangeBu(option),
        },
        {
          title: 'profile.department',
          sectionHolder: 'profile.department',
          currentOptionList: departments,
          source: departmentsQuery(unit),
          currentOption: profile
            ? [
                {
                  id: profile.departmentCode,
                  displayName: profile.departmentNameEN || profile.departmentName || '',
                },
              ]
            : departments.length > 0
              ? unchosen
              : [],
          defaultOption: departments.find(({ id }) => id === departmentCode) ?? departments[0],
          searchEnable: true,
          searchPlaceHolder: 'contacts.searchDept',
          onChange: ([option]) => controller.onChangeDepartment(option),
        },
      ]}
    />
  )
})
