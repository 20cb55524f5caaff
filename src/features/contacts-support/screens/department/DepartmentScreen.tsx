import { observer } from 'mobx-react-lite'
import { useCallback, useEffect } from 'react'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { isMissing } from '@/foundation/http/isMissing'
import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { isLost } from '@/foundation/query/lostOrUnknown'
import { useRefetchOnFocus } from '@/foundation/query/useRefetchOnFocus'
import { useStores } from '@/foundation/state/useStores'
import { withLocalState } from '@/foundation/state/withLocalState'
import {
  type DepartmentParams,
  initDepartmentsState,
  useDepartmentController,
} from '../../model/initDepartmentsState'
import { useQueryDepartmentsByBU } from '../../queries/useQueryAllBU'
import { Department } from './Department'
import { HeaderFilter } from './HeaderFilter'
import { useShownDepartment } from './useShownDepartment'

/** Whether the department does not exist or the user may not see it. */
const isRefused = (error: any) => isMissing(error?.cause) || error?.cause?.response?.status === 403

/** A department with its people, and one reporting line in it. */
const DepartmentScreen = observer(function DepartmentScreen({
  route: { params },
}: {
  route: { params?: DepartmentParams }
}) {
  const { state, onRouteParamsChange, onChangeDepartment } = useDepartmentController()
  const { selfDomain } = useStores().userStore
  const { data, error, isError, refetch } = useShownDepartment()
  useRefetchOnFocus(contactQueryKeys.department._def)
  const reload = useCallback(() => void refetch(), [refetch])
  const departments = useQueryDepartmentsByBU(state.isUnitOpen ? String(state.currentBU?.id) : undefined)
  const [first] = departments.data ?? []
  // biome-ignore lint/correctness/useExhaustiveDependencies: the departments may load only after a retry
  useEffect(() => {
    if (state.isUnitOpen) onChangeDepartment(first)
  }, [first])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the default is the user's own department
  useEffect(() => onRouteParamsChange(params), [params, selfDomain])
  return (
    <ScreenRootView
      testID={TestIDs.supportContact.department.screen}
      transparentBackground
      onRefresh={reload}
    >
      <HeaderFilter />
      {state.isUnitOpen && isLost(departments) ? (
        <CouldNotLoad onRetry={departments.refetch} />
      ) : !isError || data ? (
        <Department />
      ) : isRefused(error) ? (
        <ErrorView.Empty
          title="contacts.department.dataNotAccessible"
          desc="contacts.department.youDontMeetCriteriaToAccessThisData"
        />
      ) : (
        <CouldNotLoad onRetry={reload} />
      )}
    </ScreenRootView>
  )
})

export default withLocalState(initDepartmentsState, DepartmentScreen)
