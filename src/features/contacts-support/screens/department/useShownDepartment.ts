import { useDepartmentController } from '../../model/initDepartmentsState'
import { useQueryDepartmentProfile } from '../../queries/useQueryDepartmentProfile'
import { useQueryHandlePreviousData } from '../../queries/useQueryHandlePreviousData'

/** The selected department, or the previous one while it loads. */
export function useShownDepartment() {
  const { deptCode, currentUserDomain: userDomain } = useDepartmentController().state
  const query = useQueryDepartmentProfile(
    { deptCode, userDomain },
    { enabled: Boolean(deptCode || userDomain) },
  )
  return { ...query, profile: useQueryHandlePreviousData(query.data, query.status) }
}
