import { observer } from 'mobx-react-lite'
import { useCallback, useMemo } from 'react'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { Colors } from '@/design-system/theme/tokens'
import { UserOverview } from '@/features/profiles/components'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useLoadMore } from '@/foundation/hooks/useLoadMore'
import { navigate } from '@/foundation/navigation/navigationService'
import { withLocalState } from '@/foundation/state/withLocalState'
import type { Colleague } from '../../model/Colleague'
import { initColleaguesState, useColleaguesController } from '../../model/initColleaguesState'
import { useGetColleagueMultiFilter } from '../../queries/useGetColleagueMultiFilter'
import { listStyles } from '../listStyles'
import { HeaderFilterColleague } from './HeaderFilterColleague'

const skeleton = (
  <Skeleton.List
    amount={10}
    template={<Skeleton.Overview isRoundedImage imageSize={40} descSeparatorSize="tiny" />}
    containerStyle={listStyles.skeleton}
  />
)
const keyOf = ({ domain }: Colleague) => domain
const open = ({ domain }: Colleague) => navigate('userDetail', { domain })
const renderItem = ({ item }: RowInfo<Colleague>) => (
  <UserOverview profile={item} hasBorderBottom={false} containerStyle={listStyles.row} onPress={open} />
)

/** The people of one department, in one office or in all. */
const ColleaguesScreen = observer(function ColleaguesScreen() {
  const { currentDept, currentOffice } = useColleaguesController().state
  const query = useGetColleagueMultiFilter({
    deptCode: String(currentDept?.id ?? ''),
    office: currentOffice?.id ?? '',
  })
  const { data, isFetching, hasNextPage, refetch } = query
  // Whoever has just joined pushes the last person of a page into the next one.
  const colleagues = useMemo(() => {
    const all = data?.pages.flatMap(({ colleagueList }) => colleagueList) ?? []
    return [...new Map(all.map((colleague) => [colleague.domain, colleague])).values()]
  }, [data])
  const loadMore = useLoadMore(query)
  const reload = useCallback(() => void refetch(), [refetch])
  return (
    <ScreenRootView testID={TestIDs.supportContact.colleague.screen} transparentBackground onRefresh={reload}>
      <HeaderFilterColleague offices={data?.pages[0]?.availableOfficeList ?? []} />
      <FlatList
        data={colleagues}
        renderItem={renderItem}
        keyExtractor={keyOf}
        isLoading={isFetching}
        hasNextPage={hasNextPage}
        ListSkeletonComponent={skeleton}
        listEndIndicatorVisible
        separatorSize="line"
        separatorBackgroundColor={Colors.grey_10}
        onEndReached={loadMore}
        onEndReachedThreshold={0.7}
        onRefresh={reload}
        contentContainerStyle={colleagues.length > 0 && listStyles.reach}
        showsVerticalScrollIndicator={false}
      />
    </ScreenRootView>
  )
})

export default withLocalState(initColleaguesState, ColleaguesScreen)
