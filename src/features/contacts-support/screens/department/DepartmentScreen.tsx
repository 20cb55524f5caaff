import { observer } from 'mobx-react-lite'
import { useCallback, useEffect } from 'react'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { isMissing } from '@/foundation/http/isMissing'
import { useStores } from '@/foundation/state/useStores'
import { withLocalState } from '@/foundation/state/withLocalState'
import {
  type DepartmentParams,
  initDepartmentsState,
  useDepartmentController,
} from '../../model/initDepartmentsState'
import { Department } from './Department'
import { HeaderFilter } from './HeaderFilter'
import { useShownDepartment } from './useShownDepartment'

/** The server has said no. */
const isRefused = (error: any) => isMissing(error?.cause) || error?.cause?.response?.status === 403

/** A department with its people, and one reporting line in it. */
const DepartmentScreen = observer(function DepartmentScreen({
  route: { params },
}: {
  route: { params?: DepartmentParams }
}) {
  const { onRouteParamsChange } = useDepartmentController()
  const { selfDomain } = useStores().userStore
  const { data, error, isError, refetch } = useShownDepartment()
  const reload = useCallback(() => void refetch(), [refetch])
  // biome-ignore lint/correctness/useExhaustiveDependencies: without a name the page is the reader's own
  useEffect(() => onRouteParamsChange(params), [params, selfDomain])
  return (
    <ScreenRootView
      testID={TestIDs.supportContact.department.screen}
      transparentBackground
      onRefresh={reload}
    >
      <HeaderFilter />
      {!isError || data ? (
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
