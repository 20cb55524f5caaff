import { useFocusEffect } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { View } from 'react-native'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { Colors } from '@/design-system/theme/tokens'
import { navigate } from '@/foundation/navigation/navigationService'
import { isLost, isUnknown } from '@/foundation/query/lostOrUnknown'
import { SupportServiceOverview } from '../../components/SupportServiceOverview'
import type { SupportService } from '../../model/SupportService'
import { useQueryAllOffice } from '../../queries/useQueryAllOffice'
import { useQueryServicesByOffice } from '../../queries/useQueryServicesByOffice'
import { listStyles, RowLine, rowSkeleton } from '../listParts'
import { useController } from './useController'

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
  const services = useQueryServicesByOffice(office.id)
  const { isFetching, refetch, refresh } = services
  const offices = useQueryAllOffice()
  // Without the offices the user cannot select one, so the list shows an error.
  const isWithoutOffices = isLost(offices) && !offices.data
  const reload = () => {
    refresh()
    if (isWithoutOffices) void offices.refetch()
  }
  useFocusEffect(useCallback(() => void refetch(), [refetch]))
  return (
    <FlatList
      {...listOf({ ...services, isFailed: services.isFailed || isWithoutOffices, refresh: reload })}
      renderItem={renderItem}
      ListSkeletonComponent={rowSkeleton}
      keyExtractor={keyOf}
      isLoading={isFetching || isUnknown(offices)}
      separatorSize="line"
      ItemSeparatorComponent={RowLine}
      separatorBackgroundColor={Colors.grey_10}
      onEndReachedThreshold={0.2}
      contentContainerStyle={services.rows.length > 0 && listStyles.rows}
    />
  )
})
