import { useDepartmentController } from '../../model/initDepartmentsState'
import { useQueryDepartmentProfile } from '../../queries/useQueryDepartmentProfile'
import { useQueryHandlePreviousData } from '../../queries/useQueryHandlePreviousData'

/** The chosen department; while it is on its way, the one before. */
export function useShownDepartment() {
  const { deptCode, currentUserDomain: userDomain } = useDepartmentController().state
  const query = useQueryDepartmentProfile(
    { deptCode, userDomain },
    { enabled: Boolean(deptCode || userDomain) },
  )
  return { ...query, profile: useQueryHandlePreviousData(query.data, query.status) }
}
