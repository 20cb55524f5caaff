import { observer } from 'mobx-react-lite'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { Colors } from '@/design-system/theme/tokens'
import { UserOverview } from '@/features/profiles/components'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { navigate } from '@/foundation/navigation/navigationService'
import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { isLost, isUnknown } from '@/foundation/query/lostOrUnknown'
import { useRefetchOnFocus } from '@/foundation/query/useRefetchOnFocus'
import { withLocalState } from '@/foundation/state/withLocalState'
import type { Colleague } from '../../model/Colleague'
import { initColleaguesState, useColleaguesController } from '../../model/initColleaguesState'
import { useGetColleagueMultiFilter } from '../../queries/useGetColleagueMultiFilter'
import { useQueryAllBU, useQueryDepartmentsByBU } from '../../queries/useQueryAllBU'
import { listStyles, RowLine, rowSkeleton } from '../listParts'
import { HeaderFilterColleague } from './HeaderFilterColleague'

const keyOf = ({ domain }: Colleague) => domain
const open = ({ domain }: Colleague) => navigate('userDetail', { domain })
const renderItem = ({ item }: RowInfo<Colleague>) => (
  <UserOverview profile={item} hasBorderBottom={false} containerStyle={listStyles.row} onPress={open} />
)

/** The people of one department, in one office or in all. */
const ColleaguesScreen = observer(function ColleaguesScreen() {
  const { currentBU, currentDept, currentOffice } = useColleaguesController().state
  const colleagues = useGetColleagueMultiFilter({
    deptCode: String(currentDept?.id ?? ''),
    office: currentOffice?.id ?? '',
  })
  const { data, isFetching, refresh } = colleagues
  useRefetchOnFocus(contactQueryKeys.colleagues._def)
  // If the units or the departments fail to load, none can be selected, so the list shows their error.
  const units = useQueryAllBU()
  const departments = useQueryDepartmentsByBU(currentBU?.id as string | undefined)
  const choices = currentDept ? [] : currentBU ? [departments] : [units]
  const lost = choices.filter(isLost)
  const chooseAgain = () => {
    for (const { refetch } of lost) void refetch()
  }
  return (
    <ScreenRootView
      testID={TestIDs.supportContact.colleague.screen}
      transparentBackground
      onRefresh={refresh}
    >
      <HeaderFilterColleague offices={data?.pages[0]?.availableOfficeList ?? []} />
      <FlatList
        {...listOf(lost.length ? { ...colleagues, isFailed: true, refresh: chooseAgain } : colleagues)}
        renderItem={renderItem}
        ListSkeletonComponent={rowSkeleton}
        keyExtractor={keyOf}
        isLoading={isFetching || choices.some(isUnknown)}
        separatorSize="line"
        ItemSeparatorComponent={RowLine}
        separatorBackgroundColor={Colors.grey_10}
        onEndReachedThreshold={0.7}
        contentContainerStyle={colleagues.rows.length > 0 && listStyles.rows}
      />
    </ScreenRootView>
  )
})

export default withLocalState(initColleaguesState, ColleaguesScreen)
