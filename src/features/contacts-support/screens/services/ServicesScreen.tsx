import { useCallback } from 'react'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { withLocalState } from '@/foundation/state/withLocalState'
import { useQueryAllOffice } from '../../queries/useQueryAllOffice'
import { FilterHeader } from './FilterHeader'
import { SupportServiceList } from './SupportServiceList'
import { initSupportContactState } from './useController'

function ServicesScreen() {
  const { refetch } = useQueryAllOffice()
  const reload = useCallback(() => void refetch(), [refetch])
  return (
    <ScreenRootView testID={TestIDs.supportContact.contact.screen} transparentBackground onRefresh={reload}>
      <FilterHeader />
      <SupportServiceList />
    </ScreenRootView>
  )
}

/** The company's support services, office by office. */
export default withLocalState(initSupportContactState, ServicesScreen)
