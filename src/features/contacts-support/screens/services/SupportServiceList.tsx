import { useFocusEffect } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { View } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { Colors } from '@/design-system/theme/tokens'
import { useLoadMore } from '@/foundation/hooks/useLoadMore'
import { navigate } from '@/foundation/navigation/navigationService'
import { SupportServiceOverview } from '../../components/SupportServiceOverview'
import type { SupportService } from '../../model/SupportService'
import { useQueryAllOffice } from '../../queries/useQueryAllOffice'
import { useQueryServicesByOffice } from '../../queries/useQueryServicesByOffice'
import { listStyles } from '../listStyles'
import { useController } from './useController'

const skeleton = (
  <Skeleton.List
    amount={10}
    template={<Skeleton.Overview isRoundedImage imageSize={40} />}
    containerStyle={listStyles.skeleton}
  />
)
const keyOf = ({ contactId }: SupportService) => contactId
const open = (contactId: string) => navigate('supportContactDetail', { contactId })
const renderItem = ({ item }: RowInfo<SupportService>) => (
  <View style={listStyles.row}>
    <SupportServiceOverview
      id={item.contactId}
      cover={item.avatar}
      content={item.multilangContent}
      onPress={open}
    />
  </View>
)

export const SupportServiceList = observer(function SupportServiceList() {
  const [office] = useController().state.currentOffice
  const query = useQueryServicesByOffice(office.id)
  const { listContact, hasNextPage, isFetching, refetch } = query
  const { isPending: isAskingForOffices } = useQueryAllOffice()
  const loadMore = useLoadMore(query)
  const reload = useCallback(() => void refetch(), [refetch])
  useFocusEffect(reload)
  return (
    <FlatList
      data={listContact}
      renderItem={renderItem}
      keyExtractor={keyOf}
      isLoading={isFetching || isAskingForOffices}
      hasNextPage={hasNextPage}
      ListSkeletonComponent={skeleton}
      listEndIndicatorVisible
      separatorSize="line"
      separatorBackgroundColor={Colors.grey_10}
      onEndReached={loadMore}
      onEndReachedThreshold={0.2}
      onRefresh={reload}
      contentContainerStyle={listContact.length > 0 && listStyles.reach}
      showsVerticalScrollIndicator={false}
    />
  )
})
