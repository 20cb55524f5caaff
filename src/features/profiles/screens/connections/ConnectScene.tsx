import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'
import { View } from 'react-native'
import { MotionView } from '@/design-system/feedback/MotionView'
import { fadeIn } from '@/design-system/feedback/motion'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { push } from '@/foundation/navigation/navigationService'
import type { ConnectionRecord } from '../../api/serverRecords'
import { type ConnectionType, useConnectionList } from '../../queries/useConnectionList'
import { UserProfileItem } from './UserProfileItem'
import { useController } from './useController'

const appear = fadeIn(200)
const openPerson = ({ domain }: ConnectionRecord) => void push('userDetail', { domain })
const keyOf = ({ userId }: ConnectionRecord) => `connecting-${userId}`

const countKey = (total: number) =>
  `profile.connection.colleagueWithCount_${total > 1 ? 'other' : 'one'}` as const

/** One list of connections: people who connected to the user, or people the user connected to. */
export const ConnectScene = observer(function ConnectScene({ type }: { type: ConnectionType }) {
  const { state, connectUser } = useController()
  const { bottom } = useCustomInset()
  const query = useConnectionList(type, state.textSearchDebouncing)
  const { data, connectionData, refresh: startAgain } = query

  // Connections that were changed since the list was loaded, here or on a profile page.
  const [changed, setChanged] = useState<Record<string, boolean>>({})
  useEventEmitter('connect', ({ userId, isConnect }) =>
    setChanged((earlier) => ({ ...earlier, [userId]: isConnect })),
  )
  const refresh = () => {
    setChanged({})
    startAgain()
  }

  const renderItem = useCallback(
    ({ item }: RowInfo<ConnectionRecord>) => (
      <MotionView motion={appear}>
        <UserProfileItem
          data={item}
          isConnected={changed[item.userId] ?? item.isConnected ?? type === 'CONNECTING'}
          onPressProfile={openPerson}
          onConnect={connectUser}
        />
      </MotionView>
    ),
    [changed, type, connectUser],
  )

  return (
    <ScreenRootView onRefresh={refresh}>
      <FlatList
        {...listOf({ ...query, refresh })}
        renderItem={renderItem}
        keyExtractor={keyOf}
        separatorSize="none"
        ListHeaderComponent={
          <View style={styles.count}>
            <BaseText
              variant="subtitle2"
              textColor={Colors.grey_05}
              multilangKey={data ? countKey(connectionData.total) : undefined}
              multilangOptions={{ count: connectionData.total }}
            />
          </View>
        }
        emptyContentType={state.textSearchDebouncing ? 'search-result' : undefined}
        emptyListMessage="general.noResultWereFound"
        listEndIndicatorVisible={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </ScreenRootView>
  )
})

const styles = StyleSheet.create({
  count: { paddingHorizontal: Spacing.L, paddingTop: Spacing.M, paddingBottom: Spacing.XXS, minHeight: 36 },
})
