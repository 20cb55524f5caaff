import { memo, useCallback } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { UserOverview } from '@/features/profiles/components'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { navigate } from '@/foundation/navigation/navigationService'
import { showBottomSheet } from '@/overlays/hosts/calls'
import type { GroupMember, GroupRoleKey } from '../../model/GroupRecord'
import type { MemberTab } from '../../model/memberTabs'
import type { RoleAction } from '../../model/roleActions'

type Props = {
  data: MemberTab
  /** The current search text. */
  keyWord: string
  isAdmin?: boolean
  isFailed: boolean
  selfDomain?: string
  onRefresh: (role: GroupRoleKey) => void
  onLoadMore: (role: GroupRoleKey) => void
  triggerAction: (role: GroupRoleKey, member: GroupMember, action: RoleAction, successText: string) => void
}

const keyOf = ({ userId }: GroupMember) => userId
const openPerson = ({ domain }: GroupMember) => navigate('userDetail', { domain })

/** The people who have one role in a group. */
export const GroupMemberList = memo(function GroupMemberList(props: Props) {
  const { data, keyWord, isAdmin = false, isFailed, selfDomain, onRefresh, onLoadMore, triggerAction } = props
  const { key: role, total, renderNumberText } = data
  const { bottom } = useCustomInset().safeAreaInsets
  // Hide the members found for an earlier search text while the new request is pending.
  const isCurrent = data.search === keyWord
  const refresh = () => onRefresh(role)

  const renderItem = useCallback(
    ({ item }: RowInfo<GroupMember>) => {
      const mayAct = isAdmin && item.domain !== selfDomain
      const { userId, displayName } = item
      const openActions = () =>
        showBottomSheet('groupMemberAction', {
          props: {
            role,
            displayName,
            userId,
            triggerAction: (_userId, action, text) => triggerAction(role, item, action, text),
          },
        })
      return (
        <UserOverview
          profile={item}
          hasBorderBottom={false}
          containerStyle={styles.row}
          onPress={openPerson}
          Trailing={
            mayAct ? (
              <Button.Icon
                icon="MoreOptionIcon"
                testID="member-actions"
                accessibilityLabel={translate('general.more')}
                iconColor={Colors.grey_05}
                onPress={openActions}
              />
            ) : undefined
          }
        />
      )
    },
    [role, isAdmin, selfDomain, triggerAction],
  )

  return (
    <FlatList
      testID="group-member-list"
      {...listOf({
        rows: isCurrent ? data.members : [],
        isWaiting: !isCurrent && !isFailed,
        isFailed,
        hasNextPage: data.hasNextPage,
        loadMore: () => onLoadMore(role),
        refresh,
      })}
      renderItem={renderItem}
      keyExtractor={keyOf}
      separatorSize="line"
      separatorBackgroundColor={Colors.grey_10}
      ListHeaderComponent={
        isCurrent && total ? (
          <View style={styles.count}>
            <BaseText
              variant="subtitle2"
              fontStyle="medium"
              multilangKey={renderNumberText}
              multilangOptions={{ count: total }}
            />
          </View>
        ) : undefined
      }
      // This message suggests another search word, so show it only for a search.
      emptyContentType={keyWord ? 'search-result' : undefined}
      emptyListMessage={keyWord ? undefined : 'copilot.project_no_members_yet'}
      listEndIndicatorVisible={false}
      estimatedItemSize={76}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  )
}, isEqual)

const styles = StyleSheet.create({
  list: { backgroundColor: Colors.white_01 },
  count: { paddingHorizontal: Spacing.L, paddingTop: Spacing.M, backgroundColor: Colors.white_01 },
  row: { paddingHorizontal: Spacing.L },
})
