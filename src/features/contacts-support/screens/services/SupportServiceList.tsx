import { useFocusEffect } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { View } from 'react-native'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { Colors } from '@/design-system/theme/tokens'
import { navigate } from '@/foundation/navigation/navigationService'
import { SupportServiceOverview } from '../../components/SupportServiceOverview'
import type { SupportService } from '../../model/SupportService'
import { useQueryAllOffice } from '../../queries/useQueryAllOffice'
import { useQueryServicesByOffice } from '../../queries/useQueryServicesByOffice'
import { listStyles, plainWhenFailed } from '../listStyles'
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
  const { isFetching, refetch } = services
  const { isPending: isAskingForOffices } = useQueryAllOffice()
  useFocusEffect(useCallback(() => void refetch(), [refetch]))
  return (
    <FlatList
      {...listOf(services)}
      {...plainWhenFailed}
      renderItem={renderItem}
      keyExtractor={keyOf}
      isLoading={isFetching || isAskingForOffices}
      separatorSize="line"
      separatorBackgroundColor={Colors.grey_10}
      onEndReachedThreshold={0.2}
      contentContainerStyle={services.rows.length > 0 && listStyles.reach}
    />
  )
})
