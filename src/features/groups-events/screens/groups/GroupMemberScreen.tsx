import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useState, useSyncExternalStore } from 'react'
import { View } from 'react-native'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { HeaderSearch } from '@/design-system/inputs/HeaderSearch'
import { AppTab, type AppTabRoute } from '@/design-system/layout/AppTab'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { goBack } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { device } from '@/platform/device'
import { createGroupMembers } from '../../model/createGroupMembers'
import type { GroupRoleKey } from '../../model/GroupRecord'
import { TAB_OPTIONS } from '../../model/memberTabs'
import { GroupMemberList } from './GroupMemberList'

type Props = { route: { params?: { groupId?: string; roleId?: string } } }

const SEARCH_DELAY_MS = 2000
const SEARCH_KEY = { returnKeyType: 'search' } as const

/** The members of a group by role. Administrators change roles and remove members here. */
export default observer(function GroupMemberScreen({ route }: Props) {
  const { groupId = '', roleId } = route.params ?? {}
  const { selfDomain } = useStores().userStore
  const language = useLanguage()
  const [selected, setSelected] = useState<GroupRoleKey>('ADMIN')
  const [search, setSearch] = useState('')
  const [members] = useState(() => createGroupMembers(groupId))
  const { tabs, failures } = useSyncExternalStore(members.subscribe, members.getState)
  useEffect(() => void members.show(selected, search), [members, selected, search])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the labels follow the language
  const routes = useMemo(
    () => TAB_OPTIONS.map(({ key, displayName }) => ({ key, tabBarLabel: translate(displayName).trim() })),
    [language],
  )
  const renderScene = ({ route: { key } }: { route: AppTabRoute }) => {
    const tab = tabs.find((each) => each.key === key)!
    return (
      <GroupMemberList
        data={tab}
        keyWord={search}
        isAdmin={roleId === 'ADMIN'}
        isFailed={failures[tab.key] === search}
        selfDomain={selfDomain}
        onRefresh={members.refresh}
        onLoadMore={members.loadMore}
        triggerAction={members.act}
      />
    )
  }
  return (
    <View testID="group-member-screen" style={styles.screen}>
      <HeaderSearch
        isSafeArea
        placeholder={translate('orvex.group.searchInMembers')}
        debounceDuration={SEARCH_DELAY_MS}
        onBackPress={goBack}
        onTextChangeDebounce={setSearch}
        onClearTextSearch={() => setSearch('')}
        onSubmitEditing={setSearch}
        inputProps={SEARCH_KEY}
      />
      <ScreenRootView>
        <AppTab
          routes={routes}
          renderScene={renderScene}
          onChangeTab={(index) => setSelected(TAB_OPTIONS[index].key)}
          swipeEnabled={false}
          animationEnabled={device.platform === 'ios'}
          labelColor={Colors.grey_05}
        />
      </ScreenRootView>
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white_01 } })
